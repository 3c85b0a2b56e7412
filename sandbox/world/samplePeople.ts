import { readdirSync } from 'node:fs'
import path from 'node:path'
import type { SampleAlarm } from './alarms'
import type { CopierStats } from './copierStats'
import type { SampleBot } from './copyBots'
import type { SampleKey } from './keys'
import type { SampleNotification } from './notifications'
import type { SampleReport } from './reports'
import { otherNotifications } from './sampleNotifications'
import { futuresMemo, harbourMemo, polarMemo, swingMemo } from './texts/memos'
import type { User } from './users'

export type SamplePerson = {
  user: Partial<User> & Pick<User, 'id' | 'name'>
  /** Days since they signed up. */
  age?: number
  keys?: SampleKey[]
  /** The newest first. */
  notifications?: SampleNotification[]
  /** One for each day back from today, or for how many days they follow from the keys. */
  reports?: SampleReport[] | number
  /** Statistics that are set instead of reckoned. */
  analytics?: Record<string, unknown>
  /** What the person earned as a leader before, in US dollars, and for how many hours a ban still lasts. */
  ledBefore?: { income: number; banned?: number }
  bots?: SampleBot[]
  /** How the portfolio stood after each day, in percent, the oldest first, in place of what follows from skill. */
  scores?: number[]
  /** What each coin is told to be of the portfolio, in percent, whatever lies on the keys. */
  shares?: number[]
  /** What the newest days brought, in place of what follows from the person's skill. */
  earnings?: number[]
  /** How many payments copiers have made to the person. */
  payments?: number
  /** The service's figures for copiers, where the person sees others than everybody else. */
  copierStats?: CopierStats
  /** The leaders that the person marked, or how many of the first. */
  bookmarks?: string[] | number
  /** The price alarms, the newest first. */
  alarms?: SampleAlarm[]
  /** The service writes null to this person where it has no list. */
  getsNullLists?: boolean
}

export const samplePassword = 'Passw0rd!'

/** What many call the key that they use most. */
export const mainKey = { en: 'Main', ko: '메인' }

// Whom other sample data speaks of.
export const polarTrader = '1'
export const quillornManager = '4'
export const harbourLeader = '5'
export const jonasKeller = '22'

/** The accounts to sign in with. */
const accounts: SamplePerson[] = [
  {
    user: {
      id: '1',
      name: 'PolarTrader',
      koreanName: '북극곰트레이더',
      email: 'trader@example.com',
      phone: '+821012345678',
      status: polarMemo,
      swing: 0.021,
    },
    notifications: otherNotifications,
    reports: 7,
    keys: [
      {
        exchange: 'binance',
        name: mainKey,
        balance: 48_210.55,
        known: { allTime: 1535.204, lastDay: 0.80722, daysBefore: [1.1294, -2.4] },
        holdings: [
          { coin: 'BTC', value: 17_940, bought: 21.3 },
          { coin: 'ETH', value: 9_620, bought: 23.6 },
          { coin: 'SOL', value: 4_310, bought: 34.6 },
          { coin: 'BTC', value: 1_400, bought: 0.7, leverage: 3 },
        ],
      },
      {
        exchange: 'upbit',
        name: { en: 'Long term', ko: '장기 투자' },
        age: 393,
        perDay: 0.03,
        mayTrade: false,
        hasFixedIp: false,
        expiresIn: 200,
        balance: 12_874.2,
        known: { allTime: 822, lastDay: 0.31, daysBefore: [0.94, -1.2] },
        holdings: [
          { coin: 'BTC', value: 5_640, bought: 203.2 },
          { coin: 'ETH', value: 3_215, bought: 140.5 },
          { coin: 'XRP', value: 1_180, bought: 8.9 },
        ],
      },
      {
        exchange: 'bybit',
        age: 344,
        balance: 3_120.08,
        known: { allTime: 210.6, lastDay: -0.43, daysBefore: [0.52, -0.7] },
        // Only money: a copy on it earns nothing with coins of its own.
        holdings: [],
      },
    ],
    bots: [
      { started: 19, leader: 'k2351-1' },
      { key: 1, leader: 'k2352-1', started: 69, ended: 60 },
      { key: 1, leader: 'k2101-1', started: 112, ended: 105 },
    ],
    bookmarks: 3,
    alarms: [
      { exchange: 'binance', symbol: 'BTCUSDT', action: 'above', price: 95_000 },
      { exchange: 'upbit', symbol: 'KRW-ETH', action: 'below', price: 2_750.5 },
      { exchange: 'binance', symbol: 'DOGEUSDT', action: 'above', price: 0.18, isOff: true },
      { exchange: 'okex', symbol: 'BTC-USDT', action: 'above', price: 88_000, rang: 2.21 },
      { exchange: 'binance', symbol: 'PEPEUSDT', action: 'below', price: 0.0000045, rang: 30.64 },
    ],
  },
  { user: { id: '2', name: 'SecondAccount', email: 'second@example.com', thumbnail: '' } },
  // The referral code of a deleted account is still known, but nobody can join through it.
  {
    user: {
      id: '3',
      name: 'GoneForever',
      email: 'gone@example.com',
      isDeleted: true,
      referralCode: 'LATE24',
    },
  },
  {
    user: {
      id: '4',
      name: 'QuillornManager',
      koreanName: '퀼론매니저',
      email: 'manager@example.com',
      permissions: ['god_mode'],
      type: 1,
    },
  },
  {
    user: {
      id: '5',
      name: 'HarbourLeader',
      email: 'leader@example.com',
      status: harbourMemo,
      referralCode: 'FRIEND24',
      swing: 0.022,
    },
    payments: 34,
    keys: [
      {
        exchange: 'okex',
        name: { en: 'Futures', ko: '선물' },
        balance: 152_940.3,
        known: { allTime: 2310.6 },
        leads: {
          since: 300,
          memo: futuresMemo,
          copiers: 34,
          maxCopiers: 50,
          aum: 248_153.72,
          totalPaid: 2_640.25,
          pendingPay: 204.6,
          wins: 138,
          losses: 74,
        },
        holdings: [
          { coin: 'BTC', value: 38_200, bought: 15.4 },
          { coin: 'ETH', value: 12_900, bought: 20.1, leverage: 3 },
        ],
      },
    ],
  },
  { user: { id: '6', name: 'CodeOnly', email: 'code@example.com', password: undefined } },
  { user: { id: '7', name: 'OpenAddress', email: 'open@example.com', emailConfirmed: false } },
  { user: { id: '8', name: 'LateCodes', email: 'late@example.com' } },
  {
    user: { id: '9', name: 'Mina_Lund', email: 'small@example.com', swing: 0.01, skill: 0.001 },
    age: 60,
    keys: [{ exchange: 'binance', balance: 640.25 }],
  },
]

const guest = (id: string, name: string, network: string, email = ''): SamplePerson => ({
  user: { id, name, network, email, password: undefined },
})

/** Whom the other services know: they sign in there, each at their own. */
const guests = [
  guest('10', 'GoogleGuest', 'gmail', 'google@example.com'),
  guest('11', 'AppleGuest', 'apple', 'apple@example.com'),
  guest('12', 'KakaoGuest', 'kakaotalk'),
  guest('13', 'FacebookGuest', 'facebook', 'facebook@example.com'),
  guest('14', 'BinanceGuest', 'binance'),
  guest('15', 'OkxGuest', 'okx'),
  guest('16', 'CoinbaseGuest', 'coinbase'),
]

/**
 * Traders who look different from the rest in a ranking; most of them stand at its top. A new one goes here, with a free
 * id above 3700, and changes nobody else.
 */
const traders: SamplePerson[] = [
  {
    user: {
      id: '17',
      name: 'Captain_Marlo',
      koreanName: '새벽선장',
      flags: ['kr', 'us', 'jp'],
      badges: ['okex'],
      privacyLevel: 2,
      swing: 0.03,
    },
    age: 900,
    keys: [{ exchange: 'okex', balance: 184_300.9, known: { allTime: 26_840.593, lastDay: 3.4 } }],
  },
  {
    user: {
      id: '18',
      name: 'SteadyFalcon',
      flags: [],
      swing: 0.028,
    },
    keys: [
      {
        exchange: 'bybit',
        balance: 97_115.4,
        known: { allTime: 4820.44 },
        leads: {
          since: 240,
          aum: 91_736.18,
          memo: swingMemo,
        },
        holdings: [
          { coin: 'BTC', value: 18_240, bought: 7.1 },
          { coin: 'BTC', value: 9_800, bought: 1.2, leverage: 5 },
          { coin: 'ETH', value: 6_300, bought: 19.4, leverage: 3 },
          { coin: 'SOL', value: 4_150, bought: 7.4, leverage: 3, isShort: true },
        ],
      },
    ],
  },
  {
    user: {
      id: '19',
      name: 'RisingTide',
      flags: ['vn'],
      swing: 0.024,
    },
    keys: [
      {
        exchange: 'bitget',
        balance: 61_780,
        known: {
          allTime: 1780.2,
          daysBefore: [
            -1.9, 3.4, 1.2, -0.6, 4.1, -2.8, 2.3, 5.2, 0.7, -3.1, 1.6, 3.8, -0.9, 2.4, -1.3, 0.8,
          ],
        },
        leads: { since: 34, copiers: 6, aum: 14_215.6, totalPaid: 0, pendingPay: 12.4 },
        holdings: [
          { coin: 'LINK', value: 21_900, bought: 11.2 },
          { coin: 'BTC', value: 4_150, bought: 1.1, leverage: 5 },
        ],
      },
    ],
  },
  {
    user: {
      id: '20',
      name: 'CaioMartins',
      flags: ['br'],
      privacyLevel: 2,
      swing: 0.025,
    },
    keys: [{ exchange: 'binance', balance: 40_020.77, known: { allTime: 1772.91, lastDay: -3.8 } }],
  },
  {
    user: {
      id: '21',
      name: 'raka_putra',
      flags: ['id'],
      swing: 0.02,
    },
    age: 0.9,
    keys: [
      {
        exchange: 'binance',
        balance: 12_480,
        perDay: 1,
        known: { allTime: 21.4, lastDay: 0 },
        // All of the day's gain, while the price fell.
        holdings: [
          { coin: 'SOL', value: 9_016, bought: 0.85, moved: -2.44, leverage: 10, isShort: true },
        ],
      },
    ],
  },
  {
    user: {
      id: '22',
      name: 'JonasKeller',
      flags: ['de', 'gb'],
      badges: ['okex', 'blofin'],
      privacyLevel: 0,
      swing: 0.028,
    },
    keys: ['binance', 'okex', 'bybit', 'upbit', 'blofin'].map((exchange, index) => ({
      exchange,
      age: [420, 380, 365, 416, 395][index],
      balance: 8_000 + index * 3_150.5,
      known: { allTime: 1_060 - index * 85.4 },
    })),
  },
  // The catalogue doesn't have every exchange that was ever connected.
  {
    user: {
      id: '23',
      name: 'EmreYildiz',
      flags: ['tr'],
      swing: 0.0025,
    },
    keys: [{ exchange: 'oldmarket', balance: 23_400, known: { allTime: 64.2, lastDay: 0 } }],
  },
  {
    user: { id: '24', name: 'haneul_k' },
    keys: [{ exchange: 'upbit', balance: 5_000, known: { allTime: 0, lastDay: 0 } }],
  },
  {
    // Nobody's result lies between the two, so the place is the same by either.
    user: { id: '25', name: 'wookjin_h', thumbnail: '', swing: 0.03, adjustment: 0.96 },
    keys: [{ exchange: 'bitmex', balance: 1_840.6, known: { allTime: -87.42, lastDay: -6.3 } }],
  },
]

/** Who is there for one area only: each file of the folder "cast" exports its people. */
export type CastMember = SamplePerson & {
  /** Stands in the rankings all the same. */
  isRanked?: boolean
}

const castFolder = path.join(__dirname, 'cast')

const cast = readdirSync(castFolder)
  .filter(name => name.endsWith('.ts'))
  .flatMap(name => (require(path.join(castFolder, name)) as { people: CastMember[] }).people)

export const samplePeople = [...accounts, ...guests, ...traders, ...cast]

const peopleById = new Map(samplePeople.map(person => [person.user.id, person]))

export const samplePersonOf = (id: string): SamplePerson | undefined => peopleById.get(id)

const unranked = new Set(cast.flatMap(({ user, isRanked }) => (isRanked ? [] : [user.id])))

/** Whether somebody is among those from whom followers and leagues are drawn: others can come without changing them. */
export const isDrawn = (id: string) => Number(id) <= 3700

/** Whether somebody has a place in the rankings, if their results give them one. */
export const takesPlace = (id: string) => !unranked.has(id)
