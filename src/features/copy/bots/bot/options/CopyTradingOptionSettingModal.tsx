/*
 * Puts two buttons, for stop loss and take profit, on a settings sheet and hands the name of the
 * pressed one to the caller. It changes no limit itself.
 */
import { textsOf } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import type { LimitName } from '../../shared/limits'
import { SettingsSheet } from '../../shared/SettingsSheet'

const text = textsOf('Copybot.Copybot.trading.settingModal')

/**
 * The caller uses the name given to onChoose to look up the next sheet.
 */
type Props = { sheet: Sheet; onChoose: (name: LimitName) => void }

/** Asks which limit of a running bot is to change. */
export function CopyTradingOptionSettingModal({ sheet, onChoose }: Props) {
  return (
    <SettingsSheet
      sheet={sheet}
      name="CopyTradingOptionSettingModal"
      title={text('title')}
      settings={[
        { text: text('stopLoss.btn'), onPress: () => onChoose('stop_loss') },
        { text: text('takeProfit.btn'), onPress: () => onChoose('take_profit') },
      ]}
    />
  )
}
