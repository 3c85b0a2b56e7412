import { render, screen } from '@testing-library/react-native'
import { queryClient } from '@/core/query/queryClient'
import type { OrderHistoryItem } from '@/features/portfolio/api/history'
import { withQueries } from '@/testing/withQueries'
import { SimpleHistory } from './SimpleHistory'

// What the cache holds for some minutes would hold up the test runner as well.
afterAll(() => queryClient.clear())

test.each([
  ['SOL', 'USDT', 'SOL/USDT'],
  ['SOL', undefined, 'SOL'],
  [undefined, 'USDT', '-/USDT'],
])('an order of %p for %p reads "%s"', (normalized_symbol, market, text) => {
  const order = { type: 'buy', normalized_symbol, market, amount: 1 } as OrderHistoryItem
  render(<SimpleHistory {...order} />, withQueries)
  expect(screen.getByText(text)).toBeOnTheScreen()
})
