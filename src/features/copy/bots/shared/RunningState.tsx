import { StyleSheet, View } from 'react-native'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { AnimatedProgress } from '@/ui/AnimatedProgress/AnimatedProgress'
import { Text } from '@/ui/Text/Text'
import { BotStatus } from '../api/copyBots'

type Props = { status?: BotStatus; font: 'bodySmall' | 'caption1'; gap: number }

/** Whether a bot runs or has stopped. A state that is new to the app has no name. */
export function RunningState({ status, font, gap }: Props) {
  const { colors } = useAppTheme()
  const isRunning = status === BotStatus.running
  if (!isRunning && status !== BotStatus.paused) return null
  const shade = isRunning ? 'Blue_Shade' : 'Red_Shade'
  return (
    <View style={[styles.row, { gap }]}>
      <AnimatedProgress
        color={isRunning ? colors.Blue : colors.Red}
        backgroundColor={colors[shade]}
      />
      <Text font={font} color={shade}>
        {getMessage(`Copybot.Copybot.status.${status}`)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } })
