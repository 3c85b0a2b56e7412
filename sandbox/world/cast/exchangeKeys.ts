import type { SampleKey } from '../keys'
import type { CastMember } from '../samplePeople'

/** One key for each state, named after it. */
const states: SampleKey[] = [
  { name: 'Order permission', exchange: 'binance', balance: 12_480.5 },
  { name: 'Read only', exchange: 'okex', mayTrade: false, balance: 3210 },
  {
    name: 'Permissions missing',
    exchange: 'bybit',
    missingPermissions: ['Read account', 'Read transfers'],
    balance: 880.25,
  },
  { name: 'No IPs', exchange: 'binance', hasIp: false, hasFixedIp: false, balance: 410 },
  { name: 'PRO IPs only', exchange: 'binance', hasIp: false, balance: 1520 },
  { name: 'PRO IPs unknown', exchange: 'bitget', hasFixedIp: undefined, balance: 95.4 },
  { name: 'Ends in 89 days', exchange: 'upbit', expiresIn: 89, balance: 5400 },
  { name: 'Ends in 91 days', exchange: 'upbit', expiresIn: 91, balance: 2300 },
  { name: 'Has ended', exchange: 'upbit', expiresIn: -3, balance: 760 },
  { name: 'Error', exchange: 'binance', isActive: false, balance: 0 },
  { name: 'Error, no API Update', exchange: 'mexc', isActive: false, balance: 0 },
  { name: 'Always connecting', exchange: 'bithumb', staysConnecting: true, balance: 0 },
  {
    name: 'Connecting, in error',
    exchange: 'bingx',
    staysConnecting: true,
    isActive: false,
    balance: 0,
  },
  { exchange: 'kucoin', balance: 640 },
  { name: 'TwentyFiveLettersInAName!', exchange: 'gateio', balance: 1290 },
  { name: 'Not in the catalogue', exchange: 'oldmarket', balance: 330 },
  { name: 'Not in the portfolio', exchange: 'blofin', isInPortfolio: false, balance: 700 },
  {
    name: 'With positions',
    exchange: 'bitmex',
    balance: 4800,
    holdings: [
      { coin: 'BTC', value: 1500, moved: 8 },
      { coin: 'ETH', value: 300, moved: 2, leverage: 10 },
      { coin: 'SOL', value: 200, moved: 4, leverage: 5, isShort: true },
    ],
  },
  { name: 'Leads, no copier', exchange: 'okex', leads: { copiers: 0 }, balance: 6100 },
  { name: 'Leads, 1 copier', exchange: 'bybit', leads: { copiers: 1 }, balance: 7200 },
  { name: 'Leads, 3 copiers', exchange: 'bitget', leads: { copiers: 3 }, balance: 8300 },
  { name: 'Automatic bot', exchange: 'binance', hasAutobot: true, balance: 2750 },
]

const exchangesInTurn = ['binance', 'okex', 'bybit', 'upbit', 'bitget', 'mexc']

/** People whose keys show each state that a key can be in. */
export const people: CastMember[] = [
  { user: { id: '2001', name: 'ManyStates', email: 'keys@example.com' }, keys: states },
  {
    user: { id: '2002', name: 'SixtyKeys', email: 'sixty@example.com' },
    keys: Array.from({ length: 60 }, (_, index) => ({
      name: `Key ${index + 1}`,
      exchange: exchangesInTurn[index % exchangesInTurn.length]!,
      balance: 100 + index * 37.5,
    })),
  },
]
