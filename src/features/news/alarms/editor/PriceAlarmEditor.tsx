import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { AlarmForm, type AlarmDraft } from './AlarmForm'

export type { AlarmDraft }

type Props = { sheet: Sheet<AlarmDraft>; onDismiss: () => void }

/** The sheet in which an alarm is made, of nothing or like another one. */
export const PriceAlarmEditor = ({ sheet, onDismiss }: Props) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Price alarm editor"
    title={getMessage('PriceAlarm.PriceAlarmEditor.title')}
    snapPoints={['90%']}
    onDismiss={() => {
      sendEvent('price_alarm_editor__close')
      onDismiss()
    }}
  >
    {draft => <AlarmForm sheet={sheet} draft={draft} />}
  </ZelBottomSheetModal>
)
