import type { StyleProp, TextStyle } from 'react-native'
import { IS_NARROW } from '@/core/config/constants'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { BaseText } from '@/ui/platform/BaseText'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'

type Props = { children: string; tintColor?: string; style?: StyleProp<TextStyle> }

/** The phone's header would lay a long title over its buttons. */
const BUTTONS = 100

/** The navigator's own title would grow with the system's font size. */
export function HeaderTitle({ children, tintColor, style }: Props) {
  const { typography } = useAppTheme()
  const maxWidth = usePhoneWidth() - BUTTONS
  return (
    <BaseText
      // Some screens have a title of their own, or one that comes later.
      role={children ? 'heading' : undefined}
      aria-level={1}
      numberOfLines={1}
      style={[
        typography[IS_NARROW ? 'bodyTitle' : 'headline'],
        { maxWidth },
        style,
        { color: tintColor },
      ]}
    >
      {children}
    </BaseText>
  )
}
