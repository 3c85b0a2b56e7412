import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'

/** Whether two records, however far apart in time, are of the same holding. */
export const isSameAsset = (one: ProfileAsset) => (other: ProfileAsset) =>
  one.key_id === other.key_id &&
  one.symbol === other.symbol &&
  one.wallet === other.wallet &&
  one.extra === other.extra &&
  one.is_position === other.is_position &&
  one.amount < 0 === other.amount < 0

/**
 * An asset as its portfolio has it now. One that can't be told from another stays as it was, and so does one
 * that `isGone`: sold, closed, or disconnected with its key.
 */
export function latestOf(asset: ProfileAsset, keys?: readonly ProfileKeySummary[]) {
  const holder = keys?.find(({ key_id }) => key_id === asset.key_id)
  // A key without a list doesn't say what lies on it.
  if (!keys || (holder && !holder.assets)) return { asset, isGone: false }
  const found = holder?.assets?.filter(isSameAsset(asset)) ?? []
  return { asset: found.length === 1 ? found[0]! : asset, isGone: found.length === 0 }
}
