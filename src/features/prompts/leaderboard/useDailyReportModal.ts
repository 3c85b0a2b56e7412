import { useSignedInId } from '@/core/session/currentUser'
import { useLocalStoreByUserId } from '@/core/storage/useLocalStoreByUserId'
import { useCacheDailyReport } from '@/features/notifications/queries/dailyReport'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { EventSTEP } from './leaderboardEvents'
import { useEventStep, type LeaderboardEvents } from './useLeaderboardEvents'

/** Shows the report that a notification is about, else the latest one, once. */
export function useDailyReportModal(
  events: LeaderboardEvents,
  reportId: string,
  sheet: Sheet<string>,
) {
  const userId = useSignedInId()
  const { data: report, failure } = useCacheDailyReport(userId, reportId)
  const { neverAgainEvents: seen } = useLocalStoreByUserId('DailyReport', userId || undefined)

  const prompt = () => {
    if (!userId) return null
    if (reportId) return () => sheet.open(reportId)
    if (failure || (report && seen.includes(String(report.created_at)))) return null
    return report?.user_id === userId ? () => sheet.open('') : undefined
  }
  return useEventStep(events, EventSTEP.STEP_3, prompt())
}
