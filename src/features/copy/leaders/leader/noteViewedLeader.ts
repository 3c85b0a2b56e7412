import { cellStore, RecentlyViewedCopyLeaders } from '@/core/state/cells'
import type { LeaderPortfolio } from '../api/leader'

/** Remembers a leader in profit, to be suggested later. Who was seen before keeps their place. */
export function noteViewedLeader({ id, asset_summary }: LeaderPortfolio) {
  const profit = asset_summary?.['1000']?.profit ?? 0
  if (profit <= 0) return
  cellStore.set(RecentlyViewedCopyLeaders, viewed =>
    viewed.some(leader => leader.id === id)
      ? viewed.map(leader => (leader.id === id ? { id, profit } : leader))
      : [...viewed, { id, profit }],
  )
}
