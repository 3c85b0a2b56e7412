import { isConnecting, keys, keysOf } from './keys'
import {
  exchangesOf,
  leaderGraph,
  leaderResult,
  leadersOf,
  riskLevelOf,
  type Leader,
} from './leaders'
import { leadingOf, leadStatesOf, lockOf } from './leading'
import { drawDownOf, isRead, type Period } from './performance'
import { assetsOn, positionRecords } from './portfolios'
import { habitsOf } from './statistics'
import type { User } from './users'
import { dateText, round, type World } from './world'

/** The page of a leader, as anybody may see it. */
export function portfolioRecord(world: World, leader: Leader, viewer?: User) {
  const key = keys(world).get(leader.id)!
  const profits = leaderGraph(world, leader).map(({ score }) => score)
  const resultOver = (period: Period) => {
    const { profit = 0, earning = 0 } = leaderResult(world, leader, period) ?? {}
    return { profit, earning }
  }
  return {
    id: leader.id,
    name: leader.name,
    thumbnail: leader.thumbnail,
    status: leader.memo,
    start_at: leader.startedAt,
    exchanges: exchangesOf(leader),
    min_balance: leader.minBalance,
    copiers: leader.copiers,
    max_copiers: leader.maxCopiers,
    aum: leader.aum,
    total_earning: leader.totalPaid,
    expected_pay: leader.pendingPay,
    risk_level: riskLevelOf(world, leader),
    mdd: drawDownOf(profits),
    tf: round(habitsOf(key).perDay, 1),
    win: leader.wins,
    loss: leader.losses,
    asset_summary: { 1: resultOver('1'), 30: resultOver('30'), 1000: resultOver('1000') },
    latest_balance: isRead(key) ? holdingsOf(world, leader) : undefined,
    leader: { id: leader.userId },
    // What the owner calls the key is for the owner.
    key_name: viewer?.id === leader.userId ? key.name : undefined,
  }
}

function holdingsOf(world: World, { id }: Leader) {
  const key = keys(world).get(id)!
  const all = assetsOn(world, key)
  return {
    total_amount_in_base: key.balance,
    assets: all
      .filter(asset => !asset.is_position && asset.current_value > 0)
      .map(({ symbol, amount, current_price, logo }) => ({ symbol, amount, current_price, logo })),
    current_position: positionRecords(all),
  }
}

export const leaderGraphRecord = (world: World, leader: Leader, days: number) =>
  leaderGraph(world, leader, days).map(({ day, score, earn, balance }) => ({
    day,
    profit: score,
    earning: round(earn),
    balance: round(balance),
  }))

/** A user's own leading. */
export function ownLeadingRecord(world: World, user: User) {
  const { own, income, pendingPay, bannedUntil } = leadingOf(world, user.id)
  return {
    keys: own.map(leader => ({
      id: leader.id,
      copy_lead_name: leader.name,
      thumbnail: leader.thumbnail,
      exchange: leader.exchange,
      copier: leader.copiers,
      max_copier: leader.maxCopiers,
      aum: leader.aum,
      total_paid: leader.totalPaid,
      pending_pay: leader.pendingPay,
    })),
    total_paid: income,
    pending_pay: pendingPay,
    accumulated_earning: income,
    blocked_until: bannedUntil && dateText(bannedUntil),
  }
}

/** The leaders of one user, for whoever thinks of copying one. */
export const copiableRecords = (world: World, userId: string) =>
  leadersOf(world, userId).map(leader => ({
    id: leader.id,
    copy_lead_name: leader.name,
    thumbnail: leader.thumbnail,
    exchange: leader.exchange,
    all_time_profit: leaderResult(world, leader)?.profit,
    copier: leader.copiers,
    max_copier: leader.maxCopiers,
  }))

export function joinKeyRecords(world: World, userId: string) {
  return keysOf(world, userId).map(key => {
    const lockedUntil = lockOf(world, key)
    return {
      id: key.id,
      access_key: key.apiKey,
      name: key.name,
      exchange: key.exchange,
      lead_state: leadStatesOf(world, key),
      blocked_until: lockedUntil && dateText(lockedUntil),
      current_balance: isConnecting(key) ? 0 : key.balance,
    }
  })
}
