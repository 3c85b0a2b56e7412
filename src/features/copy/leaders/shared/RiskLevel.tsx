import { memo } from 'react'
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { cellStore } from '@/core/state/cells'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { explainModalKind, Kind } from '@/features/portfolio/shared/explanation/explainModalKind'
import { getMessage } from '@/i18n/getMessage'
import { LevelBars } from '@/ui/LevelBars/LevelBars'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { Level } from '../api/leader'

type Props = {
  level?: Level
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const explain = () => {
  sendEvent('riskLevel_component__pressed')
  cellStore.set(explainModalKind, Kind.RiskLevel)
}

/** How risky a leader trades, and the way to what that means. */
export const RiskLevel = memo(function RiskLevel({ level, containerStyle, textStyle }: Props) {
  const { colors } = useAppTheme()
  return (
    <Pressable
      hitSlop={10}
      activeOpacity={0.6}
      onPress={explain}
      style={[styles.tag, { backgroundColor: colors.Blue_Tint02 }, containerStyle]}
    >
      <Text font="caption3" color="Gray02" style={textStyle}>
        {getMessage('CopyTrading.Component.RiskLevel.text')}
      </Text>
      <LevelBars level={level} colors={['Primary', 'Tag_Yellow', 'Red']} />
    </Pressable>
  )
})

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingHorizontal: spacing.spacing_07,
    paddingVertical: spacing.spacing_03,
    borderRadius: rounded.radius_03,
  },
})
