/*
 * Draws an amount in the largest display type with a tinted line under it, and limits it to the
 * width of its parent. The caller passes text that is already formatted.
 */
import { StyleSheet } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { UnderLineText } from '@/ui/UnderLineText/UnderLineText'

/** The amount that a screen is about. */
export function HighlightedAmount({ text }: { text: string }) {
  const { colors, typography } = useAppTheme()
  return (
    <UnderLineText
      text={text}
      textStyle={typography.display1}
      containerStyle={styles.amount}
      lineHeight={10}
      lineExtraWidth={10}
      lineBottomOffset={3}
      lineColor={colors.Primary_Tint03}
    />
  )
}

const styles = StyleSheet.create({ amount: { maxWidth: '100%' } })
