import { bots, nextInvoiceOf } from './copyBots'
import type { Leader, SampleCopier } from './leaders'
import { users, type User } from './users'
import { dateText, daysAgo, daySeconds, randomFrom, round, type World } from './world'

const pictured = ({ name, thumbnail }: User) => ({ name, thumbnail })

/** Traders with parts of the leader's money and income that make the whole. */
function someCopiers(world: World, leader: Leader, length: number): SampleCopier[] {
  const random = randomFrom(`copiers of ${leader.id}`)
  const traders = [...users(world).values()].slice(25, 1000)
  const parts = Array.from({ length }, () => random.between(1, 4))
  const sum = parts.reduce((all, part) => all + part, 0)
  return parts.map(part => {
    const share = part / sum
    const balance = round(leader.aum * share)
    return {
      ...pictured(random.pick(traders)),
      balance,
      pnl: round(balance * Math.abs(random.normal()) * 0.12),
      started: random.between(8, 180),
      paid: round(leader.totalPaid * share),
      expected: round(leader.pendingPay * share),
      dueIn: random.between(1, 160),
    }
  })
}

/** The users whose bots copy a leader. */
const realCopiers = (world: World, leader: Leader) =>
  bots(world)
    .filter(bot => bot.leader.id === leader.id && !bot.endedAt)
    .map((bot): SampleCopier => ({
      ...pictured(users(world).get(bot.userId)!),
      keyId: bot.keyId,
      balance: round(bot.initialBalance + bot.earning),
      pnl: bot.earning,
      started: (daysAgo(world, 0) - bot.startedAt) / daySeconds,
      // Half of what a copier pays is the leader's.
      expected: round(nextInvoiceOf(bot) / 2),
      dueIn: bot.nextInvoiceAt && (bot.nextInvoiceAt - daysAgo(world, 0)) / 3600,
      isPending: bot.isBilling,
      owed: bot.owedEarning,
    }))

/** Who copies a leader, the latest first. */
export function copiersOf(world: World, leader: Leader) {
  const real = realCopiers(world, leader)
  const others =
    leader.copierRows ?? someCopiers(world, leader, Math.max(0, leader.copiers - real.length))
  return [...real, ...others]
    .map((copier, index) => ({ keyId: `${leader.id}-copier-${index + 1}`, ...copier }))
    .toSorted((a, b) => a.started - b.started)
    .map(copier => ({
      key_id: copier.keyId,
      username: copier.name,
      thumbnail: copier.thumbnail ?? `${world.origin}/images/avatars/${copier.name}.svg`,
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
}
