import type { MeRecord } from '@/core/session/me'
import type { UserProfile } from '@/core/session/profile'
import type { LeaderboardTabType } from './tabs'
import type { ScrollHandle } from './useWayUp'
import type { FollowHandlers } from './rows/RankFollowButton'

/** What the main screen gives each of its pages; a page takes what it needs. */
export type LeaderboardPageProps = Required<FollowHandlers> & {
  currentTab: LeaderboardTabType
  isLogin: boolean
  /** Empty for a guest. */
  userId: string
  me?: MeRecord
  getName: () => string | undefined
  reFetchMe: () => void
  myProfile?: UserProfile
  reFetchProfile: () => void
  simpleFollowingUsers?: string[]
  getFollowingUser: (id?: string) => boolean
  /** Moves the pager to the page of a type. */
  scrollList: (type: LeaderboardTabType) => void
  setRef: (handle: ScrollHandle | null) => void
  onScrollYChange: (offset: number) => void
}
