import { useSignedInId } from '@/core/session/currentUser'
import { useCacheGetFollowingRank, useCacheGetMainRank } from '@/features/leaderboard/queries/rank'
import { useLeaderBoardFilterStore } from '../shared/boardFilters'

/** The ranking as the user has filtered it: of all traders, or of those whom they follow. */
export function useMainLeaderBoard() {
  const userId = useSignedInId()
  const { mainFilters } = useLeaderBoardFilterStore()
  const isOnlyFollows = userId !== '' && mainFilters.isOnlyFollows === true
  const all = useCacheGetMainRank(mainFilters, userId, '', !isOnlyFollows)
  const followed = useCacheGetFollowingRank(isOnlyFollows ? userId : '', mainFilters)
  return { mainFilters, ranking: isOnlyFollows ? followed : all }
}
