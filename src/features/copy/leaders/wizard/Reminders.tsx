/*
 * Frames whatever reminders it is given in a bordered box under a heading, for both the review and
 * the closing screen.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Text } from '@/ui/Text/Text'

/** What a new leader has to keep in mind, in a box of its own. */
export function Reminders({ title, children }: { title: string; children: ReactNode }) {
  // The border colour comes from the theme at render time, so it is set inline and not in the
  // static styles below.
  const { colors } = useAppTheme()
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} font="bodyMedium1_Bold">
        {title}
      </Text>
      <View style={[styles.box, { borderColor: colors.Gray06 }]}>{children}</View>
    </View>
  )
}

/**
 * The outer gap parts the title from the box; the inner one spaces the children, which need no
 * margins of their own.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.spacing_10 },
  box: {
    gap: spacing.spacing_10,
    padding: spacing.spacing_15,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
})
