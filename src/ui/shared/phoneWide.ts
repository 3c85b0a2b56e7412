import { APP_DEFAULT_MAX_WIDTH } from '@/core/config/constants'

/** Keeps a page as wide as on a phone, in the middle of a wider window. */
export const phoneWide = {
  width: '100%',
  maxWidth: APP_DEFAULT_MAX_WIDTH,
  alignSelf: 'center',
} as const
