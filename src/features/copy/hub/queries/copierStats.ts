import { queryOptions, useQuery } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { apiGetCopierStats, type CopierStats } from '@/features/copy/bots/api/copierStats'

const copierStats = queryOptions({
  queryKey: QueryCacheKeys.copyBot.getCopierStats(),
  queryFn: () => dataOr<Partial<CopierStats>>(apiGetCopierStats(), {}),
})

/** How copying goes for everybody who does it. */
export function useQueryGetCopierStats() {
  const { data } = useQuery(copierStats)
  return { data, failure: useFailure(copierStats.queryKey) }
}
