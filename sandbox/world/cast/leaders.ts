import type { SampleKey } from '../keys'
import type { SampleCopier, SampleLeading } from '../leaders'
import type { CastMember } from '../samplePeople'
import { futuresMemo, koreanLeaderMemo } from '../texts/memos'

/** What a leader can expect of a copier, in every way in which it can stand. */
const copierRows: SampleCopier[] = [
  {
    name: 'DueInDays',
    balance: 2140.5,
    pnl: 180.2,
    started: 5,
    paid: 64.1,
    expected: 27.03,
    dueIn: 47.9,
  },
  {
    name: 'DueInHours',
    balance: 980,
    pnl: 41.6,
    started: 6.2,
    paid: 12,
    expected: 6.24,
    dueIn: 5.5,
  },
  {
    name: 'DueInMinutes',
    balance: 5300,
    pnl: 512.8,
    started: 6.9,
    paid: 0,
    expected: 76.92,
    dueIn: 0.4,
  },
  {
    name: 'DueTwoHoursAgo',
    balance: 730.4,
    pnl: 20,
    started: 28,
    paid: 8.5,
    expected: 3,
    dueIn: -2,
  },
  // Nothing has come of this one yet, and nobody knows when it will.
  { name: 'NoDateNothingPaid', balance: 1200, pnl: 96, started: 0.5, expected: 14.4 },
  {
    name: 'PendingWithZero',
    balance: 3100,
    pnl: 0,
    started: 14,
    paid: 31.2,
    expected: 0,
    isPending: true,
    dueIn: 20,
  },
  {
    name: 'LossToMakeGood',
    balance: 410,
    pnl: -88.4,
    started: 21,
    paid: 5,
    expected: -13.26,
    dueIn: 60,
    owed: 120.5,
  },
]

const memo600 =
  'I trade what I understand, and I say so when I do not. '.repeat(11).slice(0, 599) + '!'

const leader = (
  id: string,
  name: string,
  key: Omit<SampleKey, 'leads'> & { leads: SampleLeading },
  age = 420,
): CastMember => ({ user: { id, name, swing: 0.012 }, age, keys: [key] })

/** Leaders to look at; WatchfulFan has marked them all. */
const leaders: CastMember[] = [
  leader('2121', 'StoppedLeader', {
    exchange: 'binance',
    balance: 9000,
    leads: { since: 90, stopped: 3 },
  }),
  leader('2122', 'EmptyPockets', {
    exchange: 'okex',
    balance: 0,
    known: { allTime: 22.4, lastDay: 0 },
    leads: { memo: '' },
  }),
  leader('2123', 'FullAndFamous', {
    exchange: 'binance',
    balance: 88_400,
    known: { allTime: 26_840.593, lastDay: 2.4 },
    holdings: [
      { coin: 'ETH', value: 12_000, bought: 26.4 },
      { coin: 'BTC', value: 3000, bought: 1.3, leverage: 10 },
      { coin: 'SOL', value: 900, bought: 5.8, leverage: 5, isShort: true },
      { coin: 'XRP', value: 100, leverage: 3, amount: 0 },
    ],
    leads: {
      memo: futuresMemo,
      copiers: 10,
      maxCopiers: 10,
    },
  }),
  leader('2124', 'KoreanMemo', {
    exchange: 'bithumb',
    balance: 6200,
    known: { allTime: -34.2, lastDay: -1.1 },
    leads: { memo: koreanLeaderMemo.ko },
  }),
  leader('2125', 'SixHundredLetters_OfMemo_', {
    exchange: 'bitmex',
    balance: 15_000,
    known: { allTime: 61.4, lastDay: 0.3 },
    holdings: [{ coin: 'BTC', value: 15_000, bought: 3.5 }],
    leads: { memo: memo600 },
  }),
  {
    user: { id: '2126', name: 'NeverTraded' },
    keys: [
      {
        exchange: 'bybit',
        balance: 3000,
        holdings: [],
        history: { count: 0 },
        leads: { exchange: '', memo: '', wins: 0, losses: 0, copiers: 0 },
      },
    ],
  },
  leader('2127', 'ForgottenMarket', {
    exchange: 'oldmarket',
    balance: 4100,
    known: { allTime: 18.9, lastDay: 0 },
    leads: {},
  }),
  leader(
    '2128',
    'FirstDay',
    {
      exchange: 'binance',
      balance: 2500,
      known: { allTime: 3.1, lastDay: 3.1 },
      leads: { since: 0.2, wins: 2, losses: 1, copiers: 1 },
    },
    0.9,
  ),
]

/** One key for each answer to whether it may lead. */
const keysThatWait: SampleKey[] = [
  { name: 'May lead', exchange: 'binance', balance: 5000 },
  { name: 'May lead, holds 1,000', exchange: 'okex', balance: 1000 },
  { name: 'No answer, holds 150', exchange: 'binance', balance: 150, verdict: { states: [] } },
  { name: 'May lead, too little', exchange: 'bybit', balance: 320, verdict: { states: [1, 6] } },
  { name: 'Too little, may lead', exchange: 'bybit', balance: 310, verdict: { states: [6, 1] } },
  { name: 'Copies somebody', exchange: 'bitget', balance: 2200, verdict: { states: [3] } },
  { name: 'Exchange without leaders', exchange: 'upbit', balance: 7100 },
  { exchange: 'binance', age: 2, balance: 1800 },
  { name: 'Locked for nine days', exchange: 'mexc', balance: 2700, verdict: { lockedFor: 9 } },
  { name: 'Unified account', exchange: 'bybit', balance: 3900, verdict: { states: [8] } },
  {
    name: 'TwentyFiveLettersInAName!',
    exchange: 'bingx',
    age: 1,
    balance: 900,
    verdict: { states: [5, 7], lockedFor: 3 },
  },
]

/** Each may lead when it is asked, and is refused when it wants to. */
const refusedKeys = [6009, 6010, 6013, 6015, 5012, 5099].map((status): SampleKey => ({
  name: status === 5099 ? 'Refused without a text' : `Refused with ${status}`,
  exchange: 'binance',
  balance: 2000,
  verdict: { answer: { status, text: status === 5099 ? '' : undefined } },
}))

/** People who lead or want to, and those who follow leaders. */
export const people: CastMember[] = [
  {
    user: { id: '2101', name: 'SkyNavigator', email: 'twin@example.com', swing: 0.012 },
    keys: [
      {
        name: 'North',
        exchange: 'binance',
        balance: 24_300,
        known: { allTime: 148.3, lastDay: 0.9 },
        leads: { name: 'NorthStar', since: 120, maxCopiers: 10, minBalance: 300, copierRows },
      },
      {
        name: 'South',
        exchange: 'okex',
        balance: 1250,
        known: { allTime: -12.6, lastDay: -0.4 },
        leads: {
          name: 'SouthStar',
          since: 12,
          maxCopiers: 10,
          minBalance: 200,
          copiers: 0,
          memo: '',
        },
      },
      { name: 'Neither', exchange: 'bybit', balance: 800 },
    ],
  },
  {
    user: { id: '2102', name: 'ManyCandidates', email: 'candidate@example.com' },
    keys: keysThatWait,
  },
  {
    user: { id: '2103', name: 'RefusedLeader', email: 'refused@example.com' },
    keys: refusedKeys,
  },
  {
    user: { id: '2104', name: 'StuckLeader', email: 'stuck@example.com' },
    keys: [{ exchange: 'binance', balance: 6000, leads: { copiers: 2, cannotStop: true } }],
  },
  {
    user: { id: '2107', name: 'FiftyFavourites', email: 'fifty@example.com' },
    bookmarks: 50,
  },
  {
    user: { id: '2108', name: 'WatchfulFan', email: 'fan@example.com' },
    bookmarks: leaders.map(({ user }) => `k${user.id}-1`),
  },
  {
    user: { id: '2109', name: 'FourFleets', email: 'fleets@example.com' },
    keys: [
      {
        name: 'First',
        exchange: 'binance',
        balance: 9000,
        age: 420,
        known: { allTime: 12.5, lastDay: 0.1 },
        leads: {},
      },
      {
        name: 'Second',
        exchange: 'okex',
        balance: 7000,
        age: 420,
        known: { allTime: 40, lastDay: 0.4 },
        leads: {},
      },
      { name: 'Not read yet', exchange: 'bybit', balance: 5000, staysConnecting: true, leads: {} },
      {
        name: 'Fourth',
        exchange: 'bitget',
        balance: 3000,
        age: 420,
        known: { allTime: -5, lastDay: 0 },
        leads: {},
      },
    ],
  },
  ...leaders,
]
