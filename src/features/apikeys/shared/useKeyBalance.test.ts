import { renderHook } from '@testing-library/react-native'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { myProfileOf } from '@/core/session/useMyProfile'
import { ann } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import { useKeyBalance } from './useKeyBalance'

afterEach(() => queryClient.clear())

const row = { key_id: 'k1', is_first_time: false, total_value: 0 }

test.each([
  ['no profile', undefined, '-'],
  ['a profile from before the key', {}, '-'],
  ['a profile from before the first reading', { ...row, is_first_time: true }, '-'],
  ['an empty key', row, '$0.00'],
  ['a key that holds something', { ...row, total_value: 2500 }, '$2,500.00'],
])('%s', (_case, summary, balance) => {
  setCurrentUser(ann)
  if (summary) {
    queryClient.setQueryData(myProfileOf(ann.id).queryKey, { key_summary: [summary] as never })
  }
  const { result } = renderHook(() => useKeyBalance('k1'), withQueries)
  expect(result.current).toBe(balance)
})
