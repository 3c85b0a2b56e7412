import type { FlashListRef } from '@shopify/flash-list'
import { useEffect, useEffectEvent, type RefObject } from 'react'
import { MainTabs, SCREEN } from '@/app/routes'
import { isTabAtStart } from '@/core/navigation/navigation'
import { isScreenCovered } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { startTour, wasTourShown } from '@/features/onboarding/shared/startTour'
import type { PostRecord } from '../api/posts'
import { FLOAT_ROOM } from './NewPostFloat'

const AFTER_FIRST_POSTS = 500

/** Shows once what likes and posts earn, as soon as there is a post to like. */
export function useTimelineAppTour(
  list: RefObject<FlashListRef<PostRecord> | null>,
  hasPosts: boolean,
) {
  const isCovered = useCell(isScreenCovered)
  const begin = useEffectEvent(() => {
    if (wasTourShown('TimelinePromotion') || !isTabAtStart(MainTabs.Timeline, SCREEN.Timeline))
      return
    // The tour points at the bar at the end of the first post, which must not lie beneath the float.
    void list.current?.scrollToIndex({ index: 0, viewPosition: 1, viewOffset: FLOAT_ROOM })
    startTour('TimelinePromotion')
  })
  useEffect(() => {
    if (!hasPosts || isCovered) return
    const timer = setTimeout(begin, AFTER_FIRST_POSTS)
    return () => clearTimeout(timer)
  }, [hasPosts, isCovered])
}
