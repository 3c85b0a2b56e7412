/*
 * Gathers the stored preferences into one flat object, with defaults for what was never set: the
 * highest balances first, nothing hidden, no details.
 */
import { AssetSort, KeySort, KeysListViewMode, usePreferences } from '@/core/storage/usePreferences'

/** How the user wants to see portfolios, their own and those of others. */
export function usePortfolioView() {
  const preferences = usePreferences()
  // A default replaces `undefined` only. An unknown stored sort passes through, and the sorting
  // functions have their own fallback for it.
  const { keySort = KeySort.CurrentBalance } = preferences.KeySort
  const { keySortDirection = 'desc' } = preferences.KeySortDirection
  const { assetSort = AssetSort.CurrentAmount } = preferences.AssetSort
  const { assetSortDirection = 'desc' } = preferences.AssetSortDirection
  const { hideSmallBalances: hidesSmall = false } = preferences.HideSmallBalances
  const { showDetailedAssets: isDetailed = false } = preferences.ShowDetailedAssets
  // Without a stored mode this is false, and keys are shown.
  const showsAssets = preferences.KeysListViewMode.keysListViewMode === KeysListViewMode.Assets
  return {
    keySort,
    keySortDirection,
    assetSort,
    assetSortDirection,
    hidesSmall,
    isDetailed,
    showsAssets,
  }
}
