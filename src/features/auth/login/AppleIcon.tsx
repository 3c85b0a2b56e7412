import { useAppTheme } from '@/core/theme/useAppTheme'
import { Icon } from '@/ui/Icon/Icon'

/** Apple's logo, dark on light and light on dark. */
export function AppleIcon({ size }: { size: number }) {
  const { colors, scheme } = useAppTheme()
  const color = scheme === 'light' ? colors.Black : colors.White
  return <Icon name="apple-logo" filled size={size} color={color} />
}
