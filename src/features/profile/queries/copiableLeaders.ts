import { quietDataOrThrow } from '@/core/http/results'
import { useLoad } from '@/core/query/useLoad'
import {
  apiFetchLeaderCopiableKeys,
  type CopiableLeaderKey,
} from '@/features/copy/leaders/api/leader'

const profitOf = ({ all_time_profit = 0 }: CopiableLeaderKey) => all_time_profit

/** As whom somebody can be copied, the most profitable first. Nobody hears of a failure who didn't ask. */
export const useCopiableLeaders = (userId: string) =>
  useLoad({
    queryKey: ['copiableLeaders', userId],
    queryFn: async () =>
      ((await quietDataOrThrow(apiFetchLeaderCopiableKeys(userId))) ?? []).sort(
        (one, other) => profitOf(other) - profitOf(one),
      ),
  })
