import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import type { LimitName } from '../../shared/limits'
import { SettingsSheet } from '../../shared/SettingsSheet'

type Props = { sheet: Sheet; onChoose: (name: LimitName) => void }

/** Asks which limit of a running bot is to change. */
export function CopyTradingOptionSettingModal({ sheet, onChoose }: Props) {
  const family = 'Copybot.Copybot.trading.settingModal'
  return (
    <SettingsSheet
      sheet={sheet}
      name="CopyTradingOptionSettingModal"
      title={getMessage(`${family}.title`)}
      settings={[
        { text: getMessage(`${family}.stopLoss.btn`), onPress: () => onChoose('stop_loss') },
        { text: getMessage(`${family}.takeProfit.btn`), onPress: () => onChoose('take_profit') },
      ]}
    />
  )
}
