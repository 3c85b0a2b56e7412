import { useAllCurrencies, useCurrency } from '@/core/display/currencies'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'

/** Chooses the currency in which the whole app shows money. */
export function CurrencyMenu() {
  const { displayCurrency, setCurrency } = useCurrency()
  const { currencies } = useAllCurrencies()
  return (
    <ZelSelectBoxSmall
      selectedOption={displayCurrency}
      options={currencies.map(currency => ({
        id: currency.symbol,
        title: currency.symbol,
        currency,
      }))}
      onSelect={({ currency }) => setCurrency(currency)}
    />
  )
}
