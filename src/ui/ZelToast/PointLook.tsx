/*
 * Draws the toast for earned points: a pill with an emoji and a translated title that has the
 * number put into it, and the confetti after it. It keeps no state and sets no timer. The caller's
 * isVisible goes straight to Celebration as isPlaying, so the confetti depends on the toast's own
 * coming and going.
 */
import { StyleSheet, View } from 'react-native'
import type { ToastOptions } from '@/core/feedback/showToast'
import { rounded, spacing } from '@/core/theme/theme'
import { boldWeight } from '@/core/theme/typography'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '../Text/Text'
import { Celebration } from './Celebration'

type Props = ToastOptions & { isVisible: boolean }

/** The points that the user has just earned, with a little confetti. */
export function PointLook({ point = 0, isVisible }: Props) {
  const { colors, typography } = useAppTheme()
  // In a style list a later entry wins over an earlier one, so the colour here holds whatever the
  // typography brings.
  const textStyle = [typography.bodySmall, styles.text, { color: colors.Gray01 }]
  return (
    <View>
      <View
        style={[styles.pill, { backgroundColor: colors.BottomSheet, borderColor: colors.Gray07 }]}
      >
        <Text style={textStyle}>🎉</Text>
        <Text style={textStyle}>{getMessage('Toast.PointRewardToast.title', { point })}</Text>
      </View>
      <Celebration isPlaying={isVisible} />
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    gap: spacing.spacing_05,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_15,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: rounded.radius_full,
    boxShadow: '0px 4px 12px #00000029',
  },
  text: { fontWeight: boldWeight },
})
