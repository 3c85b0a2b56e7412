import { useStoredList } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'

export type LeaderboardTabType = 'home' | 'my' | 'hot' | 'copy' | 'league' | 'all'

/** A page of the leaderboard. Pills and titles show texts of their own in place of `displayName`. */
export type LeaderboardTab = { id: string; type: LeaderboardTabType; displayName: string }

export const homeTab: LeaderboardTab = { id: 'home', type: 'home', displayName: 'Home' }

export const initTabList: LeaderboardTab[] = [
  homeTab,
  { id: 'mine', type: 'my', displayName: 'Mine+' },
  { id: 'hot', type: 'hot', displayName: 'HOT🔥' },
  { id: 'copy', type: 'copy', displayName: 'Copy' },
  { id: 'league', type: 'league', displayName: 'League' },
  { id: 'all', type: 'all', displayName: 'All' },
]

/** The pages in the user's order. A page that the stored list leaves out stays out. */
export function useLeaderboardTabs() {
  const [stored, setTabs] = useStoredList<LeaderboardTab>(StorageKeys.LeaderboardTabList)
  return [stored.length > 0 ? stored : initTabList, setTabs] as const
}
