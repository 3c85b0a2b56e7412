/*
 * Opens the currency sheet in its two uses. Without the widget's props a choice goes to
 * `setCurrency` and so to the whole app; with the symbol and its setter together it lands in local
 * state, and the app's currency stays as it was.
 */
import { useState } from 'react'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { Look } from '../gallery/Look'
import { useBottomSheetModal } from '../shared/bottomSheets'
import { Text } from '../Text/Text'
import { ZelButton } from '../ZelButton/ZelButton'
import { CurrencyModal } from './CurrencyModal'

export function Gallery() {
  // One handle for each sheet, since CurrencyModal closes the one it was given after a choice.
  const ofApp = useBottomSheetModal()
  const ofWidget = useBottomSheetModal()
  const { currency } = useCurrency()
  const [symbol, setSymbol] = useState('KRW')
  return (
    <>
      <Look name="the app's currency">
        <Text>$1,000 is {displayBalance(currency, 1000)}</Text>
        <ZelButton type="border" text={currency.symbol} onPress={() => ofApp.open()} />
        <CurrencyModal sheet={ofApp} />
      </Look>
      <Look name="a widget's currency">
        <ZelButton type="border" text={`Widget: ${symbol}`} onPress={() => ofWidget.open()} />
        <CurrencyModal
          sheet={ofWidget}
          widgetCurrencySymbol={symbol}
          setWidgetCurrencySymbol={setSymbol}
        />
      </Look>
    </>
  )
}
