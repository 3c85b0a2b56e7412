import { useQuery } from '@tanstack/react-query'
import { quietDataOrThrow } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import {
  apiFetchLeaderCopiableKeys,
  type CopiableLeaderKey,
} from '@/features/copy/leaders/api/leader'

const profitOf = ({ all_time_profit = 0 }: CopiableLeaderKey) => all_time_profit

/** As whom somebody can be copied, the most profitable first. Nobody hears of a failure who didn't ask. */
export function useCopiableLeaders(userId: string) {
  const queryKey = ['copiableLeaders', userId]
  const { data, error, refetch } = useQuery({
    queryKey,
    queryFn: async () =>
      ((await quietDataOrThrow(apiFetchLeaderCopiableKeys(userId))) ?? []).sort(
        (one, other) => profitOf(other) - profitOf(one),
      ),
  })
  const failure = useFailure(queryKey)
  return { leaders: data, failure: failure ?? error, refetch }
}
