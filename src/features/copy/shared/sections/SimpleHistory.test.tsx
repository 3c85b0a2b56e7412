import { render, screen } from '@testing-library/react-native'
import { queryClient } from '@/core/query/queryClient'
import type { OrderHistoryItem } from '@/features/portfolio/api/history'
import { withQueries } from '@/testing/withQueries'
import { SimpleHistory } from './SimpleHistory'

// What the cache holds for some minutes would hold up the test runner as well.
afterAll(() => queryClient.clear())

const order = { type: 'buy', normalized_symbol: 'SOL', market: 'USDT', amount: 1 }

test.each([
  [{}, 'SOL/USDT'],
  [{ market: undefined }, 'SOL'],
  [{ normalized_symbol: undefined }, '-/USDT'],
  [{ type: undefined }, '-'],
])('an order with %p reads "%s"', (changes, text) => {
  render(<SimpleHistory {...({ ...order, ...changes } as OrderHistoryItem)} />, withQueries)
  expect(screen.getByText(text)).toBeOnTheScreen()
})
