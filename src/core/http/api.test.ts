import { Alert } from '@/core/feedback/Alert'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvSetString } from '@/core/storage/store'
import { fakeService, httpStatus, NotData, refusal, type Answer } from '@/testing/fakeService'
import {
  apiDelete,
  apiGet,
  apiGetList,
  apiGetRecord,
  apiPost,
  apiPostPairPrice,
  withLists,
} from './api'
import { apiErrorAlert } from './apiErrorAlert'
import { httpClient, NoAnswerError } from './client'

const answerAll = (answer: Answer) =>
  fakeService({ 'GET /x': answer, 'POST /x': answer, 'DELETE /x': answer })

test.each([
  ['data', () => ['a'], [['a'], undefined]],
  ['an empty answer', () => null, [undefined, undefined]],
  ['a refusal', () => refusal(5011, 'No'), [undefined, { status: 5011, error: 'No' }]],
  ['a text', () => new NotData(200, 'Maintenance'), [undefined, {}]],
  ['a failed server', () => new NotData(500, { status: 200 }), [undefined, undefined, 500]],
])('%s is told apart from every other answer', async (_what, answer, result) => {
  answerAll(answer)
  for (const call of [apiGet, apiPost, apiDelete]) expect(await call('/x')).toEqual(result)
})

test('what the service has nothing for is left out, but for two nulls that say something', async () => {
  const summary = { 30: { rank: null }, 7: null }
  answerAll(() => ({
    flags: null,
    keys: [null, { assets: null, amounts: [null, 0, null, null, 1], name: '' }, null],
    rank_share_enabled: null,
    profit_summary: summary,
  }))
  const [data] = await apiGet('/x')
  expect(data).toStrictEqual({
    keys: [{ amounts: [0, 1], name: '' }],
    rank_share_enabled: null,
    profit_summary: summary,
  })
})

type Bots = { bots?: { coins?: string[] }[]; leader?: { coins?: string[] } }
const getBots = () => withLists(apiGet<Bots>('/x'), 'bots', 'bots.coins', 'leader.coins')

test.each([
  [['a'], apiGetList],
  [null, apiGetList],
  [{ bots: [{ coins: ['a'] }, {}, null], leader: { coins: [] } }, getBots],
  [{ bots: null }, getBots],
])('%j has lists where they belong', async (data, get) => {
  answerAll(() => data)
  expect((await get('/x'))[1]).toBeUndefined()
})

test.each([
  [{}, apiGetList],
  ['', apiGetList],
  [{ bots: {} }, getBots],
  [{ bots: [{ coins: ['a'] }, { coins: 0 }] }, getBots],
  [{ leader: { coins: '' } }, getBots],
  [[], () => apiGetRecord('/x')],
  ['a', () => apiGetRecord('/x')],
])('%j stands in place of something else, and counts as a failure', async (data, get) => {
  answerAll(() => data)
  expect(await get('/x')).toEqual([undefined, {}])
})

test.each([
  ['whatever it is', new NotData(200, { BTC: 1 }), [{ BTC: 1 }, undefined]],
  [
    'unless its status says otherwise',
    new NotData(201, ''),
    [undefined, { status: 201, error: '' }],
  ],
  ['or the server failed', httpStatus(502), [undefined, undefined, 502]],
])('the body of the prices is the result, %s', async (_rule, answer, result) => {
  answerAll(() => answer)
  expect(await apiPostPairPrice('/x')).toEqual(result)
})

test.each(['{"status":200,"data":[{"id":', '[1,', ''])(
  'what is left of an answer that broke off, %j, is none',
  async left => {
    answerAll(() => new NotData(200, left))
    await expect(apiPost('/x')).rejects.toThrow(NoAnswerError)
  },
)

test.each([
  ['/x', 10_000],
  ['/copybot', 10_000],
  ['/bot/create', 30_000],
  ['/signin/email', 10_000],
  ['/signin/okx', 30_000],
])('silence raises, for %s after %i ms', async (path, timeOut) => {
  jest.useFakeTimers()
  global.fetch = jest.fn(
    (_url, init) =>
      new Promise<Response>((_answer, fail) =>
        init?.signal?.addEventListener('abort', () => fail(new Error('aborted'))),
      ),
  )
  httpClient.setTimeOut(10_000)
  const end = jest.fn()
  apiPost(path).catch(end)
  await jest.advanceTimersByTimeAsync(timeOut - 1)
  expect(end).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(end).toHaveBeenCalledWith(expect.any(NoAnswerError))
  httpClient.setTimeOut(0)
  jest.useRealTimers()
})

test('no cookies go with a request: a phone may still have those of a former account', async () => {
  answerAll(() => null)
  await apiGet('/x')
  expect(fetch).toHaveBeenCalledWith(
    expect.any(String),
    expect.objectContaining({ credentials: 'omit' }),
  )
})

test("a request carries the app's headers, and its own in place of them", async () => {
  const { seen } = answerAll(() => null)
  let token: string | undefined = 'mine'
  httpClient.setHeader('access-token', () => token)
  httpClient.setHeader('Language', 'en')
  kvSetString(StorageKeys.Language, 'ko')
  await apiGet('/x')
  await apiPost('/x', { a: 1 }, '-')
  token = undefined
  await apiDelete('/x')
  expect(seen.map(({ headers }) => headers)).toEqual([
    { 'access-token': 'mine', language: 'ko', source: 'android', os: 'android' },
    { 'access-token': '-', language: 'en', 'content-type': 'application/json' },
    { language: 'en' },
  ])
})

test.each([
  [{ status: 5011, error: 'Wrong password' }, 'Wrong password'],
  [{ status: 5011, error: '' }, 'An unexpected server error has occurred. Please try again.'],
  [{}, 'An unexpected server error has occurred. Please try again.'],
])('the alert of %j says "%s"', (error, message) => {
  const show = jest.fn()
  Alert.setRef({ show, hide: () => {} })
  apiErrorAlert(error)
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ message }))
})
