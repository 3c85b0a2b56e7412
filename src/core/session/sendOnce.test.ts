/*
 * Presses changes against a faked service and checks what the user is told, what reaches `apply`
 * and how many requests go out. `fakeService` answers by method and path, `told` catches the
 * alerts, and fake timers play the pauses between looks where a test needs them. The tests share
 * the module state of `sendOnce`, the names under way and in doubt, which no hook here empties: a
 * test that ends in silence needs a name of its own, or has to clear the doubt with a success.
 */
import { onlineManager } from '@tanstack/react-query'
import { act, renderHook } from '@testing-library/react-native'
import { MINUTE } from '@/core/config/time'
import { Alert } from '@/core/feedback/Alert'
import { apiGet, apiPost } from '@/core/http/api'
import { quietDataOrThrow } from '@/core/http/results'
import { getMessage } from '@/i18n/getMessage'
import { fakeService, httpStatus, NotData, refusal, type Answer } from '@/testing/fakeService'
import { ann, ben } from '@/testing/people'
import { rememberUser, setCurrentUser } from './currentUser'
import { isDoubtful, mayBeDone, sendOnce, useIsUnderWay } from './sendOnce'

const silence = () => Promise.reject(new Error('no network'))

const told = jest.spyOn(Alert, 'show').mockImplementation(() => {})
// Names under way and in doubt begin with the user's id, so the tests have to start with the same
// person.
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

test.each([
  ['undoes nothing that is done already', true, () => null],
  ['asks for no second try', false, () => refusal(6007)],
])('the second tap of a quick finger %s', async (_what, isToggle, answer) => {
  jest.useFakeTimers()
  const { sent } = fakeService({ 'POST /x': answer })
  const apply = jest.fn()
  const tap = () => sendOnce({ what: 'switch x', isToggle, call: () => apiPost('/x'), apply })
  void tap()
  // The two steps put `TWO_TAPS` between them: at 400 ms the name is still held and the second tap
  // is dropped, at 600 ms it is free and the third tap sends. A toggle has its result applied by
  // then and only the release waits; a refusal keeps the press itself waiting.
  await jest.advanceTimersByTimeAsync(400)
  expect(apply).toHaveBeenCalledTimes(isToggle ? 1 : 0)
  void tap()
  await jest.advanceTimersByTimeAsync(200)
  expect(sent('POST /x')).toHaveLength(1)
  void tap()
  expect(sent('POST /x')).toHaveLength(2)
  // The third tap holds the name too. Its timer has to run out before the real clock returns, or
  // the next row, which uses the same name, would find it under way.
  await jest.advanceTimersByTimeAsync(1000)
  jest.useRealTimers()
})

const refused = () => refusal(6007, 'This key copies already.')
/**
 * The status 5000 counts in two ways here: with the app's general words for it the server is taken
 * to have failed, which is worth a look at once, whereas `noSuchThing` has words of its own and
 * counts as an answer, so that one look is enough.
 */
const unexpected = () => refusal(5000, getMessage('error.code.5000'))
const made = () => 'made'
const notYet = () => 'not made'
const noSuchThing = () => refusal(5000, 'No such thing')

type Case = [
  situation: string,
  /** What each press is answered. */
  presses: Answer[],
  /** What each look is answered; the last answer goes on. Without any, there is no way to look. */
  looks: Answer[],
  /** What the last press ends with; undefined is success. */
  words: string | undefined,
  lookCount: number,
]

// Looks come at 0, 5 and 15 seconds. Silence uses all three unless one finds the change; after a
// failed server the first answered look ends them. In “a refusal of what silence has done” the
// first press spends three looks and leaves the name in doubt, so the second press gets one look
// at its refusal, which finds the change: 3 + 1 = 4. A refusal doesn't take the doubt away, hence
// 3 + 1 + 1 = 5 for a second refusal, but success does, hence 3 in the last row.
test.each<Case>([
  ['an empty answer', [() => null], [notYet], undefined, 0],
  ['a refusal', [refused], [made], 'Coin: This key copies already.', 0],
  ['a refusal without words', [() => refusal(6007)], [made], 'Nothing was changed.', 0],
  ['an unexpected error that did it', [unexpected], [made], undefined, 1],
  ["an unexpected error that didn't", [unexpected], [notYet], 'Nothing was changed.', 1],
  ['a failed server that did it', [() => httpStatus(500)], [made], undefined, 1],
  ["a failed server that didn't", [() => httpStatus(500)], [notYet, made], 'Nothing was', 1],
  [
    'a failed server, and no record of it',
    [() => httpStatus(500)],
    [noSuchThing],
    'Nothing was',
    1,
  ],
  ['a failed server that fails each look too', [() => httpStatus(500)], [silence], 'No answer', 3],
  [
    'a failed server that did it, and a look that fails at first',
    [() => httpStatus(500)],
    [silence, made],
    undefined,
    2,
  ],
  ['a plain text in place of an answer', [() => new NotData(200, 'Hello')], [made], undefined, 1],
  ['silence, but it is done', [silence], [made], undefined, 1],
  ['silence, and it is done 5 s later', [silence], [notYet, made], undefined, 2],
  [
    'a gateway, and it is done 15 s later',
    [() => httpStatus(504)],
    [silence, notYet, made],
    undefined,
    3,
  ],
  ['silence, and nobody knows', [silence], [notYet], 'Coin: No answer came', 3],
  ['silence all around', [silence], [silence], 'please look under “Watchlist”', 3],
  ['silence, and no way to look', [silence], [], 'Coin: No answer came', 0],
  [
    'a refusal of what silence has done',
    [silence, refused],
    [notYet, notYet, notYet, made],
    undefined,
    4,
  ],
  ['a refusal after silence', [silence, refused], [notYet], 'copies already', 4],
  [
    'a second refusal after silence',
    [silence, refused, refused],
    [notYet, notYet, notYet, notYet, made],
    undefined,
    5,
  ],
  [
    'a failed server after silence',
    [silence, () => httpStatus(500)],
    [notYet],
    'No answer came',
    4,
  ],
  [
    'a failed server after silence, and no way to look',
    [silence, () => httpStatus(500)],
    [],
    'No answer came',
    0,
  ],
  [
    'a refusal after silence and success',
    [silence, () => null, refused],
    [notYet],
    'copies already',
    3,
  ],
])('%s', async (situation, presses, looks, words, lookCount) => {
  jest.useFakeTimers()
  let pressed = 0
  let looked = 0
  const { sent } = fakeService({
    'POST /x': request => presses[pressed++]!(request),
    'GET /x': request => looks[Math.min(looked++, looks.length - 1)]!(request),
  })
  const apply = jest.fn()
  // Doubt outlives a row, so with one shared name a later row's plain refusal would get a look
  // too.
  const what = `change ${situation}`
  let data
  while (pressed < presses.length) {
    // Alerts and `apply` are judged for the last press only, while `sent` goes on counting over
    // all presses of the row.
    told.mockClear()
    apply.mockClear()
    const press = sendOnce({
      what,
      call: () => apiPost('/x'),
      apply,
      look: looks.length
        ? async () => (await quietDataOrThrow(apiGet('/x'))) === 'made'
        : undefined,
      about: { name: 'Coin', place: 'Watchlist' },
    })
    // Covers the pauses of 5 and 10 seconds, and the wait for a second tap that a failed press
    // ends with. Awaiting the press before this would hang, because the fake clock stands still by
    // itself.
    await jest.advanceTimersByTimeAsync(15_000)
    data = await press
  }
  jest.useRealTimers()
  expect(told.mock.calls.map(([alert]) => alert.message)).toEqual(
    words ? [expect.stringContaining(words)] : [],
  )
  // Success without data gives an empty object, for an answer of null as for a look that says
  // true, so that it differs from the undefined of a failure.
  expect(data).toEqual(words ? undefined : {})
  expect(apply).toHaveBeenCalledTimes(words ? 0 : 1)
  expect(sent('GET /x')).toHaveLength(lookCount)
})

test('what ended in silence is looked for until the service answers, and shown', async () => {
  jest.useFakeTimers()
  let isServiceBack = false
  const answer = () => (isServiceBack ? 'made' : silence())
  const { sent } = fakeService({ 'POST /x': silence, 'GET /x': answer })
  const apply = jest.fn()
  const what = 'change the unheard'
  void sendOnce({
    what,
    call: () => apiPost('/x'),
    look: async () => (await quietDataOrThrow(apiGet('/x'))) === 'made',
    apply,
  })
  // The three looks are over after 15 seconds, and the user is told. From then on `lookOn` asks in
  // the background, and its further failures raise no alert.
  await jest.advanceTimersByTimeAsync(5 * MINUTE)
  expect(told).toHaveBeenCalledTimes(1)
  expect(apply).not.toHaveBeenCalled()

  isServiceBack = true
  await jest.advanceTimersByTimeAsync(MINUTE)
  expect(apply.mock.calls).toEqual([['ann', {}]])
  const looks = sent('GET /x').length
  await jest.advanceTimersByTimeAsync(MINUTE)
  expect(sent('GET /x')).toHaveLength(looks)
  expect(told).toHaveBeenCalledTimes(1)
  // Whoever hasn't seen it yet and presses again would otherwise have it made twice.
  expect(isDoubtful(what)).toBe(true)
  jest.useRealTimers()
})

test('what another device has done already is no failure', async () => {
  fakeService({ 'POST /x': refused })
  const press = (isDone: boolean) =>
    sendOnce({
      what: 'end x',
      // Nothing is in doubt under this name, so `mayBeLate` alone gets the refusal its look. If
      // that finds nothing, the refusal is raised as it came.
      call: () => apiPost('/x'),
      mayBeLate: true,
      look: async () => isDone,
    })
  expect(await press(false)).toBeUndefined()
  expect(told.mock.lastCall?.[0].message).toBe('This key copies already.')
  expect(await press(true)).toEqual({})
  expect(told).toHaveBeenCalledTimes(1)
})

test.each([
  [5001, []],
  [6007, ['This key copies already.']],
])('whoever signs in again hears of a refusal with the status %p: %p', async (status, words) => {
  let answer: (data: unknown) => void = () => {}
  fakeService({ 'POST /x': () => new Promise(done => (answer = done)) })
  const about = { place: 'Watchlist' }
  const press = sendOnce({ what: 'change x', about, call: () => apiPost('/x') })
  // Signing out and in again makes `isSameSession` false although the same person is back, so the
  // status alone decides whether the failure is told: 5001 counts as a refused token and stays
  // quiet, 6007 doesn't.
  setCurrentUser()
  answer(refusal(status, 'This key copies already.'))
  await new Promise(resolve => setTimeout(resolve))
  setCurrentUser(ann)
  await press
  expect(told.mock.calls.map(([alert]) => alert.message)).toEqual(words)
})

test('whoever was offline at the press hears so at once, and nobody else', async () => {
  fakeService({ 'POST /x': silence })
  const look = jest.fn()
  const press = () => sendOnce({ what: 'change x', call: () => apiPost('/x'), look })
  // `outcomeOf` notes the connection before it sends. Offline at that moment, the request counts
  // as unsent: there is nothing to look for, and no doubt is left behind.
  onlineManager.setOnline(false)
  await press()
  onlineManager.setOnline(true)
  expect(told.mock.lastCall?.[0].message).toContain('You’re offline.')
  expect(look).not.toHaveBeenCalled()
  expect(await mayBeDone('change x')).toBe(false)
})

test('whoever asks whether something may be done waits for its end, and hears of a silence', async () => {
  let answer: (data: unknown) => void = () => {}
  fakeService({ 'POST /x': () => new Promise(done => (answer = done)) })
  const press = () => sendOnce({ what: 'change x', call: () => apiPost('/x') })
  expect(await mayBeDone('change x')).toBe(false)

  const ends: unknown[] = []
  void press().then(data => ends.push(data))
  const asked = mayBeDone('change x').then(isPossible => ends.push(isPossible))
  answer(httpStatus(504))
  await asked
  expect(ends.sort()).toEqual([true, undefined])
  expect(await mayBeDone('change x')).toBe(true)

  const second = press()
  answer(null)
  await second
  expect(await mayBeDone('change x')).toBe(false)
})

test('what an account has asked for waits until that account is back', async () => {
  let answer: (data: unknown) => void = () => {}
  fakeService({ 'POST /x': () => new Promise(done => (answer = done)) })
  const apply = jest.fn()
  const look = jest.fn(async () => true)
  const press = () => sendOnce({ what: 'change x', call: () => apiPost('/x'), apply, look })
  const settle = () => new Promise(done => setTimeout(done))

  const isSameUser = rememberUser()
  const ofAnn = press()
  // Ben's press replaces `answer`, so Ann's is kept first. It is there already because `sendOnce`
  // makes the call before its first await.
  const answerAnn = answer
  setCurrentUser(ben)
  const button = renderHook(() => useIsUnderWay('change x'))
  expect(button.result.current).toBe(false)
  button.unmount()
  const ofBen = press()
  // A 500 is worth a look at once, but the look has to wait until Ann is current. Ben's press for
  // the same change runs through meanwhile, since the names differ by user id.
  answerAnn(httpStatus(500))
  answer(null)
  await ofBen
  await settle()
  expect(apply.mock.calls.map(([userId]) => userId)).toEqual(['ben'])
  expect(look).not.toHaveBeenCalled()

  setCurrentUser(ann)
  expect(await ofAnn).toEqual({})
  expect(look).toHaveBeenCalledTimes(1)
  expect(apply.mock.lastCall?.[0]).toBe('ann')
  // What was open for her before is closed.
  expect(isSameUser()).toBe(false)

  const refusedLater = press()
  setCurrentUser(ben)
  answer(refused())
  await settle()
  expect(told).not.toHaveBeenCalled()
  setCurrentUser(ann)
  await refusedLater
  expect(told).toHaveBeenCalledTimes(1)
})
