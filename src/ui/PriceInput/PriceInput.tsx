import { useEffect, useRef, useState, type ComponentProps } from 'react'
import { deviceInfo } from '@/core/device/deviceInfo'
import type { CurrencyRecord } from '@/core/display/currency'
import { convertDollarsToCurrency } from '@/core/display/money'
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
  const [written, setWritten] = useState<WrittenPrice>({ text: price })
  // Only a text that was written anew needs its caret set; held on, nobody could move it.
  const [selection, setSelection] = useState<{ start: number; end: number }>()
  useEffect(() => {
    if (!selection) return
    const frame = requestAnimationFrame(() => setSelection(undefined))
    return () => cancelAnimationFrame(frame)
  }, [selection])
  if (price !== written.text) {
    setWritten({ text: price })
    setSelection({ start: 0, end: price.length })
  }

  const isSelected = useRef(false)
  const type = (typed: string) => {
    const { caret, ...next } = typePrice(
      { ...written, isSelected: isSelected.current && !isFromItsEnd(price, typed) },
      typed,
      currency,
      {
        isCommaPoint: deviceInfo.writesDecimalComma(),
        near: convertDollarsToCurrency(near, currency.value),
      },
    )
    isSelected.current = false
    setWritten(next)
    setSelection(next.text === typed ? undefined : { start: caret, end: caret })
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
        // Android puts the caret behind what is selected before it puts the typed text in its place.
        if (start < price.length) isSelected.current = end - start === price.length
      }}
      onChangeText={type}
    />
  )
}
