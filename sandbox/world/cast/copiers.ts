import type { SampleBot } from '../copyBots'
import type { SampleKey } from '../keys'
import type { CastMember } from '../samplePeople'
import { futuresMemo } from '../texts/memos'

/** Whom the bots below copy: each one's first key leads. */
const orca = 'k2351-1'
const bitmexLeader = 'k2355-1'
const bithumbLeader = 'k2356-1'
const oldMarketLeader = 'k2357-1'
const homeless = 'k2358-1'

type Copy = { key: SampleKey; bot: SampleBot }

const account = (id: string, name: string, email: string, copies: Copy[]): CastMember => ({
  user: { id, name, email, swing: 0.01 },
  // Whoever copies has only money unless told, so that all orders are the copy's.
  keys: copies.map(({ key }) => ({ holdings: [], ...key })),
  bots: copies.map(({ bot }) => bot),
})

/** Bots that owe nothing: they run, or can be resumed. */
const bots: Copy[] = [
  {
    key: {
      name: 'Invoice in 2 days',
      exchange: 'binance',
      balance: 8_400.5,
      holdings: [
        { coin: 'BTC', value: 900, moved: 3, leverage: 5 },
        { coin: 'ETH', value: 400, moved: 2, leverage: 10, isShort: true },
        { coin: 'SOL', value: 120, leverage: 3, amount: 0 },
      ],
    },
    bot: { started: 400, leader: orca, dueIn: 53.1, earning: 1_840.22, orders: 3000 },
  },
  {
    key: { name: 'Invoice in 5 hours', exchange: 'bitmex', balance: 2_310 },
    bot: { started: 2.1, leader: bitmexLeader, dueIn: 5.12, earning: 61.4, orders: 3 },
  },
  {
    key: { name: 'Started today', exchange: 'bithumb', balance: 1_500 },
    bot: { started: 0.3, leader: bithumbLeader, orders: 0 },
  },
  {
    key: { name: 'An hour late', exchange: 'oldmarket', balance: 990.1 },
    bot: { started: 8.1, leader: oldMarketLeader, dueIn: -1, earning: 44, orders: 35 },
  },
  {
    key: { name: 'Makes good a loss of 120.5', exchange: 'binance', balance: 4_020 },
    bot: { started: 1.1, leader: orca, earning: -18.3, owedEarning: 120.5, orders: 30 },
  },
  {
    key: { name: 'No date for an invoice', exchange: 'okex', balance: 3_300 },
    bot: { started: 12, earning: 96, nextInvoiceAt: undefined },
  },
  {
    key: { name: 'Took its profit, all paid', exchange: 'binance', balance: 6_100 },
    bot: {
      started: 30,
      paused: 3,
      pauseReason: 'take-profit',
      leader: orca,
      earning: 512.6,
      nextInvoiceAmount: 45.9,
      settings: { mirror: true, stop_loss: 0, take_profit: 10 },
      invoices: [
        { profit: 153, made: 2.9, paid: 2 },
        { profit: 88.2, made: 9, paid: 8.5 },
      ],
    },
  },
  {
    key: { name: 'Stopped by hand, lost 80', exchange: 'binance', balance: 2_920 },
    bot: {
      started: 20,
      paused: 2,
      pauseReason: 'user-self',
      leader: orca,
      earning: -80,
      nextOwedEarning: 80,
    },
  },
  {
    key: { name: 'Its leader has left', exchange: 'bybit', balance: 1_800 },
    bot: {
      started: 60,
      paused: 11,
      pauseReason: 'leader-left',
      earning: 12,
      cantResumeReason: ['leader-left'],
    },
  },
  {
    // The name of a key may be as long as this.
    key: {
      name: 'TwentyFiveLettersInAName!',
      exchange: 'binance',
      balance: 700,
      holdings: [
        { coin: 'BTC', value: 90, moved: -1, leverage: 3 },
        { coin: 'ETH', value: 60, moved: 1, leverage: 2, isShort: true },
      ],
    },
    bot: { started: 15, paused: 6, pauseReason: 'stop-loss', leader: homeless, earning: -77.7 },
  },
  {
    key: { exchange: 'bitget', balance: 5_250 },
    bot: { started: 25, pauseReason: 'user-balance', isBilling: undefined, earning: 31.5 },
  },
]

/** Bots whose last period is still to be paid. */
const owingBots: Copy[] = [
  {
    key: { name: 'Period over, partly paid', exchange: 'binance', balance: 7_700 },
    bot: {
      started: 21,
      paused: 1.2,
      pauseReason: 'period-ended',
      leader: orca,
      earning: 640,
      nextInvoiceAmount: 84,
      invoices: [
        { profit: 280, made: 1.1, paidPart: 30 },
        { profit: 360, made: 8, paid: 7 },
      ],
    },
  },
  {
    key: { name: 'Invoice being prepared', exchange: 'binance', balance: 1_640 },
    bot: {
      started: 7.2,
      paused: 0.1,
      pauseReason: 'period-ended',
      leader: orca,
      earning: 26.7,
      nextInvoiceAmount: 8,
      isBilling: true,
    },
  },
  {
    key: { name: 'Key in error', exchange: 'bybit', isActive: false, balance: 1_200 },
    bot: {
      started: 14,
      paused: 4,
      pauseReason: 'user-key',
      earning: 50,
      invoices: [{ profit: 50, made: 3.9 }],
    },
  },
]

/** One key for each thing that keeps a key from copying Orca, and three that may. */
const keysForOrca: SampleKey[] = [
  { name: 'Leads itself', exchange: 'binance', balance: 4_000, leads: {} },
  { name: 'Other exchange', exchange: 'okex', balance: 9_000 },
  { name: 'Too little', exchange: 'binance', balance: 150, inFutures: 100 },
  { name: 'Copies already', exchange: 'binance', balance: 3_000 },
  { name: 'Automatic bot', exchange: 'binance', balance: 2_800, hasAutobot: true },
  { name: 'No permission', exchange: 'binance', balance: 2_600, mayTrade: false },
  { name: 'Money in the spot wallet', exchange: 'binance', balance: 2_400, inFutures: 450 },
  { name: 'No PRO IPs', exchange: 'binance', balance: 2_200, hasFixedIp: false },
  { name: 'Good', exchange: 'binance', balance: 5_000 },
  { name: 'Good, without IPs', exchange: 'binance', balance: 1_900, hasIp: false },
  { exchange: 'binance', balance: 1_000 },
  { name: 'Good, lost 64.2 before', exchange: 'binance', balance: 1_700 },
]

const leader = (id: string, name: string, key: SampleKey): CastMember => ({
  user: { id, name, swing: 0.012, skill: 0.002 },
  age: 500,
  keys: [key],
})

const seats = (copiers: number, maxCopiers: number) => ({
  copiers,
  maxCopiers,
  minBalance: 500,
  since: 450,
})

/** Copiers with a bot for each state, a key for each refusal, and the leaders whom they copy. */
export const people: CastMember[] = [
  account('2301', 'ManyBots', 'bots@example.com', bots),
  account('2302', 'OwingBots', 'owing@example.com', owingBots),
  // One that could go on, but for the invoice of another.
  account('2820', 'OwesForAnother', 'owes-for-another@example.com', [bots[7]!, owingBots[0]!]),
  {
    user: { id: '2303', name: 'PickyKeys', email: 'picky@example.com' },
    keys: keysForOrca,
    bots: [
      { key: 4, started: 9, earning: 12 },
      { key: 12, started: 40, ended: 12, leader: orca, earning: -64.2 },
    ],
  },
  {
    user: { id: '2304', name: 'FirstCopy', email: 'newcomer@example.com', swing: 0.01 },
    keys: [{ name: 'Ready', exchange: 'binance', balance: 5_000 }],
  },
  {
    ...leader('2351', 'OrcaLeader', {
      exchange: 'binance',
      balance: 84_000,
      leads: {
        ...seats(12, 50),
        memo: futuresMemo,
        aum: 214_318.42,
      },
      known: { allTime: 189.6, copiedBy: 'k1-1' },
    }),
    // PolarTrader copies him, and would look for him there.
    isRanked: true,
  },
  leader('2352', 'FullHouse', { exchange: 'binance', balance: 31_000, leads: seats(5, 5) }),
  leader('2353', 'NoSeats', { exchange: 'binance', balance: 22_000, leads: seats(0, 0) }),
  leader('2354', 'GiantWhale', { exchange: 'binance', balance: 6e6, leads: seats(1, 10) }),
  leader('2355', 'LeaderWithTheLongestName_', {
    exchange: 'bitmex',
    balance: 12_000,
    leads: seats(2, 10),
  }),
  leader('2356', 'WonLeader', { exchange: 'bithumb', balance: 9_000, leads: seats(1, 10) }),
  leader('2357', 'OldMarketLeader', {
    exchange: 'oldmarket',
    balance: 8_000,
    leads: seats(1, 10),
  }),
  // Nobody knows what lies on a key that can't be read.
  leader('2359', 'UnreadLeader', {
    exchange: 'binance',
    balance: 0,
    isActive: false,
    leads: seats(1, 10),
  }),
  leader('2358', 'HomelessLeader', {
    exchange: 'binance',
    balance: 7_000,
    leads: { ...seats(1, 10), exchange: '' },
  }),
]
