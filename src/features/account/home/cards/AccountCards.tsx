import { StyleSheet, View } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { note, useIsNoted } from '@/core/storage/notes'
import { userStore } from '@/core/storage/store'
import { spacing } from '@/core/theme/theme'
import type { DailyReportRecord } from '@/features/notifications/api/dailyReport'
import { breakTouches } from '@/ui/platform/TouchBreak'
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

/** What lies below a card comes up under the finger. */
const closing = (close: () => void) => () => {
  breakTouches()
  close()
}

type Props = { me?: MeRecord; report?: DailyReportRecord }

/** What asks the user to look at something, or to do something. */
export function AccountCards({ me, report }: Props) {
  const { alertList } = useImportantAlerts()
  const { currentVersion, needToShowNativeUpdate, handleClose } = useNativeAlert()
  const store = userStore(useSignedInId())
  const isSetUpNever = useIsNoted(SET_UP_NEVER, store)

  // An empty answer has no id, and says nothing of what the user lacks.
  const isKnown = Boolean(me?.id)
  const hasNoExchange = isKnown && !me?.active_exchanges?.length
  const hasNoLook = isKnown && !me?.thumbnail && !me?.flags?.length && !isSetUpNever
  const shown = [alertList.length > 0, report, hasNoExchange, hasNoLook, needToShowNativeUpdate]
  const count = shown.filter(Boolean).length
  if (count === 0) return null

  return (
    <View style={styles.cards}>
      <AccountImportantAlerts alertList={alertList} />
      {report && <AccountDailyReport report={report} />}
      {hasNoExchange && <AccountNoApi />}
      {hasNoLook && count <= MOST_CARDS && (
        <AccountEmptyThumbnailAndFlag handleClose={closing(() => note(SET_UP_NEVER, store))} />
      )}
      {needToShowNativeUpdate && (
        <AccountUpdate currentVersion={currentVersion} handleClose={closing(handleClose)} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ cards: { gap: spacing.spacing_10 } })
