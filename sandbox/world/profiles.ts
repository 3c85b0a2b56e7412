import type { LanguageCode } from '../../src/i18n/languages'
import { followedBy, followersOf, followingOf } from './follows'
import { unpaidFor } from './invoices'
import { keys, keysOf, ownKeyRecords, type Key } from './keys'
import { leaders, leadersOf } from './leaders'
import {
  graphFrom,
  graphOf,
  isRead,
  periods,
  ranking,
  resultOf,
  resultOn,
  type Period,
} from './performance'
import { keySummaries, tokenDistribution } from './portfolios'
import { samplePersonOf } from './samplePeople'
import { habitsOf, riskOf } from './statistics'
import { nameIn, type User } from './users'
import { payCodeOf } from './wallets'
import { dateText, daysAgo, daySeconds, randomFrom, round, type World } from './world'

export const isManager = (user?: User) => user?.permissions.includes('god_mode') ?? false

export const activeExchanges = (world: World, userId: string) => [
  ...new Set(
    keysOf(world, userId)
      .filter(key => key.isActive)
      .map(key => key.exchange),
  ),
]

/** The user as only the user sees it. */
export const meRecord = (world: World, user: User) => ({
  id: user.id,
  name: user.name,
  nicknames: user.koreanName === '' ? [] : [{ language: 'ko', nickname: user.koreanName }],
  thumbnail: user.thumbnail,
  status: user.status,
  flags: user.flags,
  email: user.email,
  email_confirmed: user.emailConfirmed,
  phone: user.phone,
  phone_confirmed: user.phone !== '',
  network: user.network,
  has_password: Boolean(user.password),
  created_at: user.createdAt,
  keys: ownKeyRecords(world, user.id),
  active_exchanges: activeExchanges(world, user.id),
  permissions: user.permissions,
  privacy_level: user.privacyLevel,
  followers: followersOf(world, user.id).length,
  following: followingOf(world, user.id).length,
  pending_invoices: unpaidFor(world, user.id).length,
  preferences: user.preferences,
  pay_code: payCodeOf(user),
  my_referral_code: user.referralCode,
  used_referral_code: user.usedReferralCode,
  last_name_change: dateText(user.nameChangedAt),
  last_name_change_other: dateText(user.koreanNameChangedAt),
  change_count: 0,
})

/** How many trades were made on some keys in the last 30 days, and how many were won and lost so far. */
function tradesOn(world: World, traded: Key[]) {
  let [trades, wins, losses] = [0, 0, 0]
  for (const key of traded) {
    const { perDay, winRate } = habitsOf(key)
    const days = (daysAgo(world, 0) - key.createdAt) / daySeconds
    trades += perDay * Math.min(days, 30)
    wins += perDay * days * winRate
    losses += perDay * days * (1 - winRate)
  }
  return { trades: Math.round(trades), wins: Math.round(wins), losses: Math.round(losses) }
}

export function analyticsOf(world: World, userId: string) {
  const own = keysOf(world, userId).filter(isRead)
  // Of a leader only the keys that lead count, as on the leader's page.
  const leading = own.filter(({ id }) => leaders(world).has(id))
  const month = leading.length > 0 ? graphFrom(world, leading, 30) : graphOf(world, userId, 30)
  // Two days tell nothing of anybody's risks.
  if (month.length < 3) return undefined
  const { mean, spread, ...risk } = riskOf(month)
  const { trades, wins, losses } = tradesOn(world, leading.length > 0 ? leading : own)
  return {
    // Whoever trades often holds each position for a short time, and a few of them at once.
    average_hold_seconds_per_month: Math.round(
      (month.length * daySeconds * randomFrom(`analytics ${userId}`).between(2, 4)) / (trades || 1),
    ),
    average_trade_count_per_month: trades,
    win_trade: wins,
    lose_trade: losses,
    volatility_per_month: risk.volatility,
    volatility_note: risk.volatilityNote,
    max_draw_down_per_month: risk.drawDown,
    max_draw_down_note: risk.drawDownNote,
    sharpe_ratio:
      month.length < 7 || spread === 0
        ? {}
        : {
            sharpe_ratio: round((mean / spread) * Math.sqrt(30)),
            accuracy: month.length < 14 ? 0 : month.length < 30 ? 1 : 2,
          },
    ...samplePersonOf(userId)?.analytics,
  }
}

/** Whether the service keeps a trader's exact figures from the viewer. */
export function isMaskedFor(world: World, { id, privacyLevel }: User, viewer?: User) {
  if (viewer?.id === id || isManager(viewer)) return false
  const isFollower = viewer && followedBy(world, viewer.id).has(id)
  return privacyLevel === 3 || (privacyLevel === 0 && !isFollower)
}

/** Whether somebody may read a trader's orders and what each day brought. */
export function showsHistoryTo(world: World, { id, privacyLevel }: User, viewer?: User) {
  if (viewer?.id === id || isManager(viewer) || privacyLevel === 1) return true
  return privacyLevel === 0 && viewer !== undefined && followedBy(world, viewer.id).has(id)
}

/** The service has far more of them than this world. */
const allTraders = 104_300

/** The public face of a trader, as the viewer may see it. */
export function profileRecord(world: World, user: User, language: LanguageCode, viewer?: User) {
  const summaries = keySummaries(world, user.id).map(summary => ({
    ...summary,
    profit_rate: resultOn(world, keys(world).get(summary.key_id)!)?.profit ?? 0,
  }))
  const placeIn = (all: ReturnType<typeof ranking>) =>
    all.find(({ userId }) => userId === user.id)?.rank ?? 0
  const ranked = ranking(world)
  const resultOver = (period: Period) => {
    const result = resultOf(world, user.id, period)
    return {
      rank: placeIn(period === '1000' ? ranked : ranking(world, { period })),
      profit: result?.profit ?? 0,
      adjusted_profit: result?.adjustedProfit ?? 0,
      earning: result?.earning ?? 0,
    }
  }
  const results = Object.fromEntries(periods.map(period => [period, resultOver(period)])) as Record<
    Period,
    ReturnType<typeof resultOver>
  >
  const { 1: day, 30: month, 1000: ever } = results
  const leaders = leadersOf(world, user.id)
  const followed = viewer && followedBy(world, viewer.id).get(user.id)
  const isOpen = viewer?.id === user.id || isManager(viewer)
  const withholdsAssets = !isOpen && user.privacyLevel === 2
  return {
    id: user.id,
    name: nameIn(language, user),
    thumbnail: user.thumbnail,
    flags: user.flags,
    status: user.status,
    type: user.type,
    privacy_level: user.privacyLevel,
    is_following: Boolean(followed),
    is_receive_notification: followed?.wantsNews ?? false,
    followers: followersOf(world, user.id).length,
    following: followingOf(world, user.id).length,
    active_exchanges: activeExchanges(world, user.id),
    copy_allowed: leaders.length > 0,
    copy_available_keys: leaders.length,
    is_masked: isMaskedFor(world, user, viewer),
    is_hidden: !isOpen && user.privacyLevel === 3,
    total_value: round(summaries.reduce((sum, summary) => sum + summary.total_value, 0)),
    key_summary: withholdsAssets
      ? summaries.map(summary => ({ ...summary, assets: undefined }))
      : summaries,
    profit_summary: results,
    token_distribution: tokenDistribution(world, user.id),
    analytics: analyticsOf(world, user.id),
    daily_rank: day.rank,
    daily_score: day.profit,
    daily_earn: day.earning,
    monthly_rank: month.rank,
    monthly_score: month.profit,
    monthly_earn: month.earning,
    all_time_rank: ever.rank,
    all_time_score: ever.profit,
    all_time_earn: ever.earning,
    // In percent, as the app shows it.
    all_time_rank_ratio: round((ever.rank / allTraders) * 100, 4),
    balance_rank: placeIn(ranking(world, { sort: 'balance' })),
  }
}
