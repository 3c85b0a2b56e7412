/*
 * Checks that exchange tags follow the catalogue query and keep their label when a later answer
 * brings nothing usable. The service is faked, and the components share one query client with the
 * test, which refetches through it.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native'
import { useAllExchanges } from '@/core/exchanges/exchanges'
import { queryClient } from '@/core/query/queryClient'
import { fakeService, httpStatus, refusal } from '@/testing/fakeService'
import { withQueries } from '@/testing/withQueries'
import { Text } from '../Text/Text'
import { ExchangeTag } from './ExchangeTag'

/**
 * Makes the length of the list visible, so the test can tell that an empty answer didn't replace
 * it.
 */
const Count = () => <Text>{useAllExchanges().exchanges.length} exchanges</Text>

afterAll(() => queryClient.clear())

test('a label appears with the catalogue, and outlasts an empty, a refused and a failed one', async () => {
  fakeService({ 'GET /exchanges': () => [{ name: 'okex', display_name: 'OKX', icon: '' }] })
  render(
    <>
      <Count />
      <ExchangeTag exchange="okex" />
      <ExchangeTag exchange="none" />
    </>,
    withQueries,
  )
  // The answer can't have arrived yet right after the first render, so the label must still be
  // absent.
  expect(screen.queryByText('OKX')).toBeNull()
  await act(() => queryClient.refetchQueries())
  expect(screen.getByText('OKX')).toBeOnTheScreen()

  // The next try is never waited for.
  jest.useFakeTimers()
  for (const answer of [[], refusal(5000, 'Not now'), httpStatus(502)]) {
    const { seen } = fakeService({ 'GET /exchanges': () => answer })
    void queryClient.refetchQueries()
    // Waits for the request itself: without this, the checks below could pass before the new
    // answer was even asked for.
    await waitFor(() => expect(seen).toHaveLength(1))
    expect(screen.getByText('1 exchanges')).toBeOnTheScreen()
    expect(screen.getByText('OKX')).toBeOnTheScreen()
  }
})
