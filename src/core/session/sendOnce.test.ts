import { act, renderHook } from '@testing-library/react-native'
import { Alert } from '@/core/feedback/Alert'
import { apiGet, apiPost } from '@/core/http/api'
import { quietDataOrThrow } from '@/core/http/results'
import { fakeService, httpStatus, refusal, type Answer } from '@/testing/fakeService'
import { setCurrentUser } from './currentUser'
import { sendOnce, useIsUnderWay } from './sendOnce'

const ann = { id: 'ann', accessToken: 'ann-1' }
const ben = { id: 'ben', accessToken: 'ben-1' }
const silence = () => Promise.reject(new Error('no network'))

const told = jest.spyOn(Alert, 'show').mockImplementation(() => {})
beforeEach(() => {
  told.mockClear()
  setCurrentUser(ann)
})

test('a second press is dropped until the first is done, and everybody sees that it is under way', async () => {
  let answer: (data: unknown) => void = () => {}
  const { sent } = fakeService({ 'POST /x': () => new Promise(done => (answer = done)) })
  const press = () => sendOnce({ what: 'change x', call: () => apiPost('/x') })
  const button = renderHook(() => useIsUnderWay('change x')).result

  let first: Promise<unknown> = Promise.resolve()
  act(() => void (first = press()))
  expect(button.current).toBe(true)
  expect(await press()).toBeUndefined()
  await act(async () => {
    answer({ id: 7 })
    expect(await first).toEqual({ id: 7 })
  })
  expect(button.current).toBe(false)
  expect(sent('POST /x')).toHaveLength(1)
})

test.each<[string, Answer, string, Answer | undefined, boolean, number]>([
  ['an empty answer', () => null, 'no look', undefined, true, 0],
  ['a refusal', () => refusal(5000, 'No'), 'no look', () => 'made', false, 1],
  ['a failed server', () => httpStatus(500), 'a look that finds it', () => 'made', true, 0],
  ['silence', silence, 'a look that finds it', () => 'made', true, 0],
  ['silence', silence, "a look that doesn't find it", () => 'not made', false, 1],
  ['silence', silence, 'a look without an answer', silence, false, 1],
  ['silence', silence, 'no look', undefined, false, 1],
])('after %s and %s', async (_answer, answer, _look, record, isMade, alerts) => {
  const { seen } = fakeService({ 'POST /x': answer, 'GET /x': record ?? silence })
  const apply = jest.fn()
  const data = await sendOnce({
    what: 'change x',
    call: () => apiPost('/x'),
    apply,
    look: record && (async () => (await quietDataOrThrow(apiGet('/x'))) === 'made'),
  })
  expect(data).toEqual(isMade ? {} : undefined)
  expect(apply).toHaveBeenCalledTimes(isMade ? 1 : 0)
  expect(told).toHaveBeenCalledTimes(alerts)
  expect(seen.length).toBeLessThanOrEqual(2)
})

test('a change belongs to the user who pressed, and another neither sees it nor looks for it', async () => {
  let answer: (data: unknown) => void = () => {}
  fakeService({ 'POST /x': () => new Promise(done => (answer = done)) })
  const apply = jest.fn()
  const look = jest.fn()
  const press = () => sendOnce({ what: 'change x', call: () => apiPost('/x'), apply, look })

  const changes = [press()]
  const answerAnn = answer
  setCurrentUser(ben)
  const button = renderHook(() => useIsUnderWay('change x'))
  expect(button.result.current).toBe(false)
  button.unmount()
  changes.push(press())
  answerAnn(null)
  answer(null)
  await Promise.all(changes)
  expect(apply.mock.calls.map(([userId]) => userId)).toEqual(['ann', 'ben'])

  const lost = press()
  setCurrentUser(ann)
  answer(httpStatus(500))
  await lost
  expect(look).not.toHaveBeenCalled()
})
