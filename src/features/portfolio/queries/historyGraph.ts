import { quietDataOrThrow } from '@/core/http/results'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { dailyPoints } from '@/ui/ZelLineChart/dailyPoints'
import { apiFetchUserGraph, GraphPeriod } from '../api/graph'
import { apiGetKeyGraph, type HistoryListType } from '../api/history'

const request = {
  user: (userId: string) => apiFetchUserGraph(userId, GraphPeriod.allTime),
  key: (keyId: string) => apiGetKeyGraph(keyId, GraphPeriod.monthly),
}

/** How what an order history lists has done: a user since the beginning, a key over 30 days. */
export function useHistoryListHeader(id: string, type: HistoryListType) {
  const viewerId = useSignedInId()
  const load = useLoad({
    queryKey: ['historyGraph', viewerId, type, id],
    // The list below tells of a refusal.
    queryFn: async () =>
      (await quietDataOrThrow<{ day: number; score?: number }[]>(request[type](id))) ?? [],
    enabled: id !== '',
  })
  const graphData = load.data && dailyPoints(load.data, ({ score }) => score)
  return { ...load, data: graphData, graphData, isLoading: !graphData }
}
