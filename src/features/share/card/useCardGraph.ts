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

/** All that the chosen items stand on: a card never shows a figure that isn't there yet. */
export function useCardData() {
  const graph = useCardGraph()
  const { myProfile, failure, refetch } = useMyProfile()
  const needsProfile = useCardField('activeItem').some(item => fromProfile.includes(item))
  // An empty answer holds no figure either.
  const isMissing = needsProfile && !myProfile?.id
  return {
    data: isMissing ? undefined : graph.data,
    failure: graph.failure ?? (isMissing ? failure : undefined),
    refetch: () => Promise.all([graph.refetch(), needsProfile && refetch()]),
  }
}
