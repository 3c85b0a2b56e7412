import { useAllCurrencies, useCurrency } from '@/core/display/currencies'
import type { CurrencyRecord } from '@/core/display/currency'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'

type Props =
  | { mode?: 'Changer' }
  /** Only hands the choice to the caller. */
  | { mode: 'Picker'; currencySymbol?: string; onPick: (currency: CurrencyRecord) => void }

/** Chooses the currency in which the whole app shows money, or one for its caller. */
export function CurrencyMenu(props: Props) {
  const { displayCurrency, setCurrency } = useCurrency()
  const { currencies } = useAllCurrencies()
  const isPicker = props.mode === 'Picker'
  const choose = isPicker ? props.onPick : setCurrency
  return (
    <ZelSelectBoxSmall
      selectedOption={isPicker ? props.currencySymbol : displayCurrency}
      options={currencies.map(currency => ({
        id: currency.symbol,
        title: currency.symbol,
        currency,
      }))}
      onSelect={({ currency }) => choose(currency)}
    />
  )
}
