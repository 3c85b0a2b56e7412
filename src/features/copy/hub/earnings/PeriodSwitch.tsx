import { sendEvent } from '@/core/telemetry/events'
import { EarningPeriods } from '@/features/copy/shared/api/earnings'
import { getMessage } from '@/i18n/getMessage'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'

const titleOf = (period: EarningPeriods) => getMessage(`Earning.page.menu.${period}.text`)

type Props = {
  period: EarningPeriods
  onSelect: (period: EarningPeriods) => void
  event: string
}

export function PeriodSwitch({ period, onSelect, event }: Props) {
  const options = Object.values(EarningPeriods).map(id => ({ id, title: titleOf(id) }))
  return (
    <ZelSelectBoxSmall
      options={options}
      selectedOption={titleOf(period)}
      onSelect={({ id }) => {
        sendEvent(event, { item: id })
        onSelect(id)
      }}
    />
  )
}
