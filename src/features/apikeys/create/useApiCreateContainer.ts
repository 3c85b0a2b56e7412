import { useEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { GuideId } from '@/core/state/appTour'
import { currentGuideState } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useCoordinate } from '@/ui/shared/geometry'

/** Keeps what the app tour points at on the screen in view, and the tour's marks on it while it scrolls. */
export function useApiCreateContainer() {
  const scrollViewRef = useRef<ScrollView>(null)
  const scrollGuideDoc = useCoordinate()
  const scrollGuideInput = useCoordinate()
  const move = useCell(currentGuideState)

  useEffect(() => {
    const scrolls = {
      [GuideId.ApiRegisterGuideDoc]: {
        run: () => scrollViewRef.current?.scrollToEnd({ animated: false }),
        // The form has just taken the place of the other tab.
        delay: move?.state === 'onNext' ? 1000 : 200,
      },
      [GuideId.ApiRegisterGuideInput]: {
        run: () => scrollViewRef.current?.scrollTo({ y: 0, animated: false }),
        delay: 200,
      },
    }
    const scroll = Object.entries(scrolls).find(([id]) => id === move?.scene.id)?.[1]
    if (!scroll) return
    const timer = setTimeout(scroll.run, scroll.delay)
    return () => clearTimeout(timer)
  }, [move])

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x, y } = nativeEvent.contentOffset
    scrollGuideDoc.set({ x, y })
    // Its target is measured a moment after the other's.
    setTimeout(() => scrollGuideInput.set({ x, y }), 10)
  }
  return { scrollViewRef, onScroll, scrollGuideDoc, scrollGuideInput }
}
