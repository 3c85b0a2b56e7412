import type { CopierStats } from '../copierStats'
import type { CastMember } from '../samplePeople'

const payer = '2401'

const visitor = (id: string, name: string, email: string, stats: CopierStats): CastMember => ({
  user: { id, name, email },
  copierStats: stats,
})

const statsOf = (copiers: number): CopierStats => ({
  bots: { earning_and_running: copiers, earning: 0 },
  max_profit: 0,
  aum: 0,
})

/** People who pay and earn: with invoices of every kind, and with years, days or nothing to look back on. */
export const people: CastMember[] = [
  {
    user: { id: payer, name: 'InvoicePayer', email: 'payer@example.com', swing: 0.01 },
    keys: [
      { name: 'First', exchange: 'binance', balance: 6_000 },
      { name: 'Second', exchange: 'okex', balance: 4_000 },
    ],
    bots: [
      {
        started: 30,
        paused: 2,
        pauseReason: 'period-ended',
        earning: 900,
        nextInvoiceAmount: 60,
        invoices: [
          { profit: 200, made: 2, paidPart: 25.5 },
          { profit: 310, made: 9, paid: 3 },
          { profit: 120, made: 16, paid: 15 },
          { profit: 270, made: 23, paid: 5 },
        ],
      },
      {
        started: 21,
        paused: 6,
        pauseReason: 'take-profit',
        earning: 700,
        nextInvoiceAmount: 90,
        invoices: [
          { profit: 300, made: 6 },
          { profit: 250, made: 13, paid: 12, discount: 10 },
          { profit: 150, made: 14, paid: 14, discount: 100 },
        ],
      },
    ],
  },
  {
    user: {
      id: '2402',
      name: 'A_Friend_Who_Never_Pays[]',
      email: 'friend@example.com',
      swing: 0.01,
    },
    keys: [{ exchange: 'binance', balance: 2_500 }],
    bots: [
      {
        started: 8,
        paused: 1,
        pauseReason: 'period-ended',
        earning: 140,
        nextInvoiceAmount: 42,
        invoices: [{ profit: 140, made: 1, payer }],
      },
    ],
  },
  {
    user: { id: '2403', name: 'OneUnpaid', email: 'unpaid@example.com', swing: 0.01 },
    age: 30,
    keys: [{ exchange: 'binance', balance: 3_000 }],
    bots: [{ started: 15, ended: 5, earning: 80, invoices: [{ profit: 80, made: 5 }] }],
  },
  {
    user: { id: '2404', name: 'AllPaid', email: 'paid@example.com', swing: 0.01 },
    age: 45,
    keys: [{ exchange: 'binance', balance: 3_500 }],
    bots: [
      {
        started: 22,
        ended: 7,
        earning: 95,
        invoices: [
          { profit: 55, made: 8, paid: 7 },
          { profit: 40, made: 15, paid: 14 },
        ],
      },
    ],
  },
  {
    user: { id: '2411', name: 'EndedBots', email: 'ended@example.com', swing: 0.01 },
    age: 60,
    keys: [{ exchange: 'binance', balance: 1_400 }],
    bots: [
      { key: 1, started: 55, ended: 41, earning: 33.1 },
      { key: 1, started: 40, ended: 20, earning: -71.2 },
      { key: 1, started: 12, ended: 3, earning: 0 },
    ],
  },
  {
    user: { id: '2412', name: 'CopiesAndLeads', email: 'both@example.com', swing: 0.01 },
    age: 300,
    keys: [
      { name: 'Leading', exchange: 'binance', balance: 20_000, leads: { since: 200 } },
      { name: 'Copying', exchange: 'okex', balance: 5_000 },
    ],
    payments: 35,
    bots: [{ key: 2, started: 10, earning: 55 }],
  },
  // Once leaders, and paid as such; the second may not lead again yet.
  {
    user: { id: '2413', name: 'FormerLeader', email: 'former@example.com' },
    ledBefore: { income: 300 },
  },
  {
    user: { id: '2414', name: 'BlockedLeader', email: 'blocked@example.com' },
    ledBefore: { income: 300, banned: 30 },
  },
  // Neither was ever paid: one stopped at once, the other has only just connected a key.
  {
    user: { id: '2415', name: 'ResignedLeader', email: 'resigned@example.com', swing: 0.01 },
    keys: [{ exchange: 'binance', balance: 3_000 }],
    ledBefore: { income: 0, banned: 30 },
  },
  {
    user: { id: '2416', name: 'TooNewToLead', email: 'too-new@example.com', swing: 0.01 },
    keys: [{ exchange: 'binance', balance: 3_000, age: 2 }],
  },
  {
    user: { id: '2421', name: 'LongMemory', email: 'earnings@example.com', swing: 0.012 },
    age: 1230,
    earnings: [0, -412.5, 1_234_567.89],
    keys: [
      { name: 'NineChars', exchange: 'binance', balance: 14_000, age: 1230 },
      { name: 'TenLetters', exchange: 'okex', balance: 9_000, age: 400 },
      { exchange: 'bybit', balance: 7_000, age: 45 },
      { name: '30 days', exchange: 'oldmarket', balance: 5_000, age: 30 },
      { name: 'Does both', exchange: 'bitget', balance: 3_000, age: 12, leads: {} },
      { name: 'Since today', exchange: 'bingx', balance: 2_000, age: 0 },
      { name: 'In error', exchange: 'upbit', balance: 1_000, isActive: false },
    ],
    bots: [
      { key: 5, started: 8, earning: 21 },
      // More months than a page has rows.
      { key: 1, started: 1220, earning: 6_200 },
    ],
  },
  // What newcomers are told depends on how many copy with a profit: more than 100 are worth a word.
  visitor('2431', 'SeesNoFigures', 'stats0@example.com', statsOf(0)),
  visitor('2432', 'SeesHundred', 'stats100@example.com', statsOf(100)),
  visitor('2433', 'SeesHundredAndOne', 'stats101@example.com', statsOf(101)),
]
