/*
 * A line one unit high; the caller's style comes last, so it can override height and colour.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'

export function Divider({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useAppTheme()
  return <View style={[{ height: 1, backgroundColor: colors.Gray07 }, style]} />
}
