import { SCREEN, type ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useCopyStateControl } from '@/features/copy/shared/useCopyStateControl'
import { getMessage } from '@/i18n/getMessage'
import { Text } from '@/ui/Text/Text'
import type { CopyWizardState } from '../shared/copyWizardState'
import { LimitField } from '../shared/LimitField'
import type { Limit } from '../shared/limits'
import { useLimitCheck } from '../shared/useLimitCheck'
import { OptionStep } from './OptionStep'

const sellsForWon: readonly string[] = ['upbit', 'bithumb']

/** Sets the loss at which a copy stops by itself. */
export function StartCopyOptionStopLoss({ route }: ScreenProps<'StartCopyOptionStopLoss'>) {
  const state = route.params?.state
  useLogEnterPage('Copy Trading Set Up Stop Loss')
  return state && <Step initial={state} />
}

function Step({ initial }: { initial: CopyWizardState }) {
  const { state, updateStopLoss, updateStopLossPercentage } = useCopyStateControl(initial)
  const { copy, settings } = state
  const limit = { isOn: settings.isEnableStopLoss, percentage: settings.stopLossPercentage }

  const change = ({ isOn, percentage }: Limit) => {
    updateStopLossPercentage(percentage)
    updateStopLoss(isOn)
  }
  const { isReady, field } = useLimitCheck({
    name: 'stop_loss',
    limit,
    onChange: change,
    isNew: state.type === 'create',
  })

  return (
    <OptionStep
      state={state}
      item="option_stop_loss"
      isOn={limit.isOn}
      next={SCREEN.StartCopyOptionsTakeProfit}
      isReady={isReady}
    >
      <LimitField
        {...field}
        balance={copy.copierBalance}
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
