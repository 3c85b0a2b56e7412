import { queryOptions, useQuery } from '@tanstack/react-query'
import { quietDataOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { setPropertyOfUser } from '@/core/session/setPropertyOfUser'
import { ofUser } from '@/core/session/userQuery'
import { apiGetPoint, type PointRecord } from '../api/point'

const pointOf = (userId: string) =>
  queryOptions({
    queryKey: QueryCacheKeys.point.getPoint(userId),
    ...ofUser(userId, async (): Promise<PointRecord> => {
      const point = await quietDataOrThrow(apiGetPoint())
      if (point) setPropertyOfUser(userId, 'qor_point', point.current_point)
      return point ?? {}
    }),
  })

/** The signed-in user's points and missions, as they are drawn. */
export const usePoint = () => useLoad(pointOf(useSignedInId()))

/** The signed-in user's points, with what else is known of their load. */
export function useQueryGetPoint(enabled = true) {
  const userId = useSignedInId()
  const { data, isLoading, isFetching, refetch } = useQuery({
    ...pointOf(userId),
    enabled: enabled && userId !== '',
  })
  return { data, isLoading, isFetching, refetch }
}
