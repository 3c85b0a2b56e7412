import { useAppTheme } from '@/core/theme/useAppTheme'

/** The colours that sweep over a placeholder. */
export function useShimmer() {
  const { colors } = useAppTheme()
  return { shimmerColors: [colors.Gray07, colors.Gray05, colors.Gray07] as const }
}
