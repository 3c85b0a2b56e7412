import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { awaitedHelp, cellStore } from '@/core/state/cells'
import { TextLink } from '../TextLink/TextLink'

const isOpening = (button: ReactTestInstance) => within(button).queryByLabelText('Loading') !== null

test('the button that opens Help shows that it is on its way, and no other does', () => {
  const openHelp = jest.fn(() => cellStore.set(awaitedHelp, {}))
  render(
    <>
      <TextLink text="Contact us" onPress={openHelp} />
      <TextLink text="Read on" onPress={() => {}} />
    </>,
  )
  const [help, other] = screen.getAllByRole('link')
  fireEvent.press(help!)
  fireEvent.press(help!)
  fireEvent.press(other!)
  expect(openHelp).toHaveBeenCalledTimes(1)
  expect(isOpening(help!)).toBe(true)
  expect(isOpening(other!)).toBe(false)

  act(() => cellStore.set(awaitedHelp, undefined))
  expect(isOpening(help!)).toBe(false)
  fireEvent.press(help!)
  expect(openHelp).toHaveBeenCalledTimes(2)
})
