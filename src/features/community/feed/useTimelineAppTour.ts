import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useEffectEvent, type RefObject } from 'react'
import { MainTabs, SCREEN } from '@/app/routes'
import { isTabAtStart } from '@/core/navigation/navigation'
import { isScreenCovered } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { startTour, wasTourShown } from '@/features/onboarding/shared/startTour'
import type { PostRecord } from '../api/posts'

const AFTER_FIRST_POSTS = 500
/** What floats over the end of the list would hide the bar below the post. */
const ABOVE_FLOAT = 90

/** Shows once what likes and posts earn, as soon as there is a post to like. */
export function useTimelineAppTour(
  list: RefObject<FlashListRef<PostRecord> | null>,
  hasPosts: boolean,
) {
  const isCovered = useCell(isScreenCovered)
  const begin = useEffectEvent(() => {
    if (wasTourShown('TimelinePromotion') || !isTabAtStart(MainTabs.Timeline, SCREEN.Timeline))
      return
    // The tour points at the bar at the end of the first post.
    void list.current?.scrollToIndex({ index: 0, viewPosition: 1, viewOffset: ABOVE_FLOAT })
    startTour('TimelinePromotion')
  })
  useEffect(() => {
    if (!hasPosts || isCovered) return
    const timer = setTimeout(begin, AFTER_FIRST_POSTS)
    return () => clearTimeout(timer)
  }, [hasPosts, isCovered])
}
