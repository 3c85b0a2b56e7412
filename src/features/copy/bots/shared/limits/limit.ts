import Decimal from 'decimal.js'
import { keepWithin } from '@/ui/ZelNumberControl/numberText'

export type LimitName = 'stopLoss' | 'takeProfit'

const MIN = 3
const MAX: Record<LimitName, number> = { stopLoss: 100, takeProfit: 1000 }

/** The loss or profit at which a limit ends the copy, in the unit of the balance. */
export const getEstimatedValue = (balance = 0, percentage = 0) =>
  new Decimal(balance).times(percentage).div(100).toNumber()

type Control = {
  state: {
    settings: {
      isEnableStopLoss: boolean
      stopLossPercentage: number
      isEnableTakeProfit: boolean
      takeProfitPercentage: number
    }
  }
  updateStopLoss: (isOn: boolean) => void
  updateStopLossPercentage: (percentage: number) => void
  updateTakeProfit: (isOn: boolean) => void
  updateTakeProfitPercentage: (percentage: number) => void
}

export type Limit = ReturnType<typeof limitOf>

/**
 * One of the limits of a copy while it is being set, in a step or a sheet. `LimitFields` draws it.
 *
 *     const control = useCopyStateControl(initial)
 *     const stopLoss = limitOf('stopLoss', control)
 *     const save = () => {
 *       if (stopLoss.settle()) send({ stop_loss: stopLoss.percentage })
 *     }
 *
 *     <LimitFields limit={stopLoss} balance={balance} />
 *     <WhileTyping>
 *       <ZelButton type="primary" text="Save" onPress={save} />
 *     </WhileTyping>
 */
export function limitOf(name: LimitName, { state: { settings }, ...control }: Control) {
  const [isOn, percentage, setOn, setPercentage] =
    name === 'stopLoss'
      ? ([
          settings.isEnableStopLoss,
          settings.stopLossPercentage,
          control.updateStopLoss,
          control.updateStopLossPercentage,
        ] as const)
      : ([
          settings.isEnableTakeProfit,
          settings.takeProfitPercentage,
          control.updateTakeProfit,
          control.updateTakeProfitPercentage,
        ] as const)
  const min = MIN
  const max = MAX[name]

  return {
    name,
    min,
    max,
    isOn,
    /** 0 while the limit is off. */
    percentage,
    /** A field that is switched off while somebody types in it still tells its last figure. */
    change: (next: number) => isOn && setPercentage(next),
    turn(on: boolean) {
      setPercentage(on ? min : 0)
      setOn(on)
    },
    /**
     * Whether the limit can be sent as it stands. On a phone a button is pressed while the figure is still being
     * typed: one out of range is put right in the field, and the user sees it before the next press sends it.
     */
    settle() {
      const allowed = isOn ? keepWithin(percentage, min, max) : 0
      if (allowed !== percentage) setPercentage(allowed)
      return allowed === percentage
    },
  }
}
