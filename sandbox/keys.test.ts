import { useSandbox } from './testing'

const { ask, call, data, reset, signIn } = useSandbox()
beforeEach(reset)

type OwnKey = { key_id: string; name: string; api_key: string; is_active: boolean }

const keysOfMe = async (token: string): Promise<OwnKey[]> =>
  (await data('GET /me', { token })).keys ?? []

/** Presses a button of an exchange's page, and gives the code that comes back. */
async function codeFrom(exchange: string, choice = 'known') {
  const answer = await call(`POST /authorize/${exchange}/register`, { form: { choice } })
  return new URL(answer.headers.get('location')!).searchParams.get('code')
}

test.each([
  ['clear', { has_order_permission: true }, { permission: 2, pro_ip_status: 'set' }],
  ['noip', { pro_ip_set: false }, { permission: 2, pro_ip_status: 'not-set' }],
  ['noboth', { has_order_permission: false }, { permission: 1, pro_ip_status: 'not-set' }],
  ['slow', 5070, { permission: 2 }],
  ['refused', { can_add: true }, 5037],
  ['lacking', { can_add: false, is_valid: true }, 5037],
  ['invalid', { can_add: false, is_valid: false }, 5037],
])('a typed key that begins with "%s"', async (beginning, found, becomes) => {
  const token = await signIn('second@example.com')
  const body = { exchange: 'binance', access_key: `${beginning}-1`, secret_key: 'invented' }
  const check = await ask('POST /key/check', { body, token })
  expect(check).toMatchObject(typeof found === 'number' ? { status: found } : { data: found })

  const registered = await ask('POST /key', { body, token })
  if (typeof becomes === 'number') {
    expect(registered).toMatchObject({ status: becomes })
    expect(await keysOfMe(token)).toEqual([])
  } else {
    const own = { key_id: registered.data.key.id, api_key: body.access_key, ...becomes }
    expect(await keysOfMe(token)).toMatchObject([own])
    expect(await ask('POST /key', { body, token })).toMatchObject({ status: 5010 })
  }
})

test('an exchange makes one fast key, for whom it knows, and tells no code as its name', async () => {
  const token = await signIn('second@example.com')
  const register = async (code: string | null) =>
    ask('POST /key/oauth', { body: { exchange: 'okex', code }, token })
  expect(await register(await codeFrom('okex', 'unverified'))).toMatchObject({ status: 5069 })
  const code = await codeFrom('okex')
  const { key_id } = (await register(code)).data
  const [key] = await keysOfMe(token)
  expect(key).toMatchObject({ key_id, api_key: expect.not.stringContaining(code!) })
  expect(await register(await codeFrom('okex'))).toMatchObject({ status: 5066 })
  await ask(`DELETE /key/${key_id}`, { token })
  expect(await register(await codeFrom('okex'))).toMatchObject({ status: 200 })
})

test('a new secret alone brings a key in error back, which can then be read again', async () => {
  const token = await signIn('keys@example.com')
  const { key_id } = (await keysOfMe(token)).find(({ name }) => name === 'Error')!
  const refresh = () => data('POST /key/refresh', { body: { key_id: [key_id] }, token })
  expect(await refresh()).toEqual([])
  const change = { id: key_id, secret_key: 'invented' }
  expect(await ask('POST /key/edit', { body: change, token })).toMatchObject({ status: 200 })
  expect(await refresh()).toMatchObject([{ key_id, is_active: true }])
})

test('a key is changed, read and deleted by its owner only, and not while others depend on it', async () => {
  const owner = await signIn('keys@example.com')
  const stranger = await signIn('second@example.com')
  const keys = await keysOfMe(owner)
  const id = keys[0]!.key_id
  for (const [address, body] of [
    ['POST /key/edit', { id, name: 'Mine' }],
    ['POST /key/refresh', { key_id: [id] }],
    [`GET /key/delete/${id}`, undefined],
    [`DELETE /key/${id}`, undefined],
  ] as const)
    expect(await ask(address, { body, token: stranger })).toMatchObject({ status: 5000 })
  expect(await keysOfMe(owner)).toEqual(keys)

  const idOf = (wanted: string) => keys.find(({ name }) => name === wanted)!.key_id
  const remove = (name: string) => ask(`DELETE /key/${idOf(name)}`, { token: owner })
  expect(await remove('Leads, 1 copier')).toMatchObject({ status: 5032 })
  expect(await remove('Leads, no copier')).toMatchObject({ status: 200 })
})
