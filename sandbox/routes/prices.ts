import { Hono } from 'hono'
import { bodyOf, type SandboxEnv } from '../answers'
import { coins } from '../world/coins'

export const api = new Hono<SandboxEnv>()
  // The one answer without an envelope: the price itself, in US dollars.
  .post('/pair_price', async c => {
    const { symbol = '' } = await bodyOf<{ exchange: string; symbol: string }>(c)
    // Exchanges write their pairs as BTCUSDT, BTC-USDT or, with the price's currency first, KRW-BTC.
    const names = symbol.toUpperCase().split(/[/_-]/)
    const listed = coins(c.var.world).toSorted((a, b) => b.symbol.length - a.symbol.length)
    const coin =
      names.map(name => listed.find(({ symbol }) => symbol === name)).find(Boolean) ??
      listed.find(({ symbol }) => names[0]!.startsWith(symbol))
    return coin ? c.json(coin.price) : c.body(null, 204)
  })
