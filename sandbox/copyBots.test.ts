import { useSandbox } from './testing'

const { call, ask, data, origin, reset, signIn } = useSandbox()
beforeEach(reset)
afterEach(() => jest.restoreAllMocks())

const orca = 'k2351-1'
const settings = { mirror: true, stop_loss: 5, take_profit: 0 }

async function orderFor(token: string, changes: object = {}) {
  const { version } = await data('GET /copier/terms', { token })
  return {
    key_id: 'k2303-9',
    name: 'OrcaLeader',
    type: 'copybot',
    copy_key_id: orca,
    terms_version: version,
    settings,
    ...changes,
  }
}

const mine = async (token: string) => (await data('GET /copier/mine', { token })).bots

test('a copy starts, changes, stops, goes on under its id, and ends among the previous ones', async () => {
  const token = await signIn('picky@example.com')
  const body = await orderFor(token)
  const { id } = await data('POST /bot/create', { token, body })
  const info = () => data(`GET /copier/info/${id}`, { token })
  expect(await mine(token)).toContainEqual(expect.objectContaining({ id, status: 'running' }))
  // Its key names it too, but not where something is changed.
  expect(await data('GET /copier/info/k2303-9', { token })).toMatchObject({ id, settings })
  expect(
    await ask('POST /copier/update', { token, body: { id: 'k2303-9', stop_loss: 7 } }),
  ).toMatchObject({ status: 6011 })
  await ask('POST /copier/update', { token, body: { id, take_profit: 250 } })
  expect((await info()).settings).toEqual({ ...settings, take_profit: 250 })

  const change = (status: string) =>
    ask('POST /bot/status', { token, body: { id, status, close_position: true } })
  expect(await change('delete')).toMatchObject({ status: 5000 })
  expect(await change('pause')).toMatchObject({ data: { success: true } })
  expect(await info()).toMatchObject({
    status: 'paused',
    reason: 'user-self',
    pause_at: expect.any(String),
    pay_finalized: true,
    positions: [],
  })
  expect(await data('POST /bot/create', { token, body })).toEqual({ id })
  expect(await info()).toMatchObject({ status: 'running', settings })

  await change('pause')
  await change('delete')
  expect(await ask(`GET /copier/info/${id}`, { token })).toMatchObject({ status: 5034 })
  expect(await data('GET /copier/previous', { token })).toContainEqual(
    expect.objectContaining({ id, leader_name: 'OrcaLeader' }),
  )
  const told: { type: string }[] = await data('GET /notification', { token })
  expect(told.map(({ type }) => type)).toEqual([
    'bot.unlink',
    'bot.stop',
    'bot.create',
    'bot.stop',
    'bot.create',
  ])
})

test.each([true, false])(
  'a copy with Mirror Mode %s begins with the positions of its leader, or with none',
  async mirror => {
    const token = await signIn('picky@example.com')
    const body = await orderFor(token, { settings: { ...settings, mirror } })
    const { id } = await data('POST /bot/create', { token, body })
    const { positions, leader, ...bot } = await data(`GET /copier/info/${id}`, { token })
    const [theirs] = leader.current_position
    const price = theirs.current_price
    const taken = { symbol: 'BTC', avg_buy_price: price, current_price: price, unrealised_pnl: 0 }
    expect(positions).toEqual(mirror ? [expect.objectContaining(taken)] : [])
    if (mirror) expect(positions[0].amount / theirs.amount).toBeCloseTo(5000 / 84_000, 3)
    expect(bot).toMatchObject({ balance: 5000, summary: { earning: 0 } })

    // The account itself tells the same.
    const { key_summary } = await data('GET /user/profile/2303', { token })
    const key = key_summary.find(({ key_id }: { key_id: string }) => key_id === 'k2303-9')
    expect(key.total_value).toBe(5000)
    const held = key.assets.filter((asset: { is_position: boolean }) => asset.is_position)
    expect(held).toMatchObject(positions)
    const orders = await data(`GET /copier/history/${id}?o=0&l=30`, { token })
    expect(orders).toMatchObject(
      positions.map(({ symbol, amount }: { symbol: string; amount: number }) => ({
        type: 'buy',
        normalized_symbol: symbol,
        amount,
      })),
    )
  },
)

test.each([
  ['a key that leads', { key_id: 'k2303-1' }, 6014],
  ['another exchange', { key_id: 'k2303-2' }, 5000],
  ['too little', { key_id: 'k2303-3' }, 6010],
  ['a key that copies', { key_id: 'k2303-4' }, 6007],
  ['no permission', { key_id: 'k2303-6' }, 5037],
  ['the key of somebody else', { key_id: 'k1-1' }, 5000],
  ['a full leader', { copy_key_id: 'k2352-1' }, 6012],
  ['a far bigger leader', { copy_key_id: 'k2354-1', key_id: 'k2303-10' }, 6001],
  ['a leader whose key holds nothing', { copy_key_id: 'k2359-1' }, 6001],
  ['somebody who leads nobody', { copy_key_id: 'k1-1' }, 5026],
  ['unread terms', { terms_version: '' }, 5000],
  ['a stop loss below its range', { settings: { ...settings, stop_loss: 2 } }, 5000],
  ['a take profit as text', { settings: { ...settings, take_profit: '10' } }, 5000],
])('a copy with %s is refused', async (_, changes, status) => {
  const token = await signIn('picky@example.com')
  const body = await orderFor(token, changes)
  const before = await mine(token)
  expect(await ask('POST /bot/create', { token, body })).toMatchObject({ status })
  expect(await mine(token)).toEqual(before)
})

test('what a stopped bot has earned is billed, and only once that is paid it goes on', async () => {
  const token = await signIn('bots@example.com')
  const info = () => data('GET /copier/info/b2301-1', { token })
  const stop = { id: 'b2301-1', status: 'pause', close_position: false }
  await ask('POST /bot/status', { token, body: stop })
  expect(await info()).toMatchObject({ pay_finalized: false, next_payment_amount: 184.02 })
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11_000)
  const { pending_invoice, positions } = await info()
  expect(pending_invoice).toMatchObject({ status: 'pending', amount: 184.02, paid: 0 })
  expect(positions).toHaveLength(3)
  expect((await data('GET /me', { token })).pending_invoices).toBe(1)

  const resume = await orderFor(token, { key_id: 'k2301-1' })
  expect(await ask('POST /bot/create', { token, body: resume })).toMatchObject({
    error: expect.stringContaining('unpaid invoice'),
  })
  const { refresh_token } = await data('POST /refresh/token', { token })
  const entry = await call(`GET /web/en/middleware/account/invoice/${refresh_token}?id=2301`)
  const { location = '', 'set-cookie': cookie = '' } = Object.fromEntries(entry.headers)
  expect(location).not.toContain(refresh_token)
  const open = (method: string, page = location) =>
    fetch(origin() + page, { method, headers: { cookie }, redirect: 'manual' })
  expect((await open('POST', location.replace('2301', '1'))).status).toBe(401)
  expect(await (await open('GET')).text()).toContain('$184.02')
  await open('POST')

  expect(await info()).toMatchObject({ pay_finalized: true })
  expect(await data(`GET /payment/invoice/${pending_invoice.id}`, { token })).toMatchObject({
    status: 'paid',
    paid: 184.02,
  })
  expect(await data('POST /bot/create', { token, body: resume })).toEqual({ id: 'b2301-1' })
})

test('a page of earnings goes on after the day that is named, and only for those who may see it', async () => {
  const token = await signIn('unpaid@example.com')
  const page = (before: number) =>
    data(`GET /user/earn/daily/2403?before=${before}&limit=20`, { token })
  const first = await page(0)
  const second = await page(first.at(-1).day)
  expect([first.length, second.length]).toEqual([20, 10])
  expect(second[0].day).toBeLessThan(first.at(-1).day)
  expect(await page(second.at(-1).day)).toEqual([])

  const bot = 'GET /copier/earn/daily?bot_id=bill-b1-1&before=0&limit=30'
  expect(await ask(bot, { token })).toMatchObject({ status: 6011 })
  const owner = await signIn('trader@example.com')
  const own: { earning: number }[] = await data(bot, { token: owner })
  const [{ earning: total }] = await mine(owner)
  expect(own.reduce((sum, { earning }) => sum + earning, 0)).toBeCloseTo(total, 1)
})

test('a leader who stops keeps what copiers have paid', async () => {
  const token = await signIn('both@example.com')
  const payments = () => data('GET /leader/payment/history/2412?limit=30', { token })
  const { accumulated_earning } = await data('GET /copyleader/me', { token })
  expect(await ask('POST /copyleader/stop', { token, body: { id: 'k2412-1' } })).toMatchObject({
    data: { success: true },
  })
  expect(await payments()).toHaveLength(30)
  expect(await data('GET /copyleader/me', { token })).toMatchObject({ accumulated_earning })
})
