import { useState } from 'react'
import { makeMutable, useDerivedValue, type SharedValue } from 'react-native-reanimated'
import { LEADERBOARD_SCROLL_Y_OPTION_200 } from '@/features/rankings/shared/layout'

/**
 * How far each board is scrolled, and how far that in view is. On the way between two boards the value goes
 * from one to the other, so that the header folds with the finger and doesn't jump when a page rests.
 */
export function useBoardOffsets(boards: string[], scrollX: SharedValue<number>) {
  const [offsets, setOffsets] = useState<ReadonlyMap<string, SharedValue<number>>>(new Map())
  const added = boards.filter(board => !offsets.has(board))
  if (added.length > 0) {
    setOffsets(new Map([...offsets, ...added.map(board => [board, makeMutable(0)] as const)]))
  }
  const inOrder = boards.flatMap(board => offsets.get(board) ?? [])

  const scrollY = useDerivedValue(() => {
    const page = scrollX.get()
    const before = inOrder[Math.floor(page)]?.get() ?? 0
    const part = page - Math.floor(page)
    if (part === 0) return before
    const behind = inOrder[Math.ceil(page)]?.get() ?? 0
    // Beyond that nothing moves any more.
    const from = Math.min(before, LEADERBOARD_SCROLL_Y_OPTION_200)
    const to = Math.min(behind, LEADERBOARD_SCROLL_Y_OPTION_200)
    return from + (to - from) * part
  })
  return { offsets: inOrder, scrollY }
}
