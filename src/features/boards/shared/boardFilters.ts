import { useStoredJson } from '@/core/storage/bindings'
import { kvGetObj, kvSetObj } from '@/core/storage/store'
import { RankSortType, RankType, type RankFilter } from '@/features/rankings/api/rank'
import { getPeriodLabel } from '@/features/rankings/shared/rankFilter'
import { getMessage } from '@/i18n/getMessage'

/** The kinds of boards, each with a filter that is kept between launches. */
export type BoardKind = 'main' | 'copyLeaders' | 'league'

const KEYS: Record<BoardKind, string> = {
  main: 'leaderboard_main_filters_key',
  copyLeaders: 'leaderboard_copyleaders_filters_key',
  league: 'leaderboard_league_filters_key',
}

const unfiltered: RankFilter = {
  isOnlyFollows: false,
  sortType: RankSortType.public,
  period: RankType.AllTime,
}

/** The filter of a board at this moment; what shows it takes it from the store below. */
export const boardFilterOf = (kind: BoardKind) => kvGetObj<RankFilter>(KEYS[kind]) ?? unfiltered

/** Writes the whole record. The main board and the leagues share one, whichever of them was changed. */
function setLeaderboardFilterOption(kind: BoardKind, filter: RankFilter) {
  const kinds: BoardKind[] = kind === 'copyLeaders' ? [kind] : ['main', 'league']
  kinds.forEach(each => kvSetObj(KEYS[each], filter))
}

export function useLeaderBoardFilterStore() {
  const [mainFilters = unfiltered] = useStoredJson<RankFilter>(KEYS.main)
  const [copyLeadersFilters = unfiltered] = useStoredJson<RankFilter>(KEYS.copyLeaders)
  const [leagueFilters = unfiltered] = useStoredJson<RankFilter>(KEYS.league)
  return { mainFilters, copyLeadersFilters, leagueFilters, setLeaderboardFilterOption }
}

/** What the main board is filtered by, in a few words. */
export function getBoardFilterLabel({ sortType, period }: RankFilter) {
  if (sortType === RankSortType.public) return getMessage('Rank.RankMainLeague.sort.public')
  if (sortType === RankSortType.balance) return getMessage('Rank.RankMainLeague.sort.balance')
  return `${getMessage('Rank.RankMainLeague.sort.profit')} - ${getPeriodLabel(period)}`
}
