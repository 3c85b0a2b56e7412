import { Fragment } from 'react'
import { useAllCurrencies, useCurrency } from '@/core/display/currencies'
import type { CurrencyRecord } from '@/core/display/currency'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Divider } from '../Divider/Divider'
import { Loaded } from '../Loaded/Loaded'
import { Loading } from '../Loading/Loading'
import { ModalListButtonItem } from '../ModalListButtonItem/ModalListButtonItem'
import type { Sheet } from '../shared/bottomSheets'
import { ZelBottomSheetModal } from '../ZelBottomSheetModal/ZelBottomSheetModal'

type Props = {
  sheet: Sheet
  /** The currency of a home-screen widget, marked in place of the app's. */
  widgetCurrencySymbol?: string
  /** Together with the symbol: a choice is the widget's, and the app keeps its currency. */
  setWidgetCurrencySymbol?: (symbol: string) => void
}

/** The sheet in which the user picks the currency that amounts are shown in. */
export function CurrencyModal({ sheet, widgetCurrencySymbol, setWidgetCurrencySymbol }: Props) {
  const currencies = useAllCurrencies()
  const { currency, setCurrency } = useCurrency()
  // A widget names its first currency in small letters.
  const chosen = (widgetCurrencySymbol || currency.symbol).toUpperCase()

  const choose = (record: CurrencyRecord) => {
    sendEvent('currency_setting__item', { item: record.symbol })
    if (widgetCurrencySymbol !== undefined && setWidgetCurrencySymbol)
      setWidgetCurrencySymbol(record.symbol)
    else setCurrency(record)
    sheet.close()
  }

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Currency setting"
      title={getMessage('SettingsAccount.CurrencyModal.selectCurrency.title')}
    >
      <Divider />
      <Loaded load={currencies} placeholder={<Loading isLoading />}>
        {all =>
          all.map(record => (
            <Fragment key={record.symbol}>
              <ModalListButtonItem
                label={`${record.symbol} - ${record.name} (${record.unicode})`}
                isSelected={record.symbol.toUpperCase() === chosen}
                textStyle={[centred, record.symbol.toUpperCase() === chosen && besideCheck]}
                onPress={() => choose(record)}
              />
              <Divider />
            </Fragment>
          ))
        }
      </Loaded>
    </ZelBottomSheetModal>
  )
}

const centred = { textAlign: 'center' } as const
// As wide as the check mark, so that the label stays in the middle of the row.
const besideCheck = { paddingLeft: 24 }
