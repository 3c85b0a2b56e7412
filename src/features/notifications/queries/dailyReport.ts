import { queryOptions } from '@tanstack/react-query'
import { utcDate } from '@/core/display/dates'
import { numberOf } from '@/core/display/decimals'
import { ApiFailure, quietDataOrThrow } from '@/core/http/results'
import { reload } from '@/core/query/reload'
import { useLoad, type Load } from '@/core/query/useLoad'
import { signedInId, useSignedInId } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { ofUser } from '@/core/session/userQuery'
import { useEffectAfterMount } from '@/ui/shared/useEffectAfterMount'
import { useTimeAtFocus } from '@/ui/shared/useTimeAtFocus'
import { apiGetDailyReport, type DailyReportRecord } from '../api/dailyReport'

const reportOf = (userId: string, reportId: string) =>
  queryOptions({
    queryKey: ['dailyReport', userId, reportId],
    ...ofUser(userId, async () => (await quietDataOrThrow(apiGetDailyReport(reportId))) ?? {}),
  })

/** Looks for a newer report; worth waiting for, since it always settles. */
export const reloadLatestReport = () => reload(reportOf(signedInId(), ''))

const isReport = (record?: Partial<DailyReportRecord>): record is DailyReportRecord =>
  record?.created_at !== undefined

/** One report of a user, the latest without an id. That there is none counts as a failure. */
export function useCacheDailyReport(userId: string, reportId = ''): Load<DailyReportRecord> {
  const { data, failure, refetch } = useLoad(reportOf(userId, reportId))
  return isReport(data)
    ? { data, refetch }
    : { failure: data ? new ApiFailure() : failure, refetch }
}

/**
 * Today's report, for whoever has an exchange that it can be about. Until there is one, each time that the
 * screen comes into view looks for it.
 */
export function useTodaysReport() {
  const { me } = useMe()
  const { data, refetch } = useCacheDailyReport(useSignedInId())
  const now = useTimeAtFocus()
  // The next day's may come while the screen stays in view.
  const isOfToday = data !== undefined && utcDate(numberOf(data.created_at) * 1000) >= utcDate(now)

  useEffectAfterMount(() => {
    if (!isOfToday) void refetch()
  }, [now])

  return { report: isOfToday && me?.active_exchanges?.length ? data : undefined, refetch }
}
