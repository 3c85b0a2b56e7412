/*
 * Shows the summary of a copy before the terms, in one of two frames chosen by the type of the
 * wizard state. A new copy gets the usual wizard buttons. A resumed one gets a button that opens a
 * sheet for changing settings and another that goes straight on. Both frames share `Review` for
 * their content and pass the same unchanged state to the terms screen.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { WizardPage, WizardStep } from '@/features/copy/shared/WizardStep'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import type { CopyWizardState } from '../shared/copyWizardState'
import { LossPolicyNote, LossPolicyTooltip } from '../shared/LossPolicy'
import { balanceRatioText } from './balanceRatio'
import { CopySummary } from './CopySummary'
import { CopyTradingChangeSettingsModal } from './CopyTradingChangeSettingsModal'

type StateProps = { state: CopyWizardState }

/** Shows the copy as it will be, one last time before the terms. */
export function StartCopyReview({ route }: ScreenProps<'StartCopyReview'>) {
  // Read from the params on each render and not copied into local state. That is how a change
  // shows up here when an option step of a resumed copy comes back with `popTo` and a new state.
  const state = route.params?.state
  useLogEnterPage('Copy Trading Set Up Review')
  if (!state) return null
  return state.type === 'resume' ? <ResumedReview state={state} /> : <NewReview state={state} />
}

/**
 * `NewReview` and `ResumedReview` aren't given the screen's props, so they take the navigation
 * from context, typed for this screen.
 */
const useReviewNavigation = () =>
  useNavigation<ScreenProps<typeof SCREEN.StartCopyReview>['navigation']>()

function NewReview({ state }: StateProps) {
  const navigation = useReviewNavigation()
  // The event goes out before navigating, as do those of the resumed review. Going back only sends
  // its event here; `onBack` does no navigating itself.
  const goOn = () => {
    sendEvent('start_copy__review_next_pressed')
    navigation.navigate(SCREEN.StartCopyTermsConditions, { state })
  }
  return (
    <WizardStep onBack={() => sendEvent('start_copy__review_cancel_pressed')} onNext={goOn}>
      <Review state={state} />
    </WizardStep>
  )
}

/** A copy that goes on comes here first, with the options that it had. */
function ResumedReview({ state }: StateProps) {
  const navigation = useReviewNavigation()
  const settingsSheet = useBottomSheetModal()
  // The policy may be absent, in which case both values are undefined and no tooltip is drawn.
  const { hasLostMoney, lostAmount } = state.lossRecoveryPolicy ?? {}
  // Only opens the sheet, which is rendered in the foot and gets the same state as the review.
  const change = () => {
    sendEvent('resume_copy__review_change_settings_pressed')
    settingsSheet.open()
  }
  const goOn = () => {
    sendEvent('resume_copy__review_start_copying_pressed')
    navigation.navigate(SCREEN.StartCopyTermsConditions, { state })
  }
  return (
    <WizardPage
      foot={
        <>
          {hasLostMoney && (
            <LossPolicyTooltip id="copyTrading_resume__loss_recovery_policy" loss={lostAmount}>
              <LossPolicyNote />
            </LossPolicyTooltip>
          )}
          <ZelButton
            type="border"
            text={getMessage('ResumeCopy.StartCopyOption.change.options.button.title')}
            onPress={change}
          />
          <ZelButton
            type="primary"
            text={getMessage('ResumeCopy.StartCopyOption.agree.start.copy.button.title')}
            onPress={goOn}
          />
          <CopyTradingChangeSettingsModal sheet={settingsSheet} state={state} />
        </>
      }
    >
      <Review state={state} />
    </WizardPage>
  )
}

/**
 * Shared by both kinds of review, so it holds only what doesn't depend on whether the copy is new.
 */
function Review({ state }: StateProps) {
  const { copierBalance, copyLeaderBalance } = state.copy
  // Undefined unless the copier's balance is known, not zero and smaller than the leader's; the
  // line below is then left out. For example, 500 beside 2000 is 0.25, cut to '0.2'.
  const ratio = balanceRatioText(copierBalance, copyLeaderBalance)
  return (
    <>
      <Text color="Gray02" style={styles.centred}>
        {getMessage('StartCopy.StartCopyOptionReview.desc')}
      </Text>
      <CopySummary state={state} />
      {ratio && (
        <TagStyleText font="bodySmall" color="Gray02" style={styles.centred}>
          {getMessage('LeaderCreate.CopyLeaderReview.diff.desc', { value: ratio })}
        </TagStyleText>
      )}
    </>
  )
}

const styles = StyleSheet.create({ centred: { textAlign: 'center' } })
