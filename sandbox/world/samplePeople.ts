import { readdirSync } from 'node:fs'
import path from 'node:path'
import type { SampleAlarm } from './alarms'
import type { CopierStats } from './copierStats'
import type { SampleBot } from './copyBots'
import type { SampleKey } from './keys'
import type { SampleNotification } from './notifications'
import type { SampleReport } from './reports'
import { everyNotification, sampleReports } from './sampleNotifications'
import type { User } from './users'

export type SamplePerson = {
  user: Partial<User> & Pick<User, 'name'>
  /** Days since they signed up. */
  age?: number
  keys?: SampleKey[]
  /** The newest first. */
  notifications?: SampleNotification[]
  /** One for each day back from today. */
  reports?: SampleReport[]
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

/** The accounts to sign in with. */
const accounts: SamplePerson[] = [
  {
    user: {
      name: 'PolarTrader',
      koreanName: '북극곰트레이더',
      email: 'trader@example.com',
      phone: '+821012345678',
      status: 'Swing trades, tight stops. I post my mistakes too.',
      swing: 0.012,
      known: { allTime: 1240.35, lastDay: 0.84 },
    },
    notifications: everyNotification,
    reports: sampleReports,
    keys: [
      { exchange: 'binance', name: 'Main', balance: 48_210.55 },
      { exchange: 'upbit', name: '업비트', mayTrade: false, expiresIn: 200, balance: 12_874.2 },
      { exchange: 'bybit', hasFixedIp: false, balance: 3_120.08 },
    ],
    bots: [
      {
        started: 18,
        earning: 412.36,
        invoices: [
          { profit: 96.4, made: 11, paid: 10.6 },
          { profit: 208.15, made: 4, paid: 3.2 },
        ],
      },
      { key: 1, started: 120, ended: 90, initialBalance: 5000, earning: -183.4 },
      { key: 1, started: 80, ended: 50, initialBalance: 5000, earning: 96.72 },
    ],
    bookmarks: 3,
    alarms: [
      { exchange: 'binance', symbol: 'BTCUSDT', action: 'above', price: 72_000 },
      { exchange: 'upbit', symbol: 'KRW-ETH', action: 'below', price: 2_950.5 },
      { exchange: 'oldmarket', symbol: 'SOLUSDT', action: 'crosses', price: 190 },
      { exchange: 'binance', symbol: 'DOGEUSDT', action: 'above', price: 0.21, isOff: true },
      { exchange: 'okex', symbol: 'BTC-USDT', action: 'above', price: 65_000, rang: 2.2 },
      { exchange: 'binance', symbol: 'PEPEUSDT', action: 'below', price: 0.000009, rang: 31 },
    ],
  },
  { user: { name: 'SecondAccount', email: 'second@example.com', thumbnail: '' } },
  // The referral code of a deleted account is still known, but nobody can join through it.
  {
    user: {
      name: 'GoneForever',
      email: 'gone@example.com',
      isDeleted: true,
      referralCode: 'LATE24',
    },
  },
  {
    user: {
      name: 'QuillornManager',
      koreanName: '퀼론매니저',
      email: 'manager@example.com',
      permissions: ['god_mode'],
      type: 1,
    },
  },
  {
    user: {
      name: 'HarbourLeader',
      koreanName: '항구의리더',
      email: 'leader@example.com',
      status: 'Futures on BTC and ETH. Copy me with patience.',
      referralCode: 'FRIEND24',
      swing: 0.014,
      known: { allTime: 2310.6, lastDay: 1.12 },
    },
    keys: [{ exchange: 'okex', name: 'Futures', balance: 152_940.3, leads: { since: 300 } }],
  },
  { user: { name: 'CodeOnly', email: 'code@example.com', password: undefined } },
  { user: { name: 'OpenAddress', email: 'open@example.com', emailConfirmed: false } },
  { user: { name: 'LateCodes', email: 'late@example.com' } },
  {
    user: { name: 'SmallStart', email: 'small@example.com', swing: 0.01, skill: 0.001 },
    age: 60,
    keys: [{ exchange: 'binance', balance: 640.25 }],
  },
]

const guest = (name: string, network: string, email = ''): SamplePerson => ({
  user: { name, network, email, password: undefined },
})

/** Whom the other services know: they sign in there, each at their own. */
const guests = [
  guest('GoogleGuest', 'gmail', 'google@example.com'),
  guest('AppleGuest', 'apple', 'apple@example.com'),
  guest('KakaoGuest', 'kakaotalk'),
  guest('FacebookGuest', 'facebook', 'facebook@example.com'),
  guest('BinanceGuest', 'binance'),
  guest('OkxGuest', 'okx'),
  guest('CoinbaseGuest', 'coinbase'),
]

/** Traders who look different from the rest in a ranking; most of them stand at its top. */
const strikingTraders: SamplePerson[] = [
  {
    user: {
      name: 'The[Longest]Nickname_Here',
      koreanName: '세상에서가장긴닉네임을가진트레이더입니다정말로',
      flags: ['kr', 'us', 'jp'],
      badges: ['okex', 'blofin'],
      privacyLevel: 2,
      swing: 0.03,
      known: { allTime: 12_345.678, lastDay: 3.4 },
    },
    age: 900,
    keys: [{ exchange: 'okex', balance: 184_300.9 }],
  },
  {
    user: {
      name: 'FacelessFalcon',
      thumbnail: '',
      flags: [],
      swing: 0.02,
      known: { allTime: 4820.44, lastDay: -0.62 },
    },
    keys: [{ exchange: 'bybit', balance: 97_115.4, leads: { since: 1 } }],
  },
  {
    user: {
      name: 'RisingTide',
      flags: ['vn'],
      swing: 0.016,
      known: { allTime: 1780.2, lastDay: 4.1 },
    },
    keys: [{ exchange: 'bitget', balance: 61_780, leads: { since: 0 } }],
  },
  {
    user: {
      name: 'FallingLeaf',
      flags: ['br'],
      privacyLevel: 2,
      swing: 0.016,
      known: { allTime: 1772.91, lastDay: -3.8 },
    },
    keys: [{ exchange: 'binance', balance: 40_020.77 }],
  },
  {
    user: {
      name: 'RookieToday',
      flags: ['id'],
      swing: 0.02,
      known: { allTime: 986.4, lastDay: 0 },
    },
    age: 0.4,
    keys: [{ exchange: 'binance', balance: 12_480 }],
  },
  {
    user: {
      name: 'ManyMarkets',
      flags: ['de', 'gb'],
      privacyLevel: 0,
      swing: 0.012,
      known: { allTime: 940.08, lastDay: 0.31 },
    },
    keys: ['binance', 'okex', 'bybit', 'upbit', 'kucoin'].map((exchange, index) => ({
      exchange,
      balance: 8_000 + index * 3_150.5,
    })),
  },
  // The catalogue doesn't have every exchange that was ever connected.
  {
    user: {
      name: 'OldMarketFan',
      flags: ['tr'],
      swing: 0.01,
      known: { allTime: 905.7, lastDay: 0 },
    },
    keys: [{ exchange: 'oldmarket', balance: 23_400 }],
  },
  { user: { name: 'QuietZero' }, keys: [{ exchange: 'upbit', balance: 5_000 }] },
  {
    user: { name: 'DeepRed', swing: 0.03, known: { allTime: -87.42, lastDay: -6.3 } },
    keys: [{ exchange: 'bitmex', balance: 1_840.6 }],
  },
]

/** Each one's id is their place in this list, counted from 1. */
export const samplePeople = [...accounts, ...guests, ...strikingTraders]

const idOf = (person: SamplePerson) => String(samplePeople.indexOf(person) + 1)

export const strikingIds = strikingTraders.map(idOf)

/** Who is there for one area only: each file of the folder "cast" exports its people. */
export type CastMember = SamplePerson & { user: { id: string } }

const castFolder = path.join(__dirname, 'cast')

/** Each has an id of their own from 2001 on and no place in the rankings, so that one more moves nobody else. */
export const cast = new Map(
  readdirSync(castFolder)
    .filter(name => name.endsWith('.ts'))
    .flatMap(name => (require(path.join(castFolder, name)) as { people: CastMember[] }).people)
    .map(person => [person.user.id, person]),
)

export const samplePersonOf = (id: string): SamplePerson | undefined =>
  samplePeople[Number(id) - 1] ?? cast.get(id)
