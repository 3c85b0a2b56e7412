import { useSandbox } from './testing'

const { call, ask, data, reset, signIn } = useSandbox()
beforeEach(reset)

const newestCode = async (to: string): Promise<string> => {
  const mails = await (await call('GET /__sandbox/mail?format=json')).json()
  return mails.find((mail: { to: string }) => mail.to === to).code
}

describe('codes', () => {
  const sendSignInCode = (email: string) => ask('POST /signin/code', { body: { email } })

  test.each([
    ['a made-up code', 'code@example.com', () => 'AAAAAA', 5005],
    ['the code in small letters', 'code@example.com', (code: string) => `a${code.slice(1)}`, 5005],
    ['the right code, too late', 'late@example.com', (code: string) => code, 5043],
    ['the right code', 'code@example.com', (code: string) => code, 200],
  ])('%s', async (_name, email, typed, status) => {
    await sendSignInCode(email)
    const code = typed(await newestCode(email))
    expect(await ask('POST /signin/email', { body: { email, code } })).toMatchObject({ status })
  })

  test('a code is good for its address and purpose only', async () => {
    await sendSignInCode('code@example.com')
    const code = await newestCode('code@example.com')
    const others = [
      ['POST /signin/email', 'trader@example.com'],
      ['POST /password/reset/check', 'code@example.com'],
    ]
    for (const [address = '', email] of others) {
      expect(await ask(address, { body: { email, code } })).toMatchObject({ status: 5005 })
    }
  })

  test('a code signs in once, and only the newest one', async () => {
    const email = 'new@example.com'
    await sendSignInCode(email)
    const first = await newestCode(email)
    await sendSignInCode(email)
    const second = await newestCode(email)
    const register = (code: string) =>
      ask('POST /signin/email', { body: { email, code, name: 'Newcomer' } })
    expect(await register(first)).toMatchObject({ status: 5005 })
    expect(await register(second)).toMatchObject({ status: 200, data: { is_first: true } })
    expect(await register(second)).toMatchObject({ status: 5043 })
  })

  test('whoever signs in with a mailed code has confirmed the address', async () => {
    const email = 'open@example.com'
    const token = await signIn(email)
    expect(await data('GET /me', { token })).toMatchObject({ email_confirmed: false })
    await sendSignInCode(email)
    await ask('POST /signin/email', { body: { email, code: await newestCode(email) } })
    expect(await data('GET /me', { token })).toMatchObject({ email_confirmed: true })
  })

  test('a new password ends every earlier session', async () => {
    const email = 'trader@example.com'
    const token = await signIn(email)
    await ask(`GET /password/reset/${email}`)
    const code = await newestCode(email)
    expect(await data('POST /password/reset/check', { body: { email, code } })).toEqual({
      success: true,
    })
    const body = { email, code, password: 'Another1!' }
    const { access_token } = await data('POST /password/reset', { body })
    expect(await ask('GET /me', { token })).toMatchObject({ status: 5001 })
    expect(await ask('GET /me', { token: access_token })).toMatchObject({ status: 200 })
    expect(await ask('POST /password/reset', { body })).toMatchObject({ status: 5043 })
  })

  test('an account without an address gets one, and then a password', async () => {
    const token = await socialToken('kakaotalk', 'known')
    const { access_token } = await data('POST /signin/kakaotalk', { body: { access_token: token } })
    const asKakaoGuest = (address: string, body: object) =>
      ask(address, { body, token: access_token })

    expect(await asKakaoGuest('POST /confirm/email', { email: 'trader@example.com' })).toEqual({
      status: 200,
      data: { success: false, user_exists: true },
    })
    const email = 'kakao@example.com'
    await asKakaoGuest('POST /confirm/email', { email })
    await asKakaoGuest('POST /edit', { email, email_code: await newestCode(email) })
    const change = { old: 'wrong', new: 'Passw0rd!' }
    expect(await asKakaoGuest('POST /edit/password', change)).toMatchObject({ status: 5011 })
    await asKakaoGuest('POST /edit/password', { ...change, old: '' })
    expect(await signIn(email)).toMatch(/^12\./)
  })
})

async function socialToken(network: string, person: string): Promise<string> {
  const answer = await call(`POST /authorize/${network}`, { form: { person } })
  return (await answer.json()).token
}

describe('other services', () => {
  test('a social token signs in once, at its own network', async () => {
    const use = (network: string, access_token: string) =>
      ask(`POST /signin/${network}`, { body: { access_token, code: '' } })
    const known = await socialToken('gmail', 'known')
    expect(await use('facebook', known)).toMatchObject({ status: 5006 })
    expect(await use('gmail', known)).toMatchObject({ data: { user_id: '10', is_first: false } })
    expect(await use('gmail', known)).toMatchObject({ status: 5006 })
    expect(await use('gmail', 'trader@example.com')).toMatchObject({ status: 5006 })
    const newcomer = await use('gmail', await socialToken('gmail', 'new'))
    expect(newcomer).toMatchObject({ data: { is_first: true } })
    const me = await data('GET /me', { token: newcomer.data.access_token })
    expect(me).toMatchObject({ id: newcomer.data.user_id, following: 0 })
  })

  /** Where a choice on an exchange's page leads, as the app reads it. */
  async function choose(page: string, choice: string) {
    const address = `POST /authorize/${page}?state=S1&app=http://localhost:8081`
    const location = new URL(
      (await call(address, { form: { choice } })).headers.get('location') ?? '',
    )
    expect(location.origin + location.pathname).toBe('http://localhost:8081/return.html')
    const [to = '', query] = (location.searchParams.get('link') ?? '').split('?')
    return { to, ...Object.fromEntries(new URLSearchParams(query)) } as Record<string, string>
  }

  test.each([
    ['binance/login', 'known', 'qor://login/binance', { user_id: '14', is_first: false }],
    ['okex/login', 'new', 'qor://login/okx', { is_first: true }],
    ['coinbase/login', 'known', 'qor://x', { user_id: '16' }],
    ['binance/login', 'used', 'qor://login/binance', undefined],
  ])('%s, allowed as %s, returns to %s', async (page, choice, to, result) => {
    const answer = await choose(page, choice)
    expect(answer).toMatchObject({ to, state: 'S1' })
    const network = to === 'qor://x' ? 'coinbase' : to.split('/').at(-1)
    const body = { code: answer.code, redirect_url: to }
    const signedIn = await ask(`POST /signin/${network}`, { body })
    expect(signedIn).toMatchObject(result ? { data: result } : { status: 5006 })
  })

  test('a denial brings no code, and a foreign return another state', async () => {
    expect(await choose('binance/login', 'deny')).toMatchObject({ error: 'access_denied' })
    expect(await choose('binance/login', 'deny')).not.toHaveProperty('code')
    expect((await choose('binance/login', 'state')).state).not.toBe('S1')
  })

  test('a code for a key registers one key and signs nobody in', async () => {
    const token = await signIn('second@example.com')
    const { code = '' } = await choose('okex/register', 'known')
    const signInBody = { code, redirect_url: 'qor://login/okx' }
    expect(await ask('POST /signin/okx', { body: signInBody })).toMatchObject({ status: 5006 })
    const body = { exchange: 'okex', code }
    expect(await data('POST /key/oauth', { body, token })).toEqual({ key_id: expect.any(String) })
    expect(await ask('POST /key/oauth', { body, token })).toMatchObject({ status: 5006 })
  })
})

test.each([
  ['FRIEND24', true, 200],
  ['LATE24', true, 5017],
  ['NOBODY24', false, 5017],
])('the referral code %s', async (code, is_valid, status) => {
  expect(await data(`GET /user/referral/check/${code}`)).toEqual({ is_valid })
  const token = await signIn('second@example.com')
  expect(await ask('POST /edit', { body: { promo_code: code }, token })).toMatchObject({ status })
})
