import { useEffect, useEffectEvent, type RefObject } from 'react'
import { SECOND } from '@/core/config/time'
import type { ProfileKeySummary } from '@/core/profiles/profile'
import { cellStore, hasSeenNewKeyTooltipKey } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import type { PortfolioListHandle } from '@/features/portfolio/shared/list/PortfolioList'
import { usePortfolioView } from '@/features/portfolio/shared/list/portfolioView'
import { sortKeySummaries } from '@/features/portfolio/shared/sorting'

const READY_AFTER = SECOND

/** Points out a key that was just added, once. */
export function useScrollToNewKey(
  list: RefObject<PortfolioListHandle | null>,
  keyId?: string,
  summaries?: readonly ProfileKeySummary[],
) {
  const hasSeen = useCell(hasSeenNewKeyTooltipKey)
  const { showsAssets, keySort, keySortDirection, hidesSmall } = usePortfolioView()
  const findPlace = () => {
    if (!keyId || hasSeen || showsAssets) return -1
    const shown = sortKeySummaries(summaries, keySort, keySortDirection, hidesSmall)
    return shown.findIndex(({ key_id }) => key_id === keyId)
  }
  const place = findPlace()

  const scroll = useEffectEvent(() => {
    cellStore.set(hasSeenNewKeyTooltipKey, true)
    list.current?.scrollToKey(keyId!)
  })
  useEffect(() => {
    if (place < 0) return
    const timer = setTimeout(() => scroll(), READY_AFTER)
    return () => clearTimeout(timer)
  }, [place])
}
