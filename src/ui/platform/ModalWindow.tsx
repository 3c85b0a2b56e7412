import { useState, type ReactNode } from 'react'
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { FullWindow } from './FullWindow'
import { swallowNextClick } from './swallowNextClick'

type Props<Content> = {
  /** What the window shows; without any it is closed. */
  content: Content | undefined
  children: (content: Content) => ReactNode
  /** Runs as soon as a finger goes down on anything in the window that isn't pressable itself. */
  onTouchOutside?: () => void
  /** The window's name for a screen reader. */
  label?: string
  style?: StyleProp<ViewStyle>
}

/** A dimmed window that fades in over everything, sheets included. The back button does nothing to it. */
export function ModalWindow<Content>({
  content,
  children,
  onTouchOutside,
  label,
  style,
}: Props<Content>) {
  const { colors } = useAppTheme()
  const isOpen = content !== undefined

  // The last content stays to be seen while the window fades out.
  const [drawn, setDrawn] = useState(content)
  if (isOpen && content !== drawn) setDrawn(content)
  // Most windows wait for their first call for as long as the app runs.
  if (drawn === undefined) return null

  const touchOutside = () => {
    swallowNextClick()
    onTouchOutside?.()
  }
  return (
    <FullWindow
      visible={isOpen}
      animationType="fade"
      onBack={() => {}}
      // On Android it would be said before the window's first words, which say the same.
      aria-label={Platform.OS === 'web' ? label : undefined}
    >
      <View
        style={[styles.window, { backgroundColor: colors.Backdrop }, style]}
        onStartShouldSetResponder={() => onTouchOutside !== undefined}
        onResponderGrant={touchOutside}
      >
        {children(drawn)}
      </View>
    </FullWindow>
  )
}

const styles = StyleSheet.create({ window: { flex: 1 } })
