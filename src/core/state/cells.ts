import { atom, getDefaultStore } from 'jotai'
import type { SharedValue } from 'react-native-reanimated'
import type { AppTourAction, AppTourNode, GuideId } from './appTour'

/** Reads and writes cells from outside components. */
export const cellStore = getDefaultStore()

// What several screens share while the app runs. Nothing here outlives the run.
export const currentLeaderbaordTab = atom('main')
export const supportAlertCountKey = atom(0)
/** False while a newly registered key still has to be pointed out on the own profile. */
export const hasSeenNewKeyTooltipKey = atom(false)
export const hasSeenNewCopyTradingKey = atom(false)
export const RecentlyViewedCopyLeaders = atom<{ id: string; profit: number }[]>([])
export const isSawNativeUpdateBox = atom(false)
export const currentTimelineFeedType = atom<'featured' | 'all' | 'subscribed'>('all')

// The link to the wallet app. Its secrets live in these cells only.
export const DAppKeyPair = atom<{ publicKey: Uint8Array; secretKey: Uint8Array } | undefined>(
  undefined,
)
export const DAppSharedSecret = atom<Uint8Array | undefined>(undefined)
export const DAppSession = atom<unknown>(undefined)
export const PhantomWalletPublicKey = atom<string | undefined>(undefined)

/** Forgets what belongs to one account: its link to the wallet, and a new copy that it wasn't greeted for yet. */
export function forgetAccount() {
  cellStore.set(hasSeenNewCopyTradingKey, false)
  cellStore.set(DAppKeyPair, undefined)
  cellStore.set(DAppSharedSecret, undefined)
  cellStore.set(DAppSession, undefined)
  cellStore.set(PhantomWalletPublicKey, undefined)
}

/** The functions that close the sheets on display. */
export const openSheets = atom<(() => void)[]>([])

/** The colour of a screen that isn't as light or dark as the theme: the strip below it takes it on. */
export const screenGround = atom<string | undefined>(undefined)

export const isVisibleGuide = atom(false)
export const currentGuideKey = atom<'ApiRegister' | 'TimelinePromotion' | undefined>(undefined)
/** The list of the tour player, once that is there. */
export const guideNodes = atom<SharedValue<AppTourNode[]> | undefined>(undefined)
export const guideActions = atom<AppTourAction[]>([])
/** The tour's last move, and the step that it went to. */
export const currentGuideState = atom<
  { scene: { id: GuideId }; state: 'onPrevious' | 'onNext' | 'onFinish' } | undefined
>(undefined)
