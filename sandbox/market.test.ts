import { useSandbox } from './testing'

const { ask, data, reset, signIn } = useSandbox({ marketMoves: true })
afterEach(() => jest.restoreAllMocks())

type Asset = { symbol: string; current_price: number; current_value: number; is_margin: boolean }
type Position = { unrealised_pnl: number }

const sumOf = (values: number[]) => values.reduce((sum, value) => sum + value, 0)

const wait = (seconds: number) =>
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + seconds * 1000)

test('once prices have moved, whatever follows from them has moved as far', async () => {
  const token = await signIn('trader@example.com')
  const load = async () => {
    const profile = await data('GET /user/profile/1', { token })
    const [key] = profile.key_summary
    const assets: Asset[] = key.assets
    const pairs: { symbol: string; price: number }[] = await data('GET /price/binance')
    const [day, dayBefore] = await data('GET /user/earn/daily/1?limit=2', { token })
    const graph = await data('GET /pgraph/1?d=30', { token })
    const { bots } = await data('GET /copier/mine', { token })
    return { profile, key, assets, pairs, day, dayBefore, graph, copy: bots[0] }
  }
  wait(0)
  const before = await load()
  wait(600)
  const { profile, key, assets, pairs, day, dayBefore, graph, copy } = await load()
  const gained = profile.total_value - before.profile.total_value
  expect(pairs[0]!.price).not.toBe(before.pairs[0]!.price)

  for (const { symbol, current_price } of assets.filter(({ symbol }) => symbol !== 'USDT'))
    expect(pairs).toContainEqual(
      expect.objectContaining({ symbol: `${symbol}USDT`, price: current_price }),
    )
  const values = assets.flatMap(asset => (asset.is_margin ? [] : [asset.current_value]))
  expect(sumOf(values)).toBeCloseTo(key.total_value, 1)
  expect(graph.at(-1).balance).toBeCloseTo(profile.total_value, 1)
  expect(profile.daily_earn - before.profile.daily_earn).toBeCloseTo(gained, 1)
  expect(day.earning - before.day.earning).toBeCloseTo(gained, 1)
  expect(dayBefore).toEqual(before.dayBefore)
  expect(copy.balance).toBe(key.total_value)
  expect(copy.earning - before.copy.earning).toBeCloseTo(
    key.total_value - before.key.total_value,
    1,
  )
  expect(copy.last_24_h_earning - before.copy.last_24_h_earning).toBeCloseTo(
    copy.earning - before.copy.earning,
    1,
  )
})

test('the rankings follow the prices, also after a reset', async () => {
  await reset()
  const results = async () =>
    (await data('GET /rank?r=1')).map(({ score }: { score: number }) => score)
  wait(0)
  const before = await results()
  wait(600)
  expect(await results()).not.toEqual(before)
})

test('a copy earns with the positions that it opened, whether or not they are closed', async () => {
  const token = await signIn('trader@example.com')
  wait(0)
  const { version } = await data('GET /copier/terms', { token })
  const settings = { mirror: true, stop_loss: 5, take_profit: 0 }
  const order = { key_id: 'k1-3', name: 'SteadyFalcon', type: 'copybot', copy_key_id: 'k18-1' }
  const { id } = await data('POST /bot/create', {
    token,
    body: { ...order, terms_version: version, settings },
  })
  const info = () => data(`GET /copier/info/${id}`, { token })
  // Long enough for the gains of some positions to outgrow the losses of others, whenever this runs.
  wait(1800)
  const { positions, summary } = await info()
  const gained = sumOf(positions.map((position: Position) => position.unrealised_pnl))
  expect(Math.abs(gained)).toBeGreaterThan(0.1)
  expect(summary.earning).toBeCloseTo(gained, 1)
  expect(summary.end_balance - summary.starting_balance).toBeCloseTo(gained, 1)
  await ask('POST /bot/status', { token, body: { id, status: 'pause', close_position: true } })
  expect(await info()).toMatchObject({ positions: [], summary })
})

test('of two alarms at the price of now, the one rings to whose side the market moves', async () => {
  const token = await signIn('second@example.com')
  wait(0)
  const alarm = { exchange: 'binance', symbol: 'BTCUSDT' }
  const price = await ask('POST /pair_price', { token, body: alarm })
  for (const action of ['above', 'below'])
    await ask('POST /pricealarm', { token, body: { ...alarm, action, price } })
  wait(300)
  const moved = await ask('POST /pair_price', { token, body: alarm })
  const alarms: { action: string; is_active: boolean }[] = await data('GET /pricealarm', { token })
  const rung = alarms.flatMap(({ action, is_active }) => (is_active ? [] : [action]))
  expect(rung).toEqual([moved > price ? 'above' : 'below'])
})
