import { createContext, use } from 'react'
import type { LeaderboardTabType } from './tabs'
import type { ScrollHandle } from './useWayUp'

/** What the main screen gives each of its pages. */
export type LeaderboardPageProps = {
  currentTab: LeaderboardTabType
  setRef: (handle: ScrollHandle | null) => void
  onScrollYChange: (offset: number) => void
}

export const ScrollList = createContext<(type: LeaderboardTabType) => void>(() => {})

/** Moves the pager to the page of a type. A sheet is drawn elsewhere and needs it as a property. */
export const useScrollList = () => use(ScrollList)
