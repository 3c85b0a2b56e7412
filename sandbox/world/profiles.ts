import type { LanguageCode } from '../../src/i18n/languages'
import { followedBy, followersOf, followingOf } from './follows'
import { unpaidFor } from './invoices'
import { keysOf, ownKeyRecords } from './keys'
import { leadersOf } from './leaders'
import { drawDownOf, graphOf, periods, ranking, resultOf, type Period } from './performance'
import { keySummaries, tokenDistribution } from './portfolios'
import { samplePersonOf } from './samplePeople'
import { nameIn, type User } from './users'
import { payCodeOf } from './wallets'
import { dateText, daySeconds, randomFrom, round, type World } from './world'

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

const grades = ['low', 'normal', 'high', 'very_high', 'dangerous', 'very_dangerous']
const gradeOf = (percent: number, step: number) =>
  grades[Math.min(grades.length - 1, Math.floor(percent / step))]

export function analyticsOf(world: World, userId: string) {
  const month = graphOf(world, userId, 30)
  if (month.length === 0) return undefined
  const random = randomFrom(`analytics ${userId}`)
  const rates = month.map(({ score }, index) => {
    const before = 1 + (month[index - 1]?.score ?? 0) / 100
    return ((1 + score / 100) / before - 1) * 100
  })
  const mean = rates.reduce((sum, rate) => sum + rate, 0) / rates.length
  const spread = Math.sqrt(rates.reduce((sum, rate) => sum + (rate - mean) ** 2, 0) / rates.length)
  const volatility = round(spread * Math.sqrt(30))
  const drawDown = drawDownOf(month.map(({ score }) => score))
  const wins = random.whole(8, 240)
  const trades = random.whole(2, 320)
  return {
    // Whoever trades often holds each position for a short time.
    average_hold_seconds_per_month: Math.round(
      (30 * daySeconds * random.between(0.2, 0.9)) / trades,
    ),
    average_trade_count_per_month: trades,
    win_trade: wins,
    lose_trade: Math.round(wins * random.between(0.3, 1.6)),
    volatility_per_month: volatility,
    volatility_note: gradeOf(volatility, 4),
    max_draw_down_per_month: drawDown,
    max_draw_down_note: gradeOf(drawDown, 5),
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
  const summaries = keySummaries(world, user.id)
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
