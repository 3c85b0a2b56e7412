import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'
import { keysOfRows } from '@/ui/PageList/keysOfRows'

/** What the list of a portfolio scrolls through: each part of a key's block is a row of its own. */
export type PortfolioRow = { id: string } & (
  | { type: 'key'; summary: ProfileKeySummary; isExpanded: boolean }
  | { type: 'titles' }
  | { type: 'asset'; asset: ProfileAsset }
  | { type: 'empty' }
  | { type: 'notes'; summary: ProfileKeySummary }
)

// One coin can lie in several wallets of a key, and be held and bet on at once.
const idOf = ({ key_id, wallet, symbol, extra, amount }: ProfileAsset) =>
  [key_id, wallet, symbol, extra, amount < 0 ? 's' : 'l'].join(' ')

const assetRow = (asset: ProfileAsset): PortfolioRow => ({ type: 'asset', id: idOf(asset), asset })

function assetRows(assets: readonly ProfileAsset[], place = ''): PortfolioRow[] {
  if (assets.length === 0) return [{ type: 'empty', id: `empty ${place}` }]
  return [{ type: 'titles', id: `titles ${place}` }, ...assets.map(assetRow)]
}

const withOwnIds = (rows: PortfolioRow[]) => {
  const ids = keysOfRows(rows)
  return rows.map((row, at) => (row.id === ids[at] ? row : { ...row, id: ids[at]! }))
}

type Sort = (assets?: readonly ProfileAsset[]) => ProfileAsset[]

/** One block for each key: its head, what it holds while it is open, and what it needs. */
export const rowsOfKeys = (
  keys: readonly ProfileKeySummary[],
  isExpanded: (keyId: string) => boolean,
  sort: Sort,
) =>
  withOwnIds(
    keys.flatMap(summary => {
      const { key_id } = summary
      const isOpen = isExpanded(key_id)
      return [
        { type: 'key', id: key_id, summary, isExpanded: isOpen },
        ...(isOpen ? assetRows(sort(summary.assets), key_id) : []),
        { type: 'notes', id: `notes ${key_id}`, summary },
      ] satisfies PortfolioRow[]
    }),
  )

/** What all keys hold, in one list. */
export const rowsOfAssets = (keys: readonly ProfileKeySummary[], sort: Sort) =>
  withOwnIds(assetRows(sort(keys.flatMap(({ assets = [] }) => assets))))

const MOST_OPEN_KEYS = 2
const MOST_OPEN_ASSETS = 10

/** Whether the blocks of a portfolio are closed at first, so that it can be taken in at a glance. */
export function startsCollapsed(keys: readonly ProfileKeySummary[]) {
  const assets = keys.reduce((sum, { assets = [] }) => sum + assets.length, 0)
  return keys.length > MOST_OPEN_KEYS || (keys.length > 1 && assets > MOST_OPEN_ASSETS)
}
