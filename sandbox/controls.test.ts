import WebSocket from 'ws'
import { useSandbox } from './testing'

const { ask, call, data, origin, reset, signIn } = useSandbox()
beforeEach(reset)

const control = async (address: string, body?: object) =>
  (await call(address.replace(' ', ' /__sandbox/'), { body })).json()

test('a fault changes so many answers of its path and method, and no others', async () => {
  await control('POST faults', { path: '/v3/bo*', method: 'get', http: 503, times: 2 })
  const statuses = []
  for (const path of ['flags', 'boot', 'boot', 'boot'])
    statuses.push((await call(`GET /v3/${path}`)).status)
  expect(statuses).toEqual([200, 503, 503, 200])
})

test.each([
  [
    'an envelope',
    { envelope: { status: 5025, error: 'No points' } },
    '{"status":5025,"error":"No points"}',
  ],
  ['plain text', { text: 'Bad gateway' }, 'Bad gateway'],
])('a fault answers with %s', async (_name, fault, body) => {
  await control('POST faults', { path: '/v3/boot', ...fault })
  expect(await (await call('GET /v3/boot')).text()).toBe(body)
})

test('a fault delays an answer or drops the connection, until the reset when it has no end', async () => {
  await control('POST faults', { path: '/v3/boot', delayMs: 120 })
  const start = Date.now()
  expect((await call('GET /v3/boot')).status).toBe(200)
  expect(Date.now() - start).toBeGreaterThanOrEqual(119)

  await control('POST faults', { path: '/v3/boot', drop: true, times: 0 })
  await expect(ask('GET /boot')).rejects.toThrow()
  await expect(ask('GET /boot')).rejects.toThrow()
  await reset()
  expect((await call('GET /v3/boot')).status).toBe(200)
})

test('an odd answer has lost rows, amounts that are texts, or states that nobody knows', async () => {
  const token = await signIn('bots@example.com')
  const firstBot = async (odd: string) => {
    await control('POST faults', { path: '/v3/copier/mine', odd })
    return (await data('GET /copier/mine', { token })).bots[0]
  }
  expect(await firstBot('goneRows')).toBeNull()
  expect(await firstBot('textAmounts')).toMatchObject({ balance: expect.stringContaining('.') })
  expect(await firstBot('newStates')).toMatchObject({ status: 'brand_new' })
})

test('a reset also forgets what a sample person has chosen', async () => {
  const token = await signIn('all-ears@example.com')
  await ask('POST /edit/prefs', { body: { portfolio_msg_enabled: false }, token })
  await reset()
  const me = await data('GET /me', { token: await signIn('all-ears@example.com') })
  expect(me.preferences).not.toHaveProperty('portfolio_msg_enabled')
})

test('a lost answer comes after the change', async () => {
  const token = await signIn('second@example.com')
  await control('POST faults', { path: '/v3/edit', loseAnswer: true })
  const edit = ask('POST /edit', { body: { status: 'Changed' }, token })
  await expect(edit).rejects.toThrow()
  expect(await data('GET /me', { token })).toMatchObject({ status: 'Changed' })
  expect(await control('GET requests')).toHaveLength(3)
})

test('failures can be read from another origin, and preflights are neither failed nor logged', async () => {
  await control('POST faults', { path: '/v3/*', http: 500, times: 0 })
  const headers = { 'access-control-request-headers': 'access-token,unique-id' }
  const preflight = await fetch(`${origin()}/v3/me`, { method: 'OPTIONS', headers })
  expect(preflight.status).toBe(204)
  expect(preflight.headers.get('access-control-allow-headers')).toBe('access-token,unique-id')
  const answers = [await call('GET /v3/me'), await call('GET /nowhere')]
  expect(answers.map(({ status }) => status)).toEqual([500, 404])
  for (const { headers } of answers) expect(headers.get('access-control-allow-origin')).toBe('*')
  expect(await control('GET requests')).toMatchObject([{ url: '/v3/me' }, { url: '/nowhere' }])
})

test('the log tells everything of a request, oldest first, until it is emptied', async () => {
  await call('POST /v3/firebase?a=1', { body: { token: 'push' }, token: 'dead' })
  await call('GET /v3/boot')
  expect(await control('GET requests')).toMatchObject([
    {
      method: 'POST',
      url: '/v3/firebase?a=1',
      body: { token: 'push' },
      headers: { 'access-token': 'dead' },
    },
    { method: 'GET', url: '/v3/boot', body: null, at: expect.any(Number) },
  ])
  await control('DELETE requests')
  expect(await control('GET requests')).toEqual([])
})

test('a push message reaches the pages that listen, its data as texts', async () => {
  const page = new WebSocket(`${origin().replace('http', 'ws')}/__sandbox/push`)
  await new Promise(resolve => (page.onopen = resolve))
  const received = new Promise<string>(resolve => page.on('message', data => resolve(String(data))))
  const sent = { title: 'Hi', body: 'there', data: { kind: 3 }, opened: true }
  expect(await control('POST push', sent)).toEqual({ delivered: 1 })
  expect(JSON.parse(await received)).toMatchObject({
    messageId: expect.any(String),
    notification: { title: 'Hi', body: 'there' },
    data: { kind: '3' },
    opened: true,
  })
  page.close()
})
