import { ONE_DAY_SECONDS } from '@/core/config/constants'
import { serviceTime } from '@/core/http/serviceTime'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import type { CampaignRecord } from '@/features/news/api/campaigns'

/** For so long after its end, a league still counts as running. */
const GRACE_SECONDS = 3 * ONE_DAY_SECONDS

const byRank = (a: LeagueRecord, b: LeagueRecord) => (a.rank ?? 0) - (b.rank ?? 0)

/**
 * The leagues with a page of their own: those that run, else those to come, else any one. What a campaign
 * promotes comes last, as long as it hasn't begun.
 */
export function chooseLeagues(active: LeagueRecord[], campaign: CampaignRecord | null) {
  const now = serviceTime() / 1000
  const upcoming = active.filter(({ start_at = 0 }) => now < start_at)
  const live = active.filter(
    ({ start_at = 0, end_at = 0 }) => start_at <= now && now < end_at + GRACE_SECONDS,
  )
  const fallback = [...active].sort(byRank).slice(0, 1)
  const chosen = [live, upcoming, fallback].find(leagues => leagues.length > 0) ?? []
  const promoted = upcoming.filter(
    league =>
      campaign?.action_type === 'league' &&
      league.id === campaign.action &&
      !chosen.includes(league),
  )
  return [...chosen, ...promoted]
}
