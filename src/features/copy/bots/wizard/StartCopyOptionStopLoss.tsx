/*
 * Edits the stop loss switch and percentage of a copy and decides whether the step may be left.
 * `Step` reads the limit out of the wizard state, writes changes back through
 * `useCopyStateControl`, and gives `OptionStep` an `isReady` check that runs on each press. For a
 * new copy a figure that is too low is refused with a vibration, a spoken message and a marked
 * field; other cases are left to `isSettled`.
 */
import { useState } from 'react'
import { AccessibilityInfo } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { haptics } from '@/core/device/haptics'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useCopyStateControl } from '@/features/copy/shared/useCopyStateControl'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import type { CopyWizardState } from '../shared/copyWizardState'
import { LimitField } from '../shared/LimitField'
import { isSettled, limitRanges, type Limit } from '../shared/limits'
import { OptionStep } from './OptionStep'

/**
 * On these exchanges a note about the estimate appears under the field. The wide `string[]` type
 * lets `includes` take whatever exchange the copy names.
 */
const sellsForWon: readonly string[] = ['upbit', 'bithumb']

/** Sets the loss at which a copy stops by itself. */
export function StartCopyOptionStopLoss({ route }: ScreenProps<'StartCopyOptionStopLoss'>) {
  const state = route.params?.state
  useLogEnterPage('Copy Trading Set Up Stop Loss')
  return state && <Step initial={state} />
}

function Step({ initial }: { initial: CopyWizardState }) {
  const { state, updateStopLoss, updateStopLossPercentage } = useCopyStateControl(initial)
  // Set by a refused press, not while typing, so the field isn't marked wrong before the user has
  // tried to go on.
  const [isRefused, setIsRefused] = useState(false)
  const { copy, settings } = state
  const limit = { isOn: settings.isEnableStopLoss, percentage: settings.stopLossPercentage }

  // Percentage and switch are always written together. `limit` is still the one from this render,
  // so the comparison is between the new figure and the old one: a repeated report of the same
  // figure keeps the mark, a different one clears it.
  const change = ({ isOn, percentage }: Limit) => {
    updateStopLossPercentage(percentage)
    updateStopLoss(isOn)
    // A field that is left tells of its figure once more.
    if (percentage !== limit.percentage) setIsRefused(false)
  }
  const isReady = () => {
    // The minimum itself is allowed, as only figures below it count as too low. A limit that is
    // switched off is never too low, whatever its percentage.
    const isTooLow = limit.isOn && limit.percentage < limitRanges.stop_loss.min
    // A new copy has no figure yet, and the app doesn't choose one.
    if (state.type !== 'create' || !isTooLow) return isSettled('stop_loss', limit, change)
    haptics.error()
    // A red frame is all that is to be seen.
    AccessibilityInfo.announceForAccessibility(
      `${getMessage('Spoken.invalid')}. ${getMessage('StartCopy.StartCopyOptionStopLoss.stoploss.desc')}`,
    )
    // Returning false makes `OptionStep` stop before it sends its event or navigates, so the user
    // stays on this step.
    setIsRefused(true)
    return false
  }

  return (
    <OptionStep
      state={state}
      item="option_stop_loss"
      isOn={limit.isOn}
      next={SCREEN.StartCopyOptionsTakeProfit}
      isReady={isReady}
    >
      <LimitField
        name="stop_loss"
        limit={limit}
        onChange={change}
        balance={copy.copierBalance}
        isWrong={limit.isOn && isRefused}
        warning={
          !limit.isOn && (
            <Text color="Red_Shade">
              {getMessage('StartCopy.StartCopyOptionStopLoss.stoploss.risk.desc')}
            </Text>
          )
        }
      >
        {sellsForWon.includes(copy.exchange) && (
          <Text font="bodySmall" color="Gray02" style={{ textAlign: 'center' }}>
            {getMessage('StartCopy.StartCopyOption.estimate.desc')}
          </Text>
        )}
      </LimitField>
    </OptionStep>
  )
}
