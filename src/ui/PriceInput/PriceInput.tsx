import { useEffect, useLayoutEffect, useRef, useState, type ComponentProps } from 'react'
import { deviceInfo } from '@/core/device/deviceInfo'
import type { CurrencyRecord } from '@/core/display/currency'
import { convertDollarsToCurrency } from '@/core/display/money'
import { withoutCommas } from '../shared/bareNumber'
import { ZelTextInput } from '../ZelTextInput/ZelTextInput'
import { typePrice, type WrittenPrice } from './typePrice'

type OwnProps = 'value' | 'onChangeText' | 'selection' | 'onSelectionChange' | 'selectTextOnFocus'

type Props = Omit<ComponentProps<typeof ZelTextInput>, OwnProps | 'keyboardType'> & {
  /** In which the price is typed. */
  currency: CurrencyRecord
  /** What the price is likely to be near to, in US dollars: in "67.500" the point may part thousands. */
  near?: number
  /** As `writePrice` gives it, or as it was typed. */
  price: string
  onChangePrice: (price: string) => void
}

/** Whether a key or a paste behind a text explains what has become of it. */
const isFromItsEnd = (text: string, typed: string) =>
  typed.startsWith(text) || typed === text.slice(0, -1)

/**
 * A field for a price, which shows with each key how it reads the number. What nobody has typed there is
 * selected, so that the next key begins a new one.
 */
export function PriceInput({ currency, near, price, onChangePrice, ...field }: Props) {
  // Several keys may come before the field is drawn anew.
  const written = useRef<WrittenPrice & { isAwaited?: boolean }>({ text: price })
  const old = useRef(price)
  // Only a text that was written anew needs its caret set; held on, nobody could move it.
  const [selection, setSelection] = useState<{ start: number; end: number }>()
  useEffect(() => {
    if (!selection) return
    // A key that has come meanwhile needs the caret of its own text.
    const frame = requestAnimationFrame(() =>
      setSelection(latest => (latest === selection ? undefined : latest)),
    )
    return () => cancelAnimationFrame(frame)
  }, [selection])
  useLayoutEffect(() => {
    if (price === written.current.text) return
    written.current = { text: price }
    old.current = price
    setSelection({ start: 0, end: price.length })
  }, [price])

  const type = (typed: string) => {
    const { text, isSelected } = written.current
    const next = typePrice(
      { ...written.current, isSelected: isSelected && !isFromItsEnd(text, typed) },
      typed,
      currency,
      {
        isCommaPoint: deviceInfo.writesDecimalComma(),
        near: convertDollarsToCurrency(near, currency.value),
        old: Number(withoutCommas(old.current)),
      },
    )
    written.current = { ...next, told: typed, isAwaited: next.text !== typed }
    setSelection(next.text === typed ? undefined : { start: next.caret, end: next.caret })
    onChangePrice(next.text)
  }

  return (
    <ZelTextInput
      {...field}
      keyboardType="decimal-pad"
      selectTextOnFocus
      value={price}
      selection={selection}
      onSelectionChange={({
        nativeEvent: {
          selection: { start, end },
        },
      }) => {
        const { length } = written.current.text
        // Android puts the caret behind what is selected before it puts the typed text in its place.
        if (start < length) written.current.isSelected = end - start === length
        // After a key the field first tells where the caret stands in its own text.
        if (!written.current.isAwaited) written.current.caret = end
        written.current.isAwaited = false
      }}
      onChangeText={type}
    />
  )
}
