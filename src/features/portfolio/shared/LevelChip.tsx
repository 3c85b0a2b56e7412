import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { LevelBars } from '@/ui/LevelBars/LevelBars'
import { Text } from '@/ui/Text/Text'

type Props = { text: string } & ComponentProps<typeof LevelBars>

/** What is rated, and how high. */
export function LevelChip({ text, ...bars }: Props) {
  const { colors } = useAppTheme()
  return (
    <View style={[styles.chip, { backgroundColor: colors.Blue_Tint02 }]}>
      <Text font="caption3" color="Gray02">
        {text}
      </Text>
      <LevelBars {...bars} />
    </View>
  )
}

/** How far a Sharpe ratio can be relied on. */
export const AccuracyChip = ({ accuracy }: { accuracy?: number }) => (
  <LevelChip
    text={getMessage('Profile.ProfileSharpRatioContainer.value')}
    level={accuracy}
    colors={['Red_Shade', 'Blue', 'Primary']}
  />
)

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_07,
    paddingVertical: spacing.spacing_03,
    borderRadius: rounded.radius_03,
  },
})
