import type { MeRecord } from '@/core/session/me'
import type { UserProfile } from '@/core/session/profile'
import type { LeaderboardTabType } from '../lib/tabs'
import type { FollowHandlers } from './RankFollowButton'

/** The list or scroll view of a page, to be sent back to its top. */
export type ScrollHandle =
  | { scrollToOffset(options: { offset: number; animated?: boolean }): void }
  | { scrollTo(options: { y: number; animated?: boolean }): void }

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
