import { RecentlyViewedCopyLeaders } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useBookmarkedLeader } from '@/features/copy/leaders/queries/bookmarkedLeader'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import { usePick } from './usePick'

/** A leader in profit whom the user has marked, or else seen lately. Nobody copies themselves. */
export function useSuggestedLeader() {
  const pick = usePick()
  const { leader, isMineLeader } = useCopyLeader()
  const { positiveBookmarkedLeader = [] } = useBookmarkedLeader()
  const viewed = useCell(RecentlyViewedCopyLeaders)
  // Until then, any of them may be the user.
  if (!leader) return undefined

  const isFit = ({ id, profit }: { id: string; profit: number }) => profit > 0 && !isMineLeader(id)
  const marked = pick(
    positiveBookmarkedLeader
      .map(({ target_id, current_profit }) => ({ id: target_id, profit: current_profit }))
      .filter(isFit),
  )
  if (marked) return { ...marked, from: 'bookmark' as const }
  const seen = pick(viewed.filter(isFit))
  return seen && { ...seen, from: 'recent' as const }
}
