import { hasFigures, isUnread } from '@/core/profiles/isUnread'
import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'
import { keysOfRows } from '@/ui/PageList/keysOfRows'

/** What the list of a portfolio scrolls through: each part of a key's block is a row of its own. */
export type PortfolioRow = { id: string } & (
  | { type: 'key'; summary: ProfileKeySummary; isExpanded: boolean }
  | { type: 'titles' }
  | { type: 'asset'; asset: ProfileAsset }
  /** Where everything is too small for a user who hides that, there still is something. */
  | { type: 'empty'; isAllSmall: boolean }
  | { type: 'notes'; summary: ProfileKeySummary }
)

/** Leaves out what the user hides. */
type Sort = (assets: readonly ProfileAsset[]) => ProfileAsset[]

// One coin can lie in several wallets of a key, and be held and bet on at once.
const idOf = ({ key_id, wallet, symbol, extra, amount }: ProfileAsset) =>
  [key_id, wallet, symbol, extra, amount < 0 ? 's' : 'l'].join(' ')

const assetRow = (asset: ProfileAsset): PortfolioRow => ({ type: 'asset', id: idOf(asset), asset })

function assetRows(all: readonly ProfileAsset[], sort: Sort, place = ''): PortfolioRow[] {
  const assets = sort(all)
  if (assets.length === 0) {
    return [{ type: 'empty', id: `empty ${place}`, isAllSmall: all.length > 0 }]
  }
  return [{ type: 'titles', id: `titles ${place}` }, ...assets.map(assetRow)]
}

const notesRow = (summary: ProfileKeySummary): PortfolioRow => ({
  type: 'notes',
  id: `notes ${summary.key_id}`,
  summary,
})

const withOwnIds = (rows: PortfolioRow[]) => {
  const ids = keysOfRows(rows)
  return rows.map((row, at) => (row.id === ids[at] ? row : { ...row, id: ids[at]! }))
}

const allKeysAreSmall: PortfolioRow[] = [{ type: 'empty', id: 'empty', isAllSmall: true }]

/** One block for each key: its head, what it holds while it is open, and what it needs. */
export function rowsOfKeys(
  keys: readonly ProfileKeySummary[],
  isExpanded: (keyId: string) => boolean,
  sort: Sort,
) {
  if (keys.length === 0) return allKeysAreSmall
  return withOwnIds(
    keys.flatMap(summary => {
      const { key_id } = summary
      const isOpen = isExpanded(key_id)
      return [
        { type: 'key', id: key_id, summary, isExpanded: isOpen },
        ...(isOpen && !isUnread(summary) ? assetRows(summary.assets ?? [], sort, key_id) : []),
        notesRow(summary),
      ] satisfies PortfolioRow[]
    }),
  )
}

/** What all keys hold, in one list. */
export const rowsOfAssets = (keys: readonly ProfileKeySummary[], sort: Sort) =>
  withOwnIds(
    hasFigures(keys)
      ? assetRows(
          keys.flatMap(({ assets = [] }) => assets),
          sort,
        )
      : keys.map(notesRow),
  )

const MOST_OPEN_KEYS = 2
const MOST_OPEN_ASSETS = 10

/** Whether the blocks of a portfolio are closed at first, so that it can be taken in at a glance. */
export function startsCollapsed(keys: readonly ProfileKeySummary[]) {
  const assets = keys.reduce((sum, { assets = [] }) => sum + assets.length, 0)
  return keys.length > MOST_OPEN_KEYS || (keys.length > 1 && assets > MOST_OPEN_ASSETS)
}
