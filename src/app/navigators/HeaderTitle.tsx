import type { StyleProp, TextStyle } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { BaseText } from '@/ui/platform/BaseText'

type Props = { children: string; tintColor?: string; style?: StyleProp<TextStyle> }

/** The navigator's own title would grow with the system's font size. */
export function HeaderTitle({ children, tintColor, style }: Props) {
  const { typography } = useAppTheme()
  return (
    <BaseText
      role="heading"
      aria-level={1}
      numberOfLines={1}
      style={[typography.headline, style, { color: tintColor }]}
    >
      {children}
    </BaseText>
  )
}
