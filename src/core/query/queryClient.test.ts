import { NoAnswerError } from '@/core/http/client'
import { ApiFailure } from '@/core/http/results'
import { longLived } from './queryClient'

test.each([
  ['silence', new NoAnswerError(), [2, 2, 2, 2, 2, 2]],
  ['a refusal', new ApiFailure({ status: 5000 }), [2, 2, 2, 2, 2, 2]],
  ['a failed server', new ApiFailure(undefined, 502), [2, 4, 8, 16, 30, 30]],
])('after %s the next tries come after so many seconds', (_what, error, seconds) =>
  expect(seconds.map((_, failures) => longLived.retryDelay(failures, error) / 1000)).toEqual(
    seconds,
  ),
)
