/*
 * Loads the statistics about copying as one query, whose key names no user, so that all its
 * readers share one cache entry.
 */
import { queryOptions } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useLoad } from '@/core/query/useLoad'
import { apiGetCopierStats, type CopierStats } from '@/features/copy/bots/api/copierStats'

const copierStats = queryOptions({
  queryKey: QueryCacheKeys.copyBot.getCopierStats(),
  // The fallback is `{}`, so readers must expect any figure to be missing.
  queryFn: () => dataOr<Partial<CopierStats>>(apiGetCopierStats(), {}),
})

/** How copying goes for everybody who does it. */
export const useQueryGetCopierStats = () => useLoad(copierStats)
