import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { dataOr } from '@/core/http/results'
import { useLoadOf } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { apiFetchKeySummary, type KeyPeriodSummary, type KeySummaryPeriod } from '../api/keySummary'

const byBalance = (rows: KeyPeriodSummary[]) =>
  [...rows].sort((a, b) => (b.balance ?? 0) - (a.balance ?? 0))

/**
 * What each key of a user did over a period, the richest first. The rows of the period before stay until
 * there are others; each says itself when it began and ended.
 */
export function useKeySummaries(userId: string, period: KeySummaryPeriod) {
  const viewerId = useSignedInId()
  const options = {
    queryKey: ['keySummary', viewerId, userId, period],
    queryFn: () => dataOr(apiFetchKeySummary(userId, period), []),
    select: byBalance,
    enabled: userId !== '',
    gcTime: 0,
  }
  const query = useQuery(options)
  const { data, isFetching } = query
  const [rows, setRows] = useState(data)
  if (data && data !== rows) setRows(data)
  const { failure, refetch } = useLoadOf(options, query)
  return { rows, isLoading: isFetching && !failure, failure, refetch }
}
