import { useExchange, type ExchangeRecord } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { ExchangePicker } from '@/ui/ExchangePicker/ExchangePicker'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'

type Props = {
  /** What is logged when it is opened, and when an exchange is chosen. */
  events: { open?: string; select: string }
  /** The name of the chosen exchange; empty for all of them. */
  exchange: string
  setExchange: (exchange: string) => void
  disable?: boolean
  filterFunc?: (exchange: ExchangeRecord) => boolean
}

/** Narrows a ranking to one exchange. */
export function ExchangeSelectBox({ events, exchange, setExchange, disable, filterFunc }: Props) {
  const picker = useBottomSheetModal()
  const record = useExchange(exchange)

  const open = () => {
    if (events.open) sendEvent(events.open)
    picker.open()
  }
  const select = (name: string) => {
    sendEvent(events.select, { exchange: name || 'all' })
    setExchange(name)
  }

  return (
    <>
      <ZelSelectBoxSmall
        boxCase="bottomSheet"
        selectedOption={
          exchange
            ? (record?.display_name ?? exchange)
            : getMessage('Leaderboard.Leaderboard.allExchange')
        }
        disable={disable}
        onSelect={open}
      />
      <ExchangePicker sheet={picker} allowAll filterFunc={filterFunc} onSelect={select} />
    </>
  )
}
