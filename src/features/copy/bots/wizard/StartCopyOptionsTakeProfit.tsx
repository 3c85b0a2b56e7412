/*
 * Edits the take profit switch and percentage, the last option before the review. As in the stop
 * loss step, the limit is read from the wizard state, changed through `useCopyStateControl` and
 * handed on by `OptionStep`. There is no refusal of its own here: `isSettled` alone decides
 * whether the step may be left.
 */
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useCopyStateControl } from '@/features/copy/shared/useCopyStateControl'
import type { CopyWizardState } from '../shared/copyWizardState'
import { LimitField } from '../shared/LimitField'
import { isSettled, type Limit } from '../shared/limits'
import { OptionStep } from './OptionStep'

/** Sets the profit at which a copy stops by itself. */
export function StartCopyOptionsTakeProfit({ route }: ScreenProps<'StartCopyOptionsTakeProfit'>) {
  const state = route.params?.state
  useLogEnterPage('Copy Trading Set Up Take Profit')
  return state && <Step initial={state} />
}

function Step({ initial }: { initial: CopyWizardState }) {
  const { state, updateTakeProfit, updateTakeProfitPercentage } = useCopyStateControl(initial)
  const { copy, settings } = state
  // Brings the two settings into the shape that `LimitField` and `isSettled` share; `change` below
  // takes the same shape apart again.
  const limit = { isOn: settings.isEnableTakeProfit, percentage: settings.takeProfitPercentage }

  const change = ({ isOn, percentage }: Limit) => {
    updateTakeProfitPercentage(percentage)
    updateTakeProfit(isOn)
  }
  return (
    <OptionStep
      state={state}
      item="option_take_profit"
      isOn={limit.isOn}
      next={SCREEN.StartCopyReview}
      isReady={() => isSettled('take_profit', limit, change)}
    >
      <LimitField name="take_profit" limit={limit} onChange={change} balance={copy.copierBalance} />
    </OptionStep>
  )
}
