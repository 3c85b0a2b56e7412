import { Platform, StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { Pressable, type PressableProps } from './Pressable'

type Props = Omit<PressableProps, 'hitSlop'> & { side: 'left' | 'right' }

/**
 * An icon in a screen's header, in line with the content below it. It is as large as a finger needs,
 * because Android takes no touch beside what stands in a header.
 */
export const HeaderButton = ({ side, style, ...props }: Props) => (
  <Pressable {...props} style={[styles.button, styles[side], style]} />
)

// The phone's header keeps everything that far from its edges.
const INSET = Platform.OS === 'web' ? 0 : 16

const styles = StyleSheet.create({
  button: { justifyContent: 'center', height: 48, paddingHorizontal: spacing.spacing_20 },
  left: { marginLeft: -INSET },
  right: { marginRight: -INSET },
})
