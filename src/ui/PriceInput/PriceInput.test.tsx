/*
 * Drives the field through the events a phone would send and checks the text and caret it ends
 * with. A wrapper feeds each reported price back in, as a screen would, and each test runs as on a
 * phone that writes a decimal comma.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { deviceInfo } from '@/core/device/deviceInfo'
import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { PriceInput } from './PriceInput'

function Field({ old = '250.00' }) {
  const [price, setPrice] = useState(old)
  return (
    <PriceInput
      aria-label="Price"
      currency={DEFAULT_CURRENCY}
      near={250}
      price={price}
      onChangePrice={setPrice}
    />
  )
}

beforeEach(() => void jest.spyOn(deviceInfo, 'writesDecimalComma').mockReturnValue(true))

// The first event marks all six characters as selected. The second, a caret at 6, must not undo
// that, or the paste would be taken for a change within 250.00.
test('what is pasted over a selected price is read as a whole, in the order in which Android tells of it', () => {
  render(<Field />)
  const field = screen.getByLabelText('Price')
  const select = (start: number, end: number) =>
    fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start, end } } })
  select(0, 6)
  select(6, 6)
  fireEvent.changeText(field, '2,500.00')
  expect(field.props.value).toBe('2,500.00')
})

// 1.500 parts thousands because 1.5 times the root of 1000, about 47, is still below 250. 2.5 has
// too few digits behind its point for that.
test('what a price is near to tells what a point was meant for', () => {
  render(<Field />)
  const field = screen.getByLabelText('Price')
  const type = (text: string) => fireEvent.changeText(field, text)
  type('')
  for (const typed of ['1', '1.', '1.5', '1.50', '1.500']) type(typed)
  expect(field.props.value).toBe('1,500.00')
  type('')
  for (const typed of ['2', '2.', '2.5']) type(typed)
  expect(field.props.value).toBe('2.5')
})

// A comma is weighed against the old price, not against `near`. The field began empty, so there is
// nothing to weigh and 1,234 stays a decimal.
test('a comma before decimals is one, whatever the price is near to, unless a price with commas stood there', () => {
  render(<Field old="" />)
  const field = screen.getByLabelText('Price')
  for (const typed of ['1', '1,', '1,2', '1,23', '1,234']) fireEvent.changeText(field, typed)
  expect(field.props.value).toBe('1.234')
})

test('on a slow phone the caret stays before the decimals, however late the field is drawn', () => {
  const frames: FrameRequestCallback[] = []
  // Frames are only collected, so the test decides when one runs; the new length that `push`
  // returns serves as the handle.
  jest.spyOn(global, 'requestAnimationFrame').mockImplementation(draw => frames.push(draw))
  render(<Field old="" />)
  const field = screen.getByLabelText('Price')
  fireEvent.changeText(field, '1')
  // Both happen before the next drawing: the frame requested for the caret behind 1 must leave the
  // newer one behind 15 alone.
  act(() => {
    field.props.onChangeText('15')
    frames.at(-1)!(0)
  })
  expect(field.props).toMatchObject({ value: '15.00', selection: { start: 2, end: 2 } })
})
