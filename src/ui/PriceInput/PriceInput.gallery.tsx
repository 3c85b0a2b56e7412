/*
 * Shows a price field that starts empty and one that starts with a price. The field keeps no price
 * of its own, so a small wrapper holds it in state, logs each change and hands the new text back.
 */
import { useState, type ComponentProps } from 'react'
import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { logged } from '../gallery/log'
import { Look } from '../gallery/Look'
import { PriceInput } from './PriceInput'

const change = logged('onChangePrice')

/**
 * A price given here only starts the state: the later `price` and `onChangePrice` override what
 * the props spread.
 */
function Field(props: Partial<ComponentProps<typeof PriceInput>>) {
  const [price, setPrice] = useState(props.price ?? '')
  const onChangePrice = (next: string) => {
    change(next)
    setPrice(next)
  }
  return (
    <PriceInput
      aria-label="Price"
      placeholder="0"
      currency={DEFAULT_CURRENCY}
      {...props}
      price={price}
      onChangePrice={onChangePrice}
    />
  )
}

export const Gallery = () => (
  <>
    <Look name="empty: 67,412 is 67,412.00">
      <Field />
    </Look>
    <Look name="the first key takes the old price's place">
      <Field price="168.72" />
    </Look>
  </>
)
