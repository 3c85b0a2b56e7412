import { coinSymbols } from '../coins'
import type { Holding, SampleKey } from '../keys'
import { unreadFollows } from '../sampleNotifications'
import type { CastMember } from '../samplePeople'

const coin = (symbol: string, value: number, more: Partial<Holding> = {}): Holding => ({
  coin: symbol,
  value,
  ...more,
})

/** So many coins, each worth less than the one before; they use up the whole balance. */
function coinsOnly(count: number, exchange = 'binance'): SampleKey {
  const symbols = coinSymbols.filter(symbol => symbol !== 'USDT').slice(0, count)
  const holdings = symbols.map((symbol, index) =>
    coin(symbol, Math.max(2, 4000 - index * 95), { bought: 2.3 + index * 4.1 }),
  )
  return { exchange, holdings, balance: holdings.reduce((sum, { value }) => sum + value, 0) }
}

const keyKinds: SampleKey[] = [
  { name: 'A key whose name is forty letters long!!', exchange: 'binance', balance: 21_300.4 },
  { exchange: 'okex', balance: 5120 },
  { name: 'In error', exchange: 'bybit', isActive: false, balance: 0 },
  { name: 'Connecting', exchange: 'bitget', staysConnecting: true, balance: 0 },
  {
    name: 'Permissions missing',
    exchange: 'bingx',
    missingPermissions: ['Read transfers'],
    balance: 930,
  },
  { name: '276 days old', exchange: 'upbit', age: 276, balance: 1850 },
  { name: '274 days old', exchange: 'upbit', age: 274, balance: 1750 },
  { name: '9 minutes old', exchange: 'kucoin', age: 9 / 1440, balance: 410 },
  { name: 'Exactly 5', exchange: 'mexc', holdings: [], balance: 5 },
  { name: 'A cent above 5', exchange: 'mexc', holdings: [], balance: 5.01 },
  { name: 'Below nothing', exchange: 'bitmex', holdings: [], balance: -6 },
  { name: 'No assets', exchange: 'gateio', holdings: [], balance: 0 },
]

const assetKinds: SampleKey[] = [
  {
    name: 'All kinds',
    exchange: 'binance',
    balance: 20_000,
    holdings: [
      // Two wallets with the same amount.
      coin('BTC', 1500, { moved: 12 }),
      coin('BTC', 1500, { moved: 12, wallet: 'Earn' }),
      coin('ETH', 2400, { moved: -6, is_edit: true }),
      coin('PEPE', 800, { moved: 240 }),
      coin('DOGE', 4.2, { moved: -30 }),
      coin('XRP', 600),
      coin('BTC', 400, { moved: 3, leverage: 10 }),
      coin('ETH', 300, { moved: 2, leverage: 5, isShort: true }),
      coin('SOL', 250, { moved: -4, leverage: 20, cross_margin: true }),
      // Nothing is left of it, so it can't be closed.
      coin('LINK', 0, { leverage: 3 }),
      coin('BNB', 100, { moved: 1, leverage: 2, is_base: true }),
      coin('TRX', 180, { moved: 3, leverage: 15, isShort: true, cross_margin: true }),
      // No listed coin has so long a symbol.
      coin('SHIB', 350, { moved: 18, symbol: 'MILLIONPEPECAT', name: 'A million cats' }),
    ],
  },
  {
    name: 'Read only',
    exchange: 'bybit',
    mayTrade: false,
    balance: 3000,
    holdings: [coin('AVAX', 500, { moved: 5 }), coin('BTC', 200, { moved: 2, leverage: 3 })],
  },
]

const historyKinds: SampleKey[] = [
  { name: '2,000 orders', exchange: 'binance', history: { count: 2000 }, balance: 9000 },
  { name: 'Three orders', exchange: 'okex', history: { count: 3 }, balance: 700 },
  { name: 'No orders', exchange: 'bybit', history: { count: 0 }, balance: 650 },
  {
    name: 'Unsorted',
    exchange: 'bitget',
    history: { count: 90, look: 'unsorted' },
    balance: 1200,
  },
  {
    name: 'Many in a second',
    exchange: 'bingx',
    history: { count: 180, look: 'same second' },
    balance: 830,
  },
  {
    name: 'Also of a removed key',
    exchange: 'mexc',
    history: { count: 40, look: 'removed key' },
    balance: 560,
  },
  { name: 'Paid in won', exchange: 'upbit', history: { count: 60 }, balance: 2100 },
  {
    name: 'Paid in BTC',
    exchange: 'kucoin',
    history: { count: 60, look: 'paid in BTC' },
    balance: 940,
  },
]

const sixExchanges = ['binance', 'okex', 'bybit', 'upbit', 'bitget', 'coinbase']

/** People to sign in as, for each look that the own portfolio can have. */
const owners: CastMember[] = [
  { user: { id: '2051', name: 'EveryKey', email: 'every-key@example.com' }, keys: keyKinds },
  { user: { id: '2052', name: 'EveryAsset', email: 'every-asset@example.com' }, keys: assetKinds },
  {
    user: { id: '2053', name: 'LivelyPrices', email: 'lively@example.com' },
    keys: [{ ...coinsOnly(50), hasLivelyPrices: true }],
  },
  {
    user: { id: '2054', name: 'AllInError', email: 'in-error@example.com' },
    keys: [
      { exchange: 'binance', isActive: false, balance: 0 },
      { exchange: 'upbit', isActive: false, balance: 0 },
    ],
  },
  {
    user: { id: '2055', name: 'StillConnecting', email: 'connecting@example.com' },
    keys: [{ exchange: 'binance', staysConnecting: true, isInPortfolio: false, balance: 0 }],
  },
  {
    user: { id: '2056', name: 'SixExchanges', email: 'six@example.com' },
    keys: sixExchanges.map(exchange => coinsOnly(1, exchange)),
  },
  {
    user: { id: '2057', name: 'TenAssets', email: 'ten@example.com' },
    keys: [coinsOnly(6), coinsOnly(4, 'okex')],
  },
  {
    user: { id: '2058', name: 'ElevenAssets', email: 'eleven@example.com' },
    keys: [coinsOnly(6), coinsOnly(5, 'okex')],
  },
  {
    user: { id: '2059', name: 'KeysDeleted', email: 'deleted-keys@example.com' },
    keys: [],
    notifications: unreadFollows(100),
  },
  {
    user: { id: '2060', name: 'NothingTold', email: 'nothing-told@example.com' },
    keys: [coinsOnly(40)],
    analytics: {
      average_trade_count_per_month: 0,
      win_trade: 0,
      lose_trade: 0,
      volatility_note: 'unheard_of',
      sharpe_ratio: { sharpe_ratio: 1.24 },
    },
  },
  {
    user: { id: '2061', name: 'EveryHistory', email: 'history@example.com' },
    keys: historyKinds,
  },
  {
    user: { id: '2062', name: 'EmptyExchange', email: 'empty@example.com' },
    keys: [{ exchange: 'binance', holdings: [], balance: 0 }],
  },
]

const memo =
  'Opero solo con lo que puedo perder y nunca persigo una vela. Entradas escalonadas, salidas sin prisa y un diario de cada error. Si me copias, ten paciencia: mi mejor año empezó con tres meses en rojo.'

/** People to look at. */
const looks: CastMember[] = [
  { user: { id: '2071', name: 'CoinCourier', type: 2 } },
  {
    user: { id: '2072', name: 'ClosedDoors', privacyLevel: 3, email: 'closed@example.com' },
    keys: [coinsOnly(5)],
  },
  {
    user: { id: '2073', name: 'PlainFace', thumbnail: '', flags: [] },
    keys: [{ exchange: 'okex', balance: 1400 }],
  },
  {
    user: { id: '2074', name: 'LongMemo', status: memo, flags: ['es'] },
    keys: [{ exchange: 'bybit', balance: 9100 }],
  },
  {
    user: { id: '2075', name: 'ThousandsFollow', flags: ['jp'] },
    keys: [{ exchange: 'binance', balance: 310_000 }],
  },
]

// They trade, or their graphs would be flat.
export const people = [...owners, ...looks].map(person => ({
  ...person,
  user: { skill: 0.0008, swing: 0.012, ...person.user },
}))
