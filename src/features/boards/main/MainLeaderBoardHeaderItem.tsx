/*
 * Shows the signed-in user's own row above the ranking of all traders when it isn't within easy
 * reach among the rows. The place is taken from the user's profile, not from the ranking, and the
 * current filter decides which of its fields are read. No row appears while the profile is still
 * empty or when the profile holds no place for the chosen period.
 */
import { hasFigures } from '@/core/profiles/isUnread'
import type { UserProfile } from '@/core/profiles/profile'
import { useSignedInId } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import {
  isOutOfSightAmong,
  ownRecord,
  type OwnRank,
} from '@/features/leaderboard/shared/rows/ownRank'
import {
  RankSortType,
  RankType,
  type RankFilter,
  type RankRecord,
} from '@/features/rankings/api/rank'
import { useLeaderBoardFilterStore } from '../shared/boardFilters'
import { RankUserCardItem } from '../shared/RankUserCardItem'
import { useBoardRows } from '../shared/useBoardRows'

/**
 * These names are the beginnings of the profile's fields, as in monthly_rank and monthly_score. A
 * period that isn't listed has no such fields, and so no own row.
 */
const PERIODS: Partial<Record<RankType, 'daily' | 'monthly' | 'all_time'>> = {
  [RankType.Daily]: 'daily',
  [RankType.Monthly]: 'monthly',
  [RankType.AllTime]: 'all_time',
}

/** The user's place among all traders, by profit or by balance; for some periods there is none. */
function ownPlace(
  profile: UserProfile,
  { sortType, period = RankType.AllTime }: RankFilter,
): OwnRank | undefined {
  const { balance_rank = 0, total_value = 0 } = profile
  // Balance has a single rank whatever the period is, so this comes before the period is looked
  // up.
  if (sortType === RankSortType.balance) return { rank: balance_rank, score: total_value, earn: 0 }
  const name = PERIODS[period]
  if (!name) return undefined
  // The rows below are measured like this too.
  const isAdjusted = sortType === RankSortType.aProfit || sortType === RankSortType.public
  // The summary is keyed by the period itself, the other fields by its name.
  const adjusted = isAdjusted ? profile.profit_summary?.[period]?.adjusted_profit : undefined
  // Only a missing value falls through to the next one. An adjusted profit of 0 is a real figure
  // and stays, where || would replace it with the plain score.
  return {
    rank: profile[`${name}_rank`] ?? 0,
    score: adjusted ?? profile[`${name}_score`] ?? 0,
    earn: profile[`${name}_earn`] ?? 0,
  }
}

/** The user's own row, where it takes scrolling to be found. */
export function MainLeaderBoardHeaderItem({ rows }: { rows: RankRecord[] }) {
  const userId = useSignedInId()
  const { me, getName } = useMe()
  const { myProfile = {} } = useMyProfile()
  const { mainFilters } = useLeaderBoardFilterStore()
  const rowsOnScreen = useBoardRows()

  // An empty profile would pass for one with rank 0 and score 0, so it is held back until it has
  // some fields.
  const isLoaded = userId !== '' && Object.keys(myProfile).length > 0
  const place = isLoaded ? ownPlace(myProfile, mainFilters) : undefined
  if (!place || !isOutOfSightAmong(rows, userId, place.rank, rowsOnScreen)) return null
  return (
    <RankUserCardItem
      {...ownRecord(me, getName())}
      {...place}
      id={userId}
      leagueType="main"
      scoreType={mainFilters.sortType}
      hasNoValue={!hasFigures(myProfile.key_summary)}
    />
  )
}
