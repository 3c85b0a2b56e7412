/*
 * Sizes the banner: a phone width of 390 leaves 350, times RATIO for the height.
 */
import { RATIO } from '@/features/rankings/shared/layout'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'

export function useBannerSize() {
  const width = usePhoneWidth() - 2 * 20
  return { width, height: width * RATIO }
}
