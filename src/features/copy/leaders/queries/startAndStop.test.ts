/*
 * Runs startLeading and stopLeading against a faked service and checks what the user is left with:
 * how many requests went out, what each press resolved to, whether an alert was shown, and what
 * useCopyLeader then says. `open` sets up the service and a mounted hook, and `endOf` carries out
 * the presses while the fake clock runs. The tables pair an answer with what the service really
 * did, so they also cover answers that are lost or misleading.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { Alert } from '@/core/feedback/Alert'
import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import { fakeService, httpStatus, refusal, type Answer } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { withQueries } from '@/testing/withQueries'
import { useCopyLeader } from './copyLeader'
import { startLeading, stopLeading } from './startAndStop'

/**
 * The name equals the one the faked portfolio serves, so showsChange finds this request fulfilled.
 * No minimum is sent, and fields left undefined are not compared.
 */
const join = { id: 'k1', copy_lead_name: 'Harbour' }
const silence = () => Promise.reject(new Error('no network'))

beforeEach(() => {
  // After silence it takes a while until nobody looks any more.
  jest.useFakeTimers()
  setCurrentUser(ann)
  jest.spyOn(Alert, 'show').mockImplementation(() => {})
})
afterEach(() => {
  // The query client is shared by the whole module, and leader portfolios are kept with an
  // infinite gcTime. Without this, a record from one test would be there for the next.
  queryClient.clear()
  jest.restoreAllMocks()
  jest.useRealTimers()
})

const endOf = <T>(press: () => Promise<T>) =>
  act(async () => {
    // The press is started but not yet awaited: the clock stands still until it is advanced, so
    // awaiting first could wait forever on a timer.
    const end = press()
    await jest.advanceTimersByTimeAsync(15_000)
    return end
  })

/** The key leads or not, before the call and after it. */
async function open(call: string, before: boolean, after: boolean, answer: Answer) {
  // Both GET handlers belong to one small server, whose list names k1 only while this flag is
  // true.
  let leads = before
  const service = fakeService({
    'GET /copyleader/me': () => ({ total_paid: 5, keys: leads ? [{ id: 'k1' }] : [] }),
    'GET /copyleader/portfolio/k1': () => ({ id: 'k1', name: 'Harbour', min_balance: 200 }),
    [call]: request => {
      // The flag changes before the answer is made, so a call that ends in silence can still have
      // taken effect.
      leads = after
      return answer(request)
    },
  })
  const own = renderHook(() => useCopyLeader(), withQueries).result
  // The list has to be loaded before the press, so that each test starts from the state given by
  // `before`.
  await waitFor(() => expect(own.current.leader).toBeDefined())
  return { ...service, own }
}

// The columns are the answer, whether the key leads afterwards, and whether the start counts as
// made. Silence with `true` makes the lookup find k1 under the name asked for, so the start
// succeeds; silence with `false` ends in undefined and one alert.
test.each<[string, Answer, boolean, boolean]>([
  ['is made', () => ({ success: true }), true, true],
  ['was made, but the answer is lost', silence, true, true],
  ['was made by a server that then failed', () => httpStatus(502), true, true],
  ['was never made', silence, false, false],
  ['ends in an empty answer', () => undefined, false, false],
  ['is refused', () => refusal(6010, 'Too little'), false, false],
])('a start that %s', async (_, answer, after, isMade) => {
  const { own, sent } = await open('POST /copyleader/join', false, after, answer)
  const [first, second] = await endOf(() => Promise.all([startLeading(join), startLeading(join)]))
  // The second press comes while the first is under way, so it resolves to undefined whatever the
  // outcome and sends nothing.
  expect([first !== undefined, second]).toEqual([isMade, undefined])
  expect(sent('POST /copyleader/join')).toHaveLength(1)
  // Where the user goes from here is decided by this record.
  await waitFor(() => expect(own.current.isMineLeader('k1')).toBe(isMade))
  expect(Alert.show).toHaveBeenCalledTimes(isMade ? 0 : 1)
})

// Here the third column says whether the key still leads, so it is the opposite of the last one.
test.each<[string, Answer, boolean, boolean]>([
  ['is made', () => ({ success: true }), false, true],
  ['was made, but the answer is lost', silence, false, true],
  ['was made, though the answer says nothing', () => undefined, false, true],
  ['was made before', () => refusal(6008), false, true],
  ['was not made', () => ({ success: false }), true, false],
])('a stop that %s', async (_, answer, after, isMade) => {
  const { own, sent } = await open('POST /copyleader/stop', true, after, answer)
  const [first, second] = await endOf(() => Promise.all([stopLeading('k1'), stopLeading('k1')]))
  expect([first !== undefined, second]).toEqual([isMade, undefined])
  expect(sent('POST /copyleader/stop').map(({ body }) => body)).toEqual([{ id: 'k1' }])
  await waitFor(() => expect(own.current.isMineLeader('k1')).toBe(!isMade))
  expect(Alert.show).toHaveBeenCalledTimes(isMade ? 0 : 1)
})

test('a key that leads with another minimum than the last one that was sent is told as such', async () => {
  await open('POST /copyleader/join', false, true, silence)
  // The service shows a minimum of 200 and 450 is asked for, so `look` finds the key leading but
  // not as asked. That sets `leadsOtherwise`, which picks the message below.
  expect(await endOf(() => startLeading({ ...join, min_copy_balance: 450 }))).toBeUndefined()
  const message = 'Harbour: This key leads already, with the settings that were sent first.'
  expect(Alert.show).toHaveBeenCalledWith(expect.objectContaining({ message }))
})

test('a stop whose outcome nobody can tell is told as such', async () => {
  await open('POST /copyleader/stop', true, false, silence)
  // The service is faked again once the hook has loaded. The list now comes back empty, so `look`
  // can't conclude that the key has stopped.
  fakeService({ 'POST /copyleader/stop': silence, 'GET /copyleader/me': () => undefined })
  expect(await endOf(() => stopLeading('k1', 'Harbour'))).toBeUndefined()
  const message = expect.stringMatching(/^Harbour: No answer came .* “Copy Trading”/)
  expect(Alert.show).toHaveBeenCalledWith(expect.objectContaining({ message }))
})

test('whoever has resigned leads no more, though the list still names them for a while', async () => {
  // `after` is true, so the list goes on naming k1 although the stop succeeded. What `apply` noted
  // through noteLeading has to outweigh that row.
  const { own, sent } = await open('POST /copyleader/stop', true, true, () => ({ success: true }))
  await endOf(() => stopLeading('k1'))
  expect(sent('GET /copyleader/me').length).toBeGreaterThan(1)
  expect(own.current.isMineLeader('k1')).toBe(false)
})
