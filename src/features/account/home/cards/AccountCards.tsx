import { StyleSheet, View } from 'react-native'
import { together } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { note, useIsNoted } from '@/core/storage/notes'
import { userStore } from '@/core/storage/store'
import { spacing } from '@/core/theme/theme'
import { useCacheUserDailyEarning } from '@/features/copy/shared/queries/earnings'
import type { DailyReportRecord } from '@/features/notifications/api/dailyReport'
import { useCacheDailyReport } from '@/features/notifications/queries/dailyReport'
import { useShortWait } from '@/ui/shared/useShortWait'
import { useImportantAlerts } from '../../shared/alerts/useImportantAlerts'
import { AccountDailyReport } from './AccountDailyReport'
import { AccountEmptyThumbnailAndFlag } from './AccountEmptyThumbnailAndFlag'
import { AccountImportantAlerts } from './AccountImportantAlerts'
import { AccountNoApi } from './AccountNoApi'
import { AccountUpdate } from './AccountUpdate'
import { useNativeAlert } from './useNativeAlert'

/** The card that asks for a picture is the least of them, and stands beside one other at most. */
const MOST_CARDS = 2

const SET_UP_NEVER = 'user.never.setup.flag'

/** Whether to wait with the page for its cards: one after the other, they would push it down again and again. */
export function useAwaitsCards(me?: MeRecord) {
  const userId = useSignedInId()
  const { isLoading } = useImportantAlerts()
  // Today's report, or what the days before it suggest.
  const { data, failure } = together({
    report: useCacheDailyReport(userId),
    earnings: useCacheUserDailyEarning(userId),
  })
  const isReportComing = Boolean(me?.active_exchanges?.length) && !data && !failure
  return useShortWait(isLoading || isReportComing)
}

type Props = { me?: MeRecord; report?: DailyReportRecord; isWaiting: boolean }

/** What asks the user to look at something, or to do something. */
export function AccountCards({ me, report, isWaiting }: Props) {
  const { alertList } = useImportantAlerts()
  const { currentVersion, needToShowNativeUpdate, handleClose } = useNativeAlert()
  const store = userStore(useSignedInId())
  const isSetUpNever = useIsNoted(SET_UP_NEVER, store)

  // An empty answer has no id, and says nothing of what the user lacks.
  const isKnown = Boolean(me?.id)
  const hasNoExchange = isKnown && !me?.active_exchanges?.length
  const hasNoLook = isKnown && !me?.thumbnail && !me?.flags?.length && !isSetUpNever
  const hasAlerts = alertList.length > 0
  const shown = [hasAlerts, report, hasNoExchange, hasNoLook, needToShowNativeUpdate]
  const count = shown.filter(Boolean).length
  // An alert that the tab bar shows can't wait.
  if (isWaiting ? !hasAlerts : count === 0) return null

  return (
    <View style={styles.cards}>
      <AccountImportantAlerts alertList={alertList} />
      {!isWaiting && (
        <>
          {report && <AccountDailyReport report={report} />}
          {hasNoExchange && <AccountNoApi />}
          {hasNoLook && count <= MOST_CARDS && (
            <AccountEmptyThumbnailAndFlag handleClose={() => note(SET_UP_NEVER, store)} />
          )}
          {needToShowNativeUpdate && (
            <AccountUpdate currentVersion={currentVersion} handleClose={handleClose} />
          )}
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ cards: { gap: spacing.spacing_10 } })
