/*
 * Lets the user set the minimum balance for copiers and carries it on to the review. `Step` keeps
 * the wizard state, starting from the route's, and applies two rules from `faceRules`: the number
 * has to be whole and in range, and it may not exceed the key's own balance.
 */
import { SCREEN, type ScreenProps } from '@/app/routes'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { useCopyStateControl } from '@/features/copy/shared/useCopyStateControl'
import { WizardStep } from '@/features/copy/shared/WizardStep'
import { isMinimumTooHigh, minimumWithin } from '../shared/face/faceRules'
import { MinimumBalance } from '../shared/face/MinimumBalance'
import { ChangeableNote } from './ChangeableNote'
import type { LeaderCreateState } from './leaderCreateState'

type Props = ScreenProps<'CopyLeaderMinBalance'>

/** Sets what copiers of a new leader have to own. */
export function CopyLeaderMinBalance({ navigation, route }: Props) {
  const { state, balance } = route.params ?? {}
  useLogEnterPage('CopyLeader Set Up Min Balance')
  return state && <Step navigation={navigation} initial={state} balance={balance} />
}

function Step({
  navigation,
  initial,
  balance,
}: Pick<Props, 'navigation'> & { initial: LeaderCreateState; balance?: number }) {
  const { state, updateMinBalance } = useCopyStateControl(initial)
  const { minBalance } = state
  // With 250 on the key, a minimum of 300 is too high. The lowest minimum passes whatever the
  // balance; a balance left out counts as 0, so anything above the lowest is refused.
  const isTooHigh = isMinimumTooHigh(minBalance, balance)

  const goOn = () => {
    // Fractions are cut before the range applies: 250.7 becomes 250, which differs, so this press
    // only corrects the field and the next one goes on.
    const allowed = minimumWithin(minBalance)
    // On a phone the press comes while the number is still being typed.
    if (minBalance !== allowed) return updateMinBalance(allowed)
    sendEvent('leader_create__min_balance', { min_balance: minBalance })
    if (!isTooHigh) navigation.navigate(SCREEN.CopyLeaderReview, { state })
  }

  return (
    <WizardStep isNextGrey={isTooHigh} onNext={goOn}>
      <MinimumBalance isNew minimum={minBalance} onChange={updateMinBalance} balance={balance} />
      <ChangeableNote />
    </WizardStep>
  )
}
