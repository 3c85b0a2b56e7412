import { NoAnswerError } from '@/core/http/client'
import { UnsafePathValue } from '@/core/http/pathValue'
import { ApiFailure } from '@/core/http/results'
import { isWaiting } from './isWaiting'

test.each([
  [null, true],
  [new NoAnswerError(), true],
  [new ApiFailure(undefined, 500), false],
  [new UnsafePathValue(), false],
])('after %p a query without data still waits: %p', (error, waits) =>
  expect(isWaiting({ data: undefined, error })).toBe(waits),
)
