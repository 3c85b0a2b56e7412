import type { ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { cardForKeys } from './cardForKeys'

const [active, broken] = [true, false].map(is_active => ({ is_active }) as ApiKeyRecord) as [
  ApiKeyRecord,
  ApiKeyRecord,
]

test.each([
  [false, undefined, 'connect'],
  [false, [], 'connect'],
  [false, [broken, broken], 'invalid'],
  [false, [broken, active], 'connecting'],
  [true, [broken], undefined],
  // The profile is older than the deletion of its last key.
  [true, [], undefined],
])('with key summaries: %p, and the keys %j: %p', (hasKeySummaries, keys, card) =>
  expect(cardForKeys(hasKeySummaries, keys)).toBe(card),
)
