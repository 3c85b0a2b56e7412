import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import { SECOND } from '@/core/config/time'
import { breakTouches } from '@/ui/platform/TouchBreak'

/**
 * Breaks touches off when a reload gives rows other places: a finger that is on its way would meet another row.
 * Whoever has just chosen an order expects that, and may press again at once.
 */
export function useSteadyRows(order?: string, chosenBy?: string) {
  const { isFocused } = useNavigation()
  const last = useRef({ order, chosenBy, chosenAt: -Infinity })
  useEffect(() => {
    const now = performance.now()
    const { current } = last
    const chosenAt = chosenBy === current.chosenBy ? current.chosenAt : now
    const isMoved = current.order !== undefined && order !== undefined && order !== current.order
    if (isMoved && now - chosenAt > SECOND && isFocused()) breakTouches()
    last.current = { order, chosenBy, chosenAt }
  }, [order, chosenBy, isFocused])
}
