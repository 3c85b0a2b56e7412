/*
 * Shows the gathered choices for a last look and asks the service to make the key a leader. The
 * end of the steps can be reached in two ways: `start` goes there when its request succeeds, and
 * an effect goes there when the key is found leading while this screen has the focus. The ref
 * `isSaid` keeps the two from both announcing the success. `Summary` reads only the wizard state,
 * while `Rules` loads the service's terms by itself.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useIsLeadingStarting } from '@/core/exchanges/copyStart'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Reminder } from '@/features/copy/shared/Reminder'
import { WizardStep } from '@/features/copy/shared/WizardStep'
import { getMessage, getMessageOr } from '@/i18n/getMessage'
import { Divider } from '@/ui/Divider/Divider'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Loaded } from '@/ui/Loaded/Loaded'
import { useNoWayBack } from '@/ui/shared/useNoWayBack'
import { SimplePlaceholder } from '@/ui/SimplePlaceholder/SimplePlaceholder'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { useCopyLeader } from '../queries/copyLeader'
import { useCacheGetLeaderSpecs } from '../queries/leading'
import { startLeading } from '../queries/startAndStop'
import { joinRequestOf, type LeaderCreateState } from './leaderCreateState'
import { Reminders } from './Reminders'

type Props = ScreenProps<'CopyLeaderReview'>

/** Sums up what the steps have gathered, and makes the key a leader. */
export function CopyLeaderReview({ navigation, route }: Props) {
  const state = route.params?.state
  useLogEnterPage('CopyLeader Set Up Review')
  // Nothing is drawn without a state, so `Review` and its hooks can count on having one.
  return state && <Review navigation={navigation} state={state} />
}

function Review({ navigation, state }: Pick<Props, 'navigation'> & { state: LeaderCreateState }) {
  // Read by key and not kept in local state, so it doesn't depend on this screen's own call to
  // `start`.
  const isStarting = useIsLeadingStarting(state.selectedKeyID)
  const isLeading = useCopyLeader().isMineLeader(state.selectedKeyID)
  const isFocused = useIsFocused()
  // Another minimum, chosen now, would not be the one that counts.
  useNoWayBack(navigation, isStarting)

  // Whoever was elsewhere when the key began to lead finds the end of the steps on coming back.
  const isOver = isLeading && !isStarting && isFocused
  // A ref and not state, because `start` reads it after an await: a state value would be the one
  // captured when the button was pressed.
  const isSaid = useRef(false)
  // If this runs before `start` resumes, the screen has lost the focus by then, and the mark set
  // here stops `start` from adding a success message. If `start` navigates first, the lost focus
  // makes `isOver` false and the effect stays quiet.
  useEffect(() => {
    if (!isOver) return
    isSaid.current = true
    navigation.navigate(SCREEN.CopyLeaderDone)
  }, [isOver, navigation])

  // Leaves the user on this screen when the name is missing or `startLeading` gives a falsy
  // answer; neither the event nor the navigation follows. The event is sent only after success.
  const start = async () => {
    if (!state.name || !(await startLeading(joinRequestOf(state)))) return
    sendEvent('leader_create__start')
    // The user may have gone elsewhere during the request. Then no screen is forced on them: a
    // message with the leader's name tells of the success, and the effect above opens the end when
    // they come back here.
    if (navigation.isFocused()) navigation.navigate(SCREEN.CopyLeaderDone)
    else if (!isSaid.current)
      tellOfSuccess(getMessage('LeaderCreate.CopyLeaderDone.desc'), state.name)
  }

  // The button is busy only while the start runs; it doesn't wait for the terms that `Rules`
  // loads.
  return (
    <WizardStep
      next={getMessage('LeaderCreate.CopyLeaderReview.startCopyLeader.button.title')}
      isBusy={isStarting}
      onNext={() => void start()}
    >
      <Text color="Gray02">{getMessage('LeaderCreate.CopyLeaderReview.desc')}</Text>
      <Summary state={state} />
      <Rules />
      <Text font="bodySmall" color="Gray02" style={styles.centred}>
        {getMessage('LeaderCreate.CopyLeaderReview.bottomDesc')}
      </Text>
    </WizardStep>
  )
}

/**
 * The rows for exchange, requirements and memo fall away when there is nothing to show; the
 * minimum balance is there in any case, as `$200` for 200.
 */
function Summary({ state }: { state: LeaderCreateState }) {
  const { colors } = useAppTheme()
  // The lookup goes by exchange, so `okx` reads the message ending in `requirements.okx`.
  const requirements = getMessageOr(
    `LeaderCreate.CopyLeaderReview.review.requirements.${state.exchange}`,
    '',
  )
  return (
    <View style={[styles.box, { borderColor: colors.Gray06 }]}>
      <ZelThumbnail
        id={state.selectedKeyID}
        uri={state.thumbnail}
        style={styles.picture}
        containerStyle={styles.middle}
      />
      <Text font="bodyTitle" style={styles.centred}>
        {state.name}
      </Text>
      {state.exchange ? (
        <LabelValueRow
          label={getMessage('LeaderCreate.CopyLeaderReview.review.exchange.title')}
          value={<ExchangeTag exchange={state.exchange} iconStyle={styles.icon} />}
        />
      ) : null}
      <LabelValueRow
        label={getMessage('LeaderCreate.CopyLeaderReview.review.minBalance.title')}
        value={`$${state.minBalance}`}
      />
      {requirements ? (
        <Text font="bodySmall" color="Gray02">
          {requirements}
        </Text>
      ) : null}
      {state.status ? (
        <>
          <Divider />
          <Text font="bodyMedium2_Bold">
            {getMessage('LeaderCreate.CopyLeaderReview.review.leaderMessage.title')}
          </Text>
          <Text>{state.status}</Text>
        </>
      ) : null}
    </View>
  )
}

/**
 * The hook's result goes straight to `Loaded`, which calls the function below with the specs once
 * they are there. Until then two placeholders hold the room of the two reminders. Commission and
 * lock time come from the service, so the texts follow its numbers.
 */
const Rules = () => (
  <Reminders title={getMessage('LeaderCreate.CopyLeaderReview.remind.title')}>
    <Loaded
      load={useCacheGetLeaderSpecs()}
      placeholder={
        <>
          <SimplePlaceholder width={260} height={60} />
          <SimplePlaceholder width={260} height={40} />
        </>
      }
    >
      {specs => (
        <>
          <Reminder
            text={getMessage('LeaderCreate.CopyLeaderReview.remind.option1', {
              commission: specs.commission_percent,
            })}
          />
          <Reminder
            text={getMessage('LeaderCreate.CopyLeaderReview.remind.option2', {
              days_locked: specs.days_locked_before_lead_again,
            })}
          />
        </>
      )}
    </Loaded>
  </Reminders>
)

/**
 * `middle` centres the picture within its container, while `centred` only aligns text.
 */
const styles = StyleSheet.create({
  box: {
    gap: spacing.spacing_15,
    padding: spacing.spacing_20,
    borderWidth: 1,
    borderRadius: rounded.radius_05,
  },
  picture: { width: 72, height: 72 },
  middle: { alignItems: 'center' },
  icon: { width: 12, height: 12 },
  centred: { textAlign: 'center' },
})
