import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'

/** Whether two records, however far apart in time, are of the same holding. */
export const isSameAsset = (one: ProfileAsset) => (other: ProfileAsset) =>
  one.key_id === other.key_id &&
  one.symbol === other.symbol &&
  one.wallet === other.wallet &&
  one.extra === other.extra &&
  one.is_position === other.is_position &&
  one.amount < 0 === other.amount < 0

/** An asset as its portfolio has it now; as it was, where it is gone or can't be told from another. */
export function latestOf(asset: ProfileAsset, keys: readonly ProfileKeySummary[] = []) {
  const found = keys.flatMap(({ assets = [] }) => assets).filter(isSameAsset(asset))
  return found.length === 1 ? found[0]! : asset
}
