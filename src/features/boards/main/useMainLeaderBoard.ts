import { useSignedInId } from '@/core/session/currentUser'
import { RankSortType } from '@/features/rankings/api/rank'
import { useCacheGetFollowingRank, useCacheGetMainRank } from '@/features/rankings/queries/rank'
import { useLeaderBoardFilterStore } from '../shared/boardFilters'

/** The ranking as the user has filtered it: of all traders, or of those whom they follow. */
export function useMainLeaderBoard() {
  const userId = useSignedInId()
  const { mainFilters } = useLeaderBoardFilterStore()
  const isOnlyFollows = userId !== '' && mainFilters.isOnlyFollows === true
  const all = useCacheGetMainRank(mainFilters, userId, '', !isOnlyFollows)
  // The suggested ones are ordered by that too, and nobody's figure may change with the switch.
  const isSuggested = mainFilters.sortType === RankSortType.public
  const followed = useCacheGetFollowingRank(
    isOnlyFollows ? userId : '',
    isSuggested ? { ...mainFilters, sortType: RankSortType.aProfit } : mainFilters,
  )
  return { mainFilters, isOnlyFollows, ranking: isOnlyFollows ? followed : all }
}
