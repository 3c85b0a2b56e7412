import { filled, together } from '@/core/query/useLoad'
import { useMe } from '@/core/session/useMe'
import { useMyProfile } from '@/core/session/useMyProfile'
import type { GraphPeriod } from '@/features/portfolio/api/graph'
import { useCacheGetUserGraph } from '@/features/portfolio/queries/userGraph'
import { GraphType } from '@/ui/ZelLineChart/types'
import { useCard, useCardField } from './card'
import type { SnsCardItem } from './settings'

const graphTypes: Partial<Record<SnsCardItem, GraphType>> = {
  balance: GraphType.balance,
  earnings: GraphType.pnl,
}
const getGraphType = (item?: SnsCardItem) => (item && graphTypes[item]) ?? GraphType.profit

/** The days that the card tells of. */
export const useCardGraph = () =>
  useCacheGetUserGraph(
    useCard().userId,
    getGraphType(useCardField('activeItem')[0]),
    useCardField('duringDate') as GraphPeriod,
  )

const fromProfile: SnsCardItem[] = ['balance', 'portfolio']

/** All that the front stands on: a card never shows a figure, or hides a name, that isn't there yet. */
export function useCardData() {
  const graph = useCardGraph()
  const me = filled(useMe())
  const profile = filled(useMyProfile())
  const needsProfile = useCardField('activeItem').some(item => fromProfile.includes(item))
  return together({ graph, me, ...(needsProfile && { profile }) })
}
