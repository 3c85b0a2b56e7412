import { rounded, spacing } from '@/core/theme/theme'

/** The tinted ground of a block of an invoice. */
export const panel = {
  gap: spacing.spacing_10,
  padding: spacing.spacing_15,
  borderRadius: rounded.radius_10,
} as const
