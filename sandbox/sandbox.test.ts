import WebSocket from 'ws'
import { createSandbox } from './createSandbox'

let sandbox: Awaited<ReturnType<typeof createSandbox>>
beforeAll(async () => (sandbox = await createSandbox()))
afterAll(() => sandbox.close())
beforeEach(() => control('POST', 'reset'))

async function control(method: string, name: string, body?: object) {
  const answer = await fetch(`${sandbox.origin}/__sandbox/${name}`, json(method, body))
  return answer.json()
}

const json = (method: string, body?: object, token?: string): RequestInit => ({
  method,
  headers: { 'content-type': 'application/json', ...(token && { 'access-token': token }) },
  body: body && JSON.stringify(body),
})

const call = (method: string, path: string, body?: object, token?: string) =>
  fetch(`${sandbox.origin}/v3${path}`, json(method, body, token))

async function ask(method: string, path: string, body?: object, token?: string) {
  return (await call(method, path, body, token)).json()
}

async function signIn(email: string) {
  const { data } = await ask('POST', '/signin/email', { email, password: 'Passw0rd!' })
  return data.access_token as string
}

describe('controls', () => {
  test('a fault changes so many answers of its path and method, and no others', async () => {
    await control('POST', 'faults', { path: '/v3/bo*', method: 'get', http: 503, times: 2 })
    const statuses = []
    for (const path of ['/flags', '/boot', '/boot', '/boot'])
      statuses.push((await call('GET', path)).status)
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
    await control('POST', 'faults', { path: '/v3/boot', ...fault })
    expect(await (await call('GET', '/boot')).text()).toBe(body)
  })

  test('a fault delays an answer or drops the connection, until the reset when it has no end', async () => {
    await control('POST', 'faults', { path: '/v3/boot', delayMs: 120 })
    const start = Date.now()
    expect((await call('GET', '/boot')).status).toBe(200)
    expect(Date.now() - start).toBeGreaterThanOrEqual(119)

    await control('POST', 'faults', { path: '/v3/boot', drop: true, times: 0 })
    await expect(call('GET', '/boot')).rejects.toThrow()
    await expect(call('GET', '/boot')).rejects.toThrow()
    await control('POST', 'reset')
    expect((await call('GET', '/boot')).status).toBe(200)
  })

  test('failures can be read from another origin, and preflights are neither failed nor logged', async () => {
    await control('POST', 'faults', { path: '/v3/*', http: 500, times: 0 })
    const headers = { 'access-control-request-headers': 'access-token,unique-id' }
    const preflight = await fetch(`${sandbox.origin}/v3/me`, { method: 'OPTIONS', headers })
    expect(preflight.status).toBe(204)
    expect(preflight.headers.get('access-control-allow-headers')).toBe('access-token,unique-id')
    const answers = [await call('GET', '/me'), await fetch(`${sandbox.origin}/nowhere`)]
    expect(answers.map(({ status }) => status)).toEqual([500, 404])
    for (const { headers } of answers) expect(headers.get('access-control-allow-origin')).toBe('*')
    expect(await control('GET', 'requests')).toMatchObject([{ url: '/v3/me' }, { url: '/nowhere' }])
  })

  test('the log tells everything of a request, oldest first, until it is emptied', async () => {
    await call('POST', '/firebase?a=1', { token: 'push' }, 'dead')
    await call('GET', '/boot')
    expect(await control('GET', 'requests')).toMatchObject([
      {
        method: 'POST',
        url: '/v3/firebase?a=1',
        body: { token: 'push' },
        headers: { 'access-token': 'dead' },
      },
      { method: 'GET', url: '/v3/boot', body: null, at: expect.any(Number) },
    ])
    await control('DELETE', 'requests')
    expect(await control('GET', 'requests')).toEqual([])
  })

  test('a push message reaches the pages that listen, its data as texts', async () => {
    const page = new WebSocket(`${sandbox.origin.replace('http', 'ws')}/__sandbox/push`)
    await new Promise(resolve => (page.onopen = resolve))
    const received = new Promise<string>(resolve =>
      page.on('message', data => resolve(String(data))),
    )
    const sent = { title: 'Hi', body: 'there', data: { kind: 3 }, opened: true }
    expect(await control('POST', 'push', sent)).toEqual({ delivered: 1 })
    expect(JSON.parse(await received)).toMatchObject({
      messageId: expect.any(String),
      notification: { title: 'Hi', body: 'there' },
      data: { kind: '3' },
      opened: true,
    })
    page.close()
  })
})

describe('accounts', () => {
  test('a user has a record of their own until they sign out', async () => {
    const [trader, leader] = [
      await signIn('trader@example.com'),
      await signIn('leader@example.com'),
    ]
    expect((await ask('GET', '/me', undefined, trader)).data.email).toBe('trader@example.com')
    await ask('POST', '/logout', undefined, trader)
    expect(await ask('GET', '/me', undefined, trader)).toMatchObject({ status: 5001 })
    expect((await ask('GET', '/me', undefined, leader)).data.email).toBe('leader@example.com')
  })

  test('a deleted account learns so from its record, on every device', async () => {
    const devices = [await signIn('trader@example.com'), await signIn('trader@example.com')]
    await ask('DELETE', '/account', undefined, devices[0])
    for (const token of devices)
      expect(await ask('GET', '/me', undefined, token)).toMatchObject({ status: 5013 })
  })

  test('a refusal is told in the language of the caller', async () => {
    const answer = await fetch(`${sandbox.origin}/v3/me`, { headers: { Language: 'ko' } })
    expect(await answer.json()).toEqual({
      status: 5001,
      error: '사용자 인증에 실패했습니다. 앱을 재시작해 주세요.',
    })
  })

  test('a code signs in once, and only the newest one', async () => {
    const email = 'new@example.com'
    const newestCode = async () => (await control('GET', 'mail?format=json'))[0].code
    await ask('POST', '/signin/code', { email })
    const first = await newestCode()
    await ask('POST', '/signin/code', { email })
    const second = await newestCode()
    const register = (code: string) =>
      ask('POST', '/signin/email', { email, code, name: 'Newcomer' })
    expect(await register(first)).toMatchObject({ status: 5005 })
    expect(await register(second)).toMatchObject({ status: 200, data: { is_first: true } })
    expect(await register(second)).toMatchObject({ status: 5043 })
  })
})

test('a profile, the graph behind it and the list of keys tell the same story', async () => {
  const token = await signIn('trader@example.com')
  const { data: profile } = await ask('GET', '/user/profile/1', undefined, token)
  const { data: graph } = await ask('GET', '/pgraph/1?d=30&filter=')
  const { data: keys } = await ask('GET', '/user/keys/1', undefined, token)
  const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)
  expect(graph).toHaveLength(30)
  expect(graph.at(-1).score).toBeCloseTo(profile.monthly_score, 1)
  expect(graph.at(-1).balance).toBeCloseTo(profile.total_value, 1)
  expect(sum(keys.map((key: { latest_balance: number }) => key.latest_balance))).toBeCloseTo(
    profile.total_value,
    1,
  )
  const assets = profile.key_summary.flatMap((key: { assets: object[] }) => key.assets)
  const held = assets.filter((asset: { is_margin: boolean }) => !asset.is_margin)
  expect(sum(held.map((asset: { current_value: number }) => asset.current_value))).toBeCloseTo(
    profile.total_value,
    1,
  )
})

test('an uploaded picture is served under its public address, and its slot is used up', async () => {
  const token = await signIn('trader@example.com')
  const { data } = await ask('GET', '/image/sign?c=1', undefined, token)
  const [{ image_url, upload_url }] = data
  const upload = () => fetch(upload_url, { method: 'PUT', body: new Uint8Array([1, 2, 3]) })
  expect((await upload()).status).toBe(200)
  expect((await upload()).status).toBe(403)
  const picture = await fetch(`${image_url}?type=webp&width=250`)
  expect([...new Uint8Array(await picture.arrayBuffer())]).toEqual([1, 2, 3])
})
