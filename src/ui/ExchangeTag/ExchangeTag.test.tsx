import { QueryClientProvider } from '@tanstack/react-query'
import { act, render, screen } from '@testing-library/react-native'
import { useAllExchanges } from '@/core/exchanges/exchanges'
import { queryClient } from '@/core/query/queryClient'
import { Text } from '../Text/Text'
import { ExchangeTag } from './ExchangeTag'

const server = jest.spyOn(globalThis, 'fetch')

const answer = (body: object) =>
  server.mockImplementation(async () => new Response(JSON.stringify(body)))
const load = () => act(() => queryClient.refetchQueries())

const Count = () => <Text>{useAllExchanges().exchanges.length} exchanges</Text>

afterAll(() => queryClient.clear())

test('a label appears with the catalogue, and outlasts an empty and a refused one', async () => {
  answer({ status: 200, data: [{ name: 'okex', display_name: 'OKX', icon: '' }] })
  render(
    <QueryClientProvider client={queryClient}>
      <Count />
      <ExchangeTag exchange="okex" />
      <ExchangeTag exchange="none" />
    </QueryClientProvider>,
  )
  expect(screen.queryByText('OKX')).toBeNull()

  await load()
  expect(screen.getByText('OKX')).toBeVisible()

  for (const body of [
    { status: 200, data: [] },
    { status: 5000, error: 'Not now' },
  ]) {
    answer(body)
    await load()
    expect(screen.getByText('0 exchanges')).toBeVisible()
    expect(screen.getByText('OKX')).toBeVisible()
  }
})
