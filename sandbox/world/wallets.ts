import { invoiceRecord, invoicesFor } from './invoices'
import { friendsPayments } from './referrals'
import { polarTrader } from './samplePeople'
import type { User } from './users'
import { daysAgo, entryOf, now, part, randomFrom, round, type World } from './world'

/** An entry of the history as the service sends it, but for its id: dates come in two forms. */
type WalletEntry = {
  action?: string
  amount: number
  coin: string
  created_at: number | string
  extra?: string
}

type Wallet = {
  holdings: Record<string, number>
  history: (WalletEntry & { id: string })[]
  addresses: { chain: string; address: string }[]
  hasBank: boolean
}

const solana = '7fKpW2mXqLr9VdTnZbHcYgEu4sAj3RtQxN8vMo5PkBi1'
const ethereum = '0x4bE21c9A7d5F30e8B6a1D2c47fE9035bA86cD71f'

const chain = (extra: object) => JSON.stringify(extra)

export const secondsOf = (time: number | string) =>
  typeof time === 'number' ? time : Date.parse(time) / 1000

/** They make what lies in the wallet, from which PolarTrader has paid each invoice. */
const usualEntries = (world: World): WalletEntry[] => {
  const ago = (days: number) => daysAgo(world, days)
  const invoices = invoicesFor(world, polarTrader).map(invoice => {
    const { paid, paid_at: created_at = '' } = invoiceRecord(world, invoice)
    return { action: 'invoice', amount: -paid, coin: 'USDC', created_at }
  })
  const referrals = friendsPayments(world).map(({ amount, coin, timestamp }) => ({
    action: 'referral',
    amount,
    coin,
    created_at: timestamp,
    extra: '',
  }))
  const entries = [
    {
      action: 'deposit',
      amount: 1374.2,
      coin: 'USDT',
      created_at: ago(0.33),
      extra: chain({
        blockchain: 'Solana',
        tx_id: '5Zq8sTmHkPvXw3LdYcRjN7bEaUo1GfKi',
        address: solana,
      }),
    },
    ...referrals,
    ...invoices,
    { action: 'deposit', amount: 2200, coin: 'USDC', created_at: ago(111.83) },
    { action: 'deposit', amount: 500, coin: 'USDC', created_at: ago(399.62) },
  ]
  return entries.toSorted((a, b) => secondsOf(b.created_at) - secondsOf(a.created_at))
}

/** Kinds that are rare, and entries that say little or write it strangely. */
const oddEntries = (world: World): WalletEntry[] => {
  const ago = (days: number) => daysAgo(world, days)
  return [
    {
      action: 'withdraw',
      amount: -1.5,
      coin: 'SOL',
      created_at: ago(42),
      extra: chain({ chain: 'solana', address: solana }),
    },
    { action: 'refund', amount: 12_000, coin: 'KRW', created_at: ago(48), extra: 'null' },
    { action: 'fee_refund', amount: 0, coin: 'USD', created_at: ago(60), extra: '"solana"' },
    {
      action: 'deposit',
      amount: 10,
      coin: 'USDC',
      created_at: ago(72),
      extra: '{"blockchain":"eth',
    },
    {
      action: 'deposit',
      amount: 20,
      coin: 'USD',
      created_at: ago(84),
      extra: chain({ chain: 'ethereum' }),
    },
    { amount: 3, coin: 'USDC', created_at: ago(96) },
    { action: 'deposit', amount: 500, coin: 'USDC', created_at: ago(400) },
  ]
}

const manyEntries = (world: World): WalletEntry[] =>
  Array.from({ length: 3000 }, (_, place) => ({
    action: place % 3 ? 'invoice' : 'deposit',
    amount: place % 3 ? -((place % 50) + 0.5) : 100,
    coin: 'USDC',
    created_at: daysAgo(world, place / 10),
  }))

const withIds = (entries: WalletEntry[]) =>
  entries.map((entry, place) => ({ ...entry, id: `tx-${entries.length - place}` }))

const samples: Record<string, (world: World) => Partial<Wallet>> = {
  1: world => {
    const entries = usualEntries(world)
    const holdings: Record<string, number> = {}
    for (const { coin, amount } of entries) holdings[coin] = round((holdings[coin] ?? 0) + amount)
    return {
      holdings,
      history: withIds(entries),
      addresses: [
        { chain: 'ethereum', address: ethereum },
        { chain: 'solana', address: solana },
      ],
    }
  },
  2: () => ({ addresses: [{ chain: 'ethereum', address: ethereum }] }),
  5: world => ({
    holdings: { USDC: 512, WIF: 0.0000001 },
    history: withIds(manyEntries(world)),
    addresses: [
      { chain: 'tron', address: 'TQn9Y2khEsLJW1ChVWFMSMeRDow5KcbLSE' },
      { chain: 'solana', address: solana },
      { chain: 'solana', address: 'an older address that nobody should send to' },
    ],
    hasBank: false,
  }),
  9: world => ({ holdings: { USDC: 513 }, history: withIds(oddEntries(world)) }),
}

const wallets = part('wallets', () => new Map<string, Wallet>())

export const walletOf = (world: World, userId: string) =>
  entryOf(wallets(world), userId, () => ({
    holdings: {},
    history: [],
    addresses: [],
    hasBank: true,
    ...samples[userId]?.(world),
  }))

export function walletsRecord({ holdings }: Wallet) {
  const all = Object.entries(holdings).map(([coin, balance]) => ({ coin, balance }))
  return { total_value: round(all.reduce((sum, { balance }) => sum + balance, 0)), wallets: all }
}

/** What a transfer names so that the service knows whose money it is. One sample account has none yet. */
export const payCodeOf = ({ id }: User) =>
  id === '2' ? undefined : `QP${randomFrom(`pay code ${id}`).whole(100_000, 999_999)}`

type Payment = { id: string; userId: string; amount: number; isPaid: boolean; isBooked: boolean }

const payments = part('PayPal payments', () => new Map<string, Payment>())

export const paymentOf = (world: World, id = '') => payments(world).get(id)

export function authorizePayment(world: World, userId: string, amount: number) {
  const id = `PAYID-${crypto.randomUUID().slice(0, 8).toUpperCase()}`
  payments(world).set(id, { id, userId, amount, isPaid: false, isBooked: false })
  return { id, approval_url: `${world.origin}/paypal/${id}` }
}

/** Puts a paid amount into the wallet, once, however often it is asked for. */
export function bookPayment(world: World, payment: Payment) {
  if (payment.isBooked) return
  payment.isBooked = true
  const { holdings, history } = walletOf(world, payment.userId)
  holdings.USD = round((holdings.USD ?? 0) + payment.amount)
  history.unshift({
    id: payment.id,
    action: 'deposit',
    amount: payment.amount,
    coin: 'USD',
    created_at: now(),
  })
}
