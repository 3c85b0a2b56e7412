import { atom, getDefaultStore } from 'jotai'
import { makeMutable } from 'react-native-reanimated'
import type { AppTourAction, AppTourNode, GuideId, GuideKey } from './appTour'
import { FeedType } from './feedType'

/** Reads and writes cells from outside components. */
export const cellStore = getDefaultStore()

// What several screens share while the app runs. Nothing here outlives the run.
export const currentLeaderbaordTab = atom('main')
export const supportAlertCountKey = atom(0)
/** The press whose Help is still on its way. */
export const awaitedHelp = atom<object | undefined>(undefined)
/** False while a newly registered key still has to be pointed out on the own profile. */
export const hasSeenNewKeyTooltipKey = atom(false)
export const hasSeenNewCopyTradingKey = atom(false)
/** Whether that new copy has begun with what its leader holds. */
export const isNewCopyMirrored = atom(false)
export const RecentlyViewedCopyLeaders = atom<{ id: string; profit: number }[]>([])
export const isSawNativeUpdateBox = atom(false)
export const currentTimelineFeedType = atom(FeedType.All)

/** Forgets what belongs to one account: a new copy that it wasn't greeted for yet, and what support has answered. */
export function forgetAccount() {
  cellStore.set(hasSeenNewCopyTradingKey, false)
  cellStore.set(supportAlertCountKey, 0)
}

/** The functions that close the sheets on display. */
export const openSheets = atom<(() => void)[]>([])
/** How many windows lie over everything: alerts, dialogs, menus, enlarged pictures. One that is due counts. */
export const openWindows = atom(0)
/** Whether the user has anything else before them than the screen: nothing may come unasked then. */
export const isScreenCovered = atom(
  get => get(openSheets).length > 0 || get(openWindows) > 0 || get(isVisibleGuide),
)

/** The colour of a screen that isn't as light or dark as the theme: the strip below it takes it on. */
export const screenGround = atom<string | undefined>(undefined)

/** A tour has been asked for, and isn't over. */
export const isVisibleGuide = atom(false)
/** A tour lies over everything but the alerts. */
export const isTourInFront = atom(false)
export const currentGuideKey = atom<GuideKey | undefined>(undefined)
/** Where the elements of the tours are, for the render thread. */
export const guideNodes = atom(makeMutable<AppTourNode[]>([]))
export const guideActions = atom<AppTourAction[]>([])
/** The tour's last move, and the step that it went to. */
export const currentGuideState = atom<
  { scene: { id: GuideId }; state: 'onPrevious' | 'onNext' | 'onFinish' } | undefined
>(undefined)
