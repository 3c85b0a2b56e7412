/*
 * Ends the steps of becoming a leader with a confirmation, a drawing and some reminders. It takes
 * no data from the route and only reads messages. The one button resets the navigation to the copy
 * trading tab instead of going on from here, so the finished steps don't stay behind it.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { MainTabs, type ScreenProps } from '@/app/routes'
import { navigationResetWithScreen } from '@/core/navigation/navigation'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { Reminder } from '@/features/copy/shared/Reminder'
import { getMessage } from '@/i18n/getMessage'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { LeaderDrawing } from '../shared/LeaderDrawing'
import { Reminders } from './Reminders'

/**
 * Each entry is both the React key and the end of a message key: `option1` reads
 * `LeaderCreate.CopyLeaderDone.remind.option1`. A new entry therefore needs a message of that
 * name. `as const` keeps the literal types instead of widening them to `string`.
 */
const reminders = ['option1', 'option2', 'option3', 'option4'] as const

/** The key leads now. There is no way back into the steps. */
export function CopyLeaderDone({ navigation }: ScreenProps<'CopyLeaderDone'>) {
  useLogEnterPage('CopyLeader Set Up Done')
  // Called without a condition, unlike in the review, where going back is barred only while the
  // start runs.
  useNoWayBack(navigation)
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <Text role="heading" aria-level={2} font="display2" style={styles.centred}>
          {getMessage('LeaderCreate.CopyLeaderDone.title')}
        </Text>
        <Text font="bodyMedium1" color="Gray02" style={styles.centred}>
          {getMessage('LeaderCreate.CopyLeaderDone.desc')}
        </Text>
      </View>
      <LeaderDrawing isLeading />
      <Reminders title={getMessage('LeaderCreate.CopyLeaderDone.remind.title')}>
        {reminders.map(option => (
          <Reminder
            key={option}
            text={getMessage(`LeaderCreate.CopyLeaderDone.remind.${option}`)}
          />
        ))}
      </Reminders>
      <ZelButton
        type="primary"
        text={getMessage('LeaderCreate.CopyLeaderDone.done')}
        onPress={() => navigationResetWithScreen(MainTabs.CopyTrading)}
        containerStyle={styles.button}
      />
    </ScrollView>
  )
}

/**
 * `flexGrow` lets the content fill a tall screen, and the button's automatic top margin then
 * pushes it to the bottom. Content longer than the screen simply scrolls.
 */
const styles = StyleSheet.create({
  content: { ...phoneWide, flexGrow: 1, gap: spacing.spacing_20, padding: spacing.spacing_20 },
  head: { gap: spacing.spacing_05 },
  centred: { textAlign: 'center' },
  button: { marginTop: 'auto' },
})
