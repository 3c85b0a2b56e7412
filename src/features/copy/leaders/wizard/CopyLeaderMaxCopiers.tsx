/*
 * Lets the user set a copier limit and carries it on to the review. The outer component reads the
 * route and logs the visit; `Step` holds the editable state, which starts from what the route
 * brought. Pressing next first puts the number within its range, and only a number that is already
 * allowed is reported and passed on.
 */
import { SCREEN, type ScreenProps } from '@/app/routes'
import { MAX_COPIERS, MIN_COPIERS } from '@/core/config/constants'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { useCopyStateControl } from '@/features/copy/shared/useCopyStateControl'
import { WizardStep } from '@/features/copy/shared/WizardStep'
import { getMessage } from '@/i18n/getMessage'
import { clamp } from '@/ui/shared/clamp'
import { Text } from '@/ui/Text/Text'
import { NumberSetting } from '../shared/face/NumberSetting'
import { ChangeableNote } from './ChangeableNote'
import type { LeaderCreateState } from './leaderCreateState'

type Props = ScreenProps<'CopyLeaderMaxCopiers'>

/** Sets how many may copy a new leader. No other step leads here yet. */
export function CopyLeaderMaxCopiers({ navigation, route }: Props) {
  const state = route.params?.state
  useLogEnterPage('CopyLeader Set Up MaxCopiers')
  // Without a state in the route nothing is drawn. `Step` is a component of its own so that its
  // state hook runs only once there is a state to start from.
  return state && <Step navigation={navigation} initial={state} />
}

function Step({ navigation, initial }: Pick<Props, 'navigation'> & { initial: LeaderCreateState }) {
  const { state, updateCopierCount } = useCopyStateControl(initial)
  const { copierCount } = state

  // A number out of range takes two presses: with `MAX_COPIERS + 5` the first puts `MAX_COPIERS`
  // in the field and stops, so the user sees the change, and the second goes on.
  const goOn = () => {
    const allowed = clamp(copierCount, MIN_COPIERS, MAX_COPIERS)
    if (copierCount !== allowed) return updateCopierCount(allowed)
    sendEvent('leader_create__max_copiers', { max_copiers: copierCount })
    // The whole state travels on, not just the count, since the review builds its request from it.
    navigation.navigate(SCREEN.CopyLeaderReview, { state })
  }

  // The field gets the same bounds that `goOn` enforces; the two have to stay alike, or the field
  // would accept what the button then changes.
  return (
    <WizardStep onNext={goOn}>
      <NumberSetting
        title={getMessage('LeaderCreate.CopyLeaderMaxCopiers.maximumCopiers.title')}
        text={getMessage('LeaderCreate.CopyLeaderMinBalance.maximumCopiers.desc')}
        label={getMessage('LeaderCreate.CopyLeaderMinBalance.maximumCopiers.input.label')}
        range={getMessage('LeaderCreate.CopyLeaderMinBalance.maximumCopiers.input.desc')}
        num={copierCount}
        onChange={updateCopierCount}
        min={MIN_COPIERS}
        max={MAX_COPIERS}
      >
        <Text font="bodySmall" color="Gray02">
          {getMessage('LeaderCreate.CopyLeaderMinBalance.maximumCopiers.kycWarning')}
        </Text>
      </NumberSetting>
      <ChangeableNote />
    </WizardStep>
  )
}
