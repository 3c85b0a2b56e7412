import type { RankFilter } from '@/features/rankings/api/rank'
import type { OwnRank } from '../shared/rows/ownRank'
import { OwnRow } from '../shared/rows/OwnRankRow'

/** The user's own place, for the top of a list in which it takes scrolling to be found. */
export const renderMyRankItem = (
  ownRank: OwnRank | undefined,
  { period, sortType }: RankFilter,
) => <OwnRow {...ownRank} itemType="me" rankType={period} scoreType={sortType} />
