import { QueryObserver } from '@tanstack/react-query'
import { apiGet } from '@/core/http/api'
import { NoAnswerError } from '@/core/http/client'
import { quietDataOrThrow } from '@/core/http/results'
import { fakeService, httpStatus, refusal } from '@/testing/fakeService'
import { queryClient } from './queryClient'

test.each([
  ['a refusal', 1, () => refusal(5000)],
  ['a failed server', 4, () => httpStatus(500)],
  ['silence', 4, () => Promise.reject(new Error('no network'))],
])('a screen that meets with %s asks so many times: %i', async (_what, times, answer) => {
  jest.useFakeTimers()
  const { seen } = fakeService({ 'GET /x': answer })
  const queryFn = () => quietDataOrThrow(apiGet('/x'))
  queryClient.fetchQuery({ queryKey: ['x'], queryFn }).catch(() => {})
  await jest.advanceTimersByTimeAsync(60_000)
  expect(seen).toHaveLength(times)
  queryClient.clear()
  jest.useRealTimers()
})

test('what got no answer is asked for again as soon as the service answers anything', async () => {
  jest.useFakeTimers()
  fakeService({ 'GET /x': () => Promise.reject(new Error('no network')) })
  const queryFn = () => quietDataOrThrow(apiGet('/x'))
  const screen = new QueryObserver(queryClient, { queryKey: ['x'], queryFn })
  const leave = screen.subscribe(() => {})
  await jest.advanceTimersByTimeAsync(60_000)
  expect(screen.getCurrentResult().error).toBeInstanceOf(NoAnswerError)

  fakeService({ 'GET /x': () => 'here' })
  await apiGet('/other')
  await jest.advanceTimersByTimeAsync(0)
  expect(screen.getCurrentResult().data).toBe('here')
  leave()
  queryClient.clear()
  jest.useRealTimers()
})
