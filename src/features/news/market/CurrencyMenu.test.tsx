import { fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { DEFAULT_CURRENCY } from '@/core/display/currency'
import { queryClient } from '@/core/query/queryClient'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetObj } from '@/core/storage/store'
import { fakeService } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { CurrencyMenu } from './CurrencyMenu'

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
)

const won = { ...DEFAULT_CURRENCY, symbol: 'KRW', value: 0.001 }

afterAll(() => queryClient.clear())

test('a picked currency goes to the caller, and one chosen for the app to the whole app', async () => {
  fakeService({ 'GET /currency/all': () => [DEFAULT_CURRENCY, won] })
  jest.mocked(View.prototype.measureInWindow).mockImplementation(tell => tell(0, 0, 100, 30))
  const chooseWon = async (shown: string) => {
    fireEvent.press(screen.getByRole('combobox', { name: shown }))
    fireEvent.press(await screen.findByRole('option', { name: 'KRW' }))
  }
  const onPick = jest.fn()
  const { rerender } = render(
    <CurrencyMenu mode="Picker" currencySymbol="JPY" onPick={onPick} />,
    withQueries,
  )
  await chooseWon('JPY')
  expect(onPick).toHaveBeenCalledWith(won)
  expect(kvGetObj(StorageKeys.Currency)).toEqual(DEFAULT_CURRENCY)

  rerender(<CurrencyMenu />)
  await chooseWon('USD')
  expect(kvGetObj(StorageKeys.Currency)).toEqual(won)
})
