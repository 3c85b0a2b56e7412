import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { backButton } from '@/core/device/backButton'
import { useTabPress } from '@/core/navigation/useTabPress'
import type { LeaderboardTabType } from './tabs'

/** The list or scroll view of a page, to be sent back to its top. */
export type ScrollHandle =
  | { scrollToOffset(options: { offset: number; animated?: boolean }): void }
  | { scrollTo(options: { y: number; animated?: boolean }): void }

type Place = { handle?: ScrollHandle | null; y: number }

const AT_TOP = 10

function scrollToTop(handle?: ScrollHandle | null) {
  if (!handle) return
  if ('scrollToOffset' in handle) handle.scrollToOffset({ offset: 0, animated: true })
  else handle.scrollTo({ y: 0, animated: true })
}

/**
 * The back button and a press on the leaderboard's own tab go to the top of the page in view, and from
 * there to the home page. Each page tells its list and how far that is scrolled.
 */
export function useWayUp(currentTab: LeaderboardTabType, openHome: () => void) {
  const isFocused = useIsFocused()
  const places = useRef(new Map<LeaderboardTabType, Place>())
  const placeOf = (type: LeaderboardTabType) => places.current.get(type) ?? { y: 0 }

  const goUp = () => {
    const { handle, y } = placeOf(currentTab)
    if (!handle) return false
    if (y > AT_TOP) scrollToTop(handle)
    else if (currentTab === 'home') return false
    else openHome()
    return true
  }
  const goBack = useEffectEvent(goUp)
  useEffect(() => {
    if (isFocused) return backButton.listen(() => goBack())
  }, [isFocused])
  useTabPress(() => {
    goUp()
    scrollToTop(placeOf('home').handle)
  })

  return {
    setHandle: (type: LeaderboardTabType, handle: ScrollHandle | null) =>
      void places.current.set(type, { ...placeOf(type), handle }),
    setScrollY: (type: LeaderboardTabType, y: number) =>
      void places.current.set(type, { ...placeOf(type), y }),
  }
}
