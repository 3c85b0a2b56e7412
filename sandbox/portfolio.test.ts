import { useSandbox } from './testing'

const { ask, data, reset, signIn } = useSandbox()
beforeEach(reset)

type Asset = {
  key_id: string
  symbol: string
  wallet: string
  amount: number
  current_price: number
  avg_buy_price: number
  pnl: number
  is_position: boolean
  is_base: boolean
  is_edit: boolean
}
type Order = {
  id: string
  key_id: string
  type: string
  created_at: number
  normalized_symbol: string
  price_in_base: number
  amount: number
}

const assetsOf = async (id: string, token?: string): Promise<Asset[]> =>
  (await data(`GET /user/profile/${id}`, { token })).key_summary.flatMap(
    (key: { assets?: Asset[] }) => key.assets ?? [],
  )

test('an entry price is set as text, and "0" goes back to the market', async () => {
  const token = await signIn('every-asset@example.com')
  const bitcoins = async () =>
    (await assetsOf('2052', token)).filter(
      ({ symbol, is_position }) => symbol === 'BTC' && !is_position,
    )
  const id = (await bitcoins())[0]!.key_id
  const edit = (buy_average: unknown) =>
    ask('POST /key/edit', { body: { id, symbol: 'BTC', buy_average }, token })
  for (const wrong of ['', '1,5', 'abc', '-3', 50_000])
    expect(await edit(wrong)).toMatchObject({ status: 5000 })

  await edit('50000.5')
  for (const { is_edit, avg_buy_price, amount, current_price, pnl } of await bitcoins()) {
    expect({ is_edit, avg_buy_price }).toEqual({ is_edit: true, avg_buy_price: 50_000.5 })
    expect(pnl).toBeCloseTo(amount * (current_price - 50_000.5), 4)
  }
  await edit('0')
  for (const { is_edit, avg_buy_price, current_price, pnl } of await bitcoins())
    expect({ is_edit, avg_buy_price, pnl }).toEqual({
      is_edit: false,
      avg_buy_price: current_price,
      pnl: 0,
    })
})

test('a position is closed once, by its side, and what it has earned stays', async () => {
  const token = await signIn('every-asset@example.com')
  const before = await assetsOf('2052', token)
  const position = (symbol: string) =>
    before.find(asset => asset.symbol === symbol && asset.is_position)!
  const close = (asset: Asset, side: string) => {
    const { key_id, symbol } = asset
    return ask('POST /operation/position/close', { body: { key_id, symbol, side }, token })
  }
  const short = position('ETH')
  expect((await close(short, 'long')).data).toEqual({ success: false })
  const { total_value } = await data('GET /user/profile/2052', { token })
  expect((await close(short, 'short')).data).toEqual({ success: true })
  expect((await close(short, 'short')).data).toEqual({ success: false })
  const after = await data('GET /user/profile/2052', { token })
  expect(after.total_value).toBe(total_value)
  expect(await assetsOf('2052', token)).toHaveLength(before.length - 1)

  expect((await close(position('LINK'), 'long')).data).toEqual({ success: false })
  const readOnly = before.findLast(asset => asset.is_position)!
  expect(await close(readOnly, 'long')).toMatchObject({ status: 5037 })
})

describe('order history', () => {
  /** All orders, page by page, each page from the earliest moment of those before. */
  async function everyOrder(address: string, token: string) {
    const orders: Order[] = []
    for (let before = Math.floor(Date.now() / 1000); ;) {
      const page: Order[] = await data(`GET ${address}?ld=${before}&t=`, { token })
      if (page.length === 0) return orders
      orders.push(...page)
      before = Math.min(...page.map(({ created_at }) => created_at))
    }
  }

  test('no order is lost between two pages, whatever their order and their seconds', async () => {
    const token = await signIn('history@example.com')
    const keys: { id: string; name: string }[] = await data('GET /user/keys/2061', { token })
    const counts = await Promise.all(
      keys.map(async ({ id }) => (await everyOrder(`/key/history/${id}`, token)).length),
    )
    expect(counts).toEqual([2000, 3, 0, 90, 180, 40, 60, 60])
    expect(await everyOrder('/history/2061', token)).toHaveLength(2433)
  })

  test('the summary of a period counts the transfers that the history lists', async () => {
    const token = await signIn('trader@example.com')
    const since = Date.now() / 1000 - 180 * 86_400
    const summaries: Record<string, number>[] = await data('GET /key_summary/1?d=180', { token })
    const counted = await Promise.all(
      summaries.map(async (_, index) => {
        const orders = await everyOrder(`/key/history/k1-${index + 1}`, token)
        const sumOf = (kind: string) =>
          orders
            .filter(({ type, created_at }) => type === kind && created_at > since)
            .reduce((sum, { price_in_base, amount }) => sum + price_in_base * amount, 0)
        return [sumOf('deposit'), sumOf('withdraw')]
      }),
    )
    expect(counted.flat().filter(Boolean)).toHaveLength(2)
    for (const [index, { deposit, withdraw }] of summaries.entries()) {
      expect(counted[index]![0]).toBeCloseTo(deposit!, 2)
      expect(counted[index]![1]).toBeCloseTo(withdraw!, 2)
    }
  })

  test.each([
    ['a copier', '1', 'k1-1'],
    ['a leader with coins', '5', 'k5-1'],
    ['a leader with positions alone', '476', 'k476-1'],
  ])('the trades of %s leave what is held, at the prices paid', async (_name, id, key) => {
    const token = await signIn('trader@example.com')
    const orders = await everyOrder(`/key/history/${key}`, token)
    const held = (await assetsOf(id)).filter(asset => asset.key_id === key && !asset.is_base)
    expect(held).not.toEqual([])
    for (const { symbol, amount, avg_buy_price } of held)
      expect(orders).toContainEqual(
        expect.objectContaining({
          type: amount > 0 ? 'buy' : 'sell',
          normalized_symbol: symbol,
          amount: Math.abs(amount),
          price_in_base: avg_buy_price,
        }),
      )
    const left = new Map(held.map(({ symbol }) => [symbol, 0]))
    for (const { symbol, amount } of held) left.set(symbol, left.get(symbol)! - amount)
    for (const { type, normalized_symbol: symbol, amount } of orders) {
      const change = type === 'buy' ? amount : type === 'sell' ? -amount : 0
      left.set(symbol, (left.get(symbol) ?? 0) + change)
    }
    for (const amount of left.values()) expect(amount).toBeCloseTo(0, 4)
  })

  test.each([
    ['open to all', '5', 200, 200],
    ['open to followers', '22', 5024, 200],
    ['private', '20', 5024, 5024],
  ])('of a trader %s', async (_name, id, forStranger, forFollower) => {
    const token = await signIn('second@example.com')
    const statuses = async () =>
      Promise.all(
        [`/history/${id}?ld=1&t=`, `/key/history/k${id}-1?ld=1&t=`, `/user/keys/${id}`].map(
          async address => (await ask(`GET ${address}`, { token })).status,
        ),
      )
    expect(await statuses()).toEqual([forStranger, forStranger, forStranger])
    await ask('POST /follow', { body: { followee_id: id }, token })
    expect(await statuses()).toEqual([forFollower, forFollower, forFollower])
  })
})

test('a private portfolio tells its coins to nobody else, and each key only to its owner', async () => {
  const stranger = await signIn('second@example.com')
  const manager = await signIn('manager@example.com')
  const owner = await signIn('trader@example.com')
  expect(await assetsOf('20', stranger)).toEqual([])
  expect(await assetsOf('20', manager)).not.toEqual([])
  expect(await ask('GET /key_summary/1?d=30', { token: stranger })).toMatchObject({ status: 5024 })
  expect(await data('GET /key_summary/1?d=30', { token: owner })).toHaveLength(3)
})

test('the whole portfolio has earned what its keys have, at a rate between theirs', async () => {
  const token = await signIn('trader@example.com')
  const { profit_summary } = await data('GET /user/profile/1', { token })
  for (const days of ['1', '7', '30', '1000']) {
    const keys: { profit_rate: number; earn: number }[] = await data(
      `GET /key_summary/1?d=${days}`,
      { token },
    )
    const { profit, earning } = profit_summary[days]
    const rates = keys.map(({ profit_rate }) => profit_rate)
    expect(earning).toBeCloseTo(
      keys.reduce((sum, { earn }) => sum + earn, 0),
      1,
    )
    expect(profit).toBeGreaterThan(Math.min(...rates))
    expect(profit).toBeLessThan(Math.max(...rates))
  }
})

test('a key in error is listed beside one that works, and nothing is while none does', async () => {
  const keysIn = async (id: string) => (await data(`GET /user/profile/${id}`)).key_summary.length
  expect(await keysIn('2051')).toBe(12)
  expect(await keysIn('2054')).toBe(0)
})

test('a new account has no list of keys, one that deleted its last key an empty one', async () => {
  const token = await signIn('second@example.com')
  expect(await data('GET /me', { token })).not.toHaveProperty('keys')
  const body = { exchange: 'upbit', access_key: 'first', secret_key: 'invented' }
  const { key } = await data('POST /key', { body, token })
  await ask(`DELETE /key/${key.id}`, { token })
  expect(await data('GET /me', { token })).toMatchObject({ keys: [] })
})
