import type { LeaderboardPageProps } from '../shared/leaderboardPage'

/** A section takes only what it needs, so that it isn't drawn again for the rest. */
export type HomeSectionProps<Needed extends keyof LeaderboardPageProps> = {
  /** Counts the pulls to refresh: a section loads its data again at each change. */
  refetchTry: number
} & Pick<LeaderboardPageProps, Needed>

/** What it takes to show ranked traders. */
export type RankRowProps =
  'isLogin' | 'userId' | 'getFollowingUser' | 'handleFollow' | 'handleUnFollow'
