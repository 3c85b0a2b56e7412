import { fireEvent, render, screen } from '@testing-library/react-native'
import { ZelButton } from '@/ui/ZelButton/ZelButton'
import { useCopyStateControl } from '../../../shared/useCopyStateControl'
import { limitOf, type LimitName } from './limit'
import { LimitFields } from './LimitFields'

const send = jest.fn()
beforeEach(() => send.mockClear())

const settings = {
  isEnableStopLoss: true,
  stopLossPercentage: 10,
  isEnableTakeProfit: true,
  takeProfitPercentage: 10,
}

function Form({ name }: { name: LimitName }) {
  const limit = limitOf(name, useCopyStateControl({ settings }))
  return (
    <>
      <LimitFields limit={limit} balance={2000} />
      <ZelButton
        type="primary"
        text="Save"
        onPress={() => limit.settle() && send(limit.percentage)}
      />
    </>
  )
}

const save = () => fireEvent.press(screen.getByText('Save'))

// A phone's field keeps the focus while a button is pressed, so it hasn't put the figure right by then.
test.each<[LimitName, string, number]>([
  ['stopLoss', '', 3],
  ['stopLoss', '500', 100],
  ['stopLoss', '-5', 3],
  ['takeProfit', '2.9', 3],
  ['takeProfit', '5000', 1000],
])(
  '%s: "%s", still being typed, is sent as %s, once that has been seen',
  (name, typed, allowed) => {
    render(<Form name={name} />)
    fireEvent.changeText(screen.getByDisplayValue('10'), typed)
    save()
    expect(send).not.toHaveBeenCalled()
    expect(screen.getByDisplayValue(String(allowed))).toBeVisible()
    save()
    expect(send).toHaveBeenCalledWith(allowed)
  },
)

test('a limit that is switched off while somebody types stays off', () => {
  render(<Form name="stopLoss" />)
  fireEvent.changeText(screen.getByDisplayValue('10'), '25')
  expect(screen.getByText('Est. -$500.00')).toBeVisible()
  fireEvent.press(screen.getByRole('checkbox', { name: 'Stop-Loss' }))
  fireEvent(screen.getByDisplayValue('0'), 'blur')
  save()
  expect(send).toHaveBeenCalledWith(0)
})
