import type { Leader } from './leaders'
import { users } from './users'
import { dateText, daysAgo, randomFrom, round, type World } from './world'

/** Somebody who copies a leader; money is in US dollars, `started` in days and `dueIn` in hours. */
export type SampleCopier = {
  name: string
  balance: number
  pnl: number
  started: number
  /** What the leader has had of it. */
  paid?: number
  expected?: number
  dueIn?: number
  isPending?: boolean
  /** Earlier losses that have to be made good first. */
  owed?: number
}

/** What the rows of all copiers make together. */
export const figuresOf = (rows: SampleCopier[]) => {
  const sumOf = (value: (row: SampleCopier) => number | undefined) =>
    round(rows.reduce((sum, row) => sum + Math.max(0, value(row) ?? 0), 0))
  return {
    copiers: rows.length,
    aum: sumOf(({ balance }) => balance),
    totalPaid: sumOf(({ paid }) => paid),
    pendingPay: sumOf(({ expected }) => expected),
  }
}

/** Traders with parts of the leader's money and income that make the whole. */
function someCopiers(world: World, leader: Leader): SampleCopier[] {
  const random = randomFrom(`copiers of ${leader.id}`)
  const traders = [...users(world).values()].slice(25, 1000)
  const parts = Array.from({ length: leader.copiers }, () => random.between(1, 4))
  const sum = parts.reduce((all, part) => all + part, 0)
  return parts.map(part => {
    const share = part / sum
    const balance = round(leader.aum * share)
    return {
      name: random.pick(traders).name,
      balance,
      pnl: round(balance * random.normal() * 0.12),
      started: random.between(0.2, 180),
      paid: round(leader.totalPaid * share),
      expected: round(leader.pendingPay * share),
      dueIn: random.between(1, 160),
    }
  })
}

/** Who copies a leader, the latest first. */
export const copiersOf = (world: World, leader: Leader) =>
  (leader.copierRows ?? someCopiers(world, leader))
    .map((copier, index) => ({ ...copier, keyId: `${leader.id}-copier-${index + 1}` }))
    .toSorted((a, b) => a.started - b.started)
    .map(copier => ({
      key_id: copier.keyId,
      username: copier.name,
      thumbnail: `${world.origin}/images/avatars/${copier.name}.svg`,
      pnl: copier.pnl,
      profit_rate: round((copier.pnl / (copier.balance - copier.pnl)) * 100),
      balance: copier.balance,
      start_at: dateText(daysAgo(world, copier.started)),
      paid_leader: copier.paid,
      next_payment:
        copier.dueIn === undefined ? undefined : dateText(daysAgo(world, -copier.dueIn / 24)),
      pending_pay: copier.isPending ?? false,
      expected_pay: copier.expected,
      owed_earning: copier.owed ?? 0,
    }))
