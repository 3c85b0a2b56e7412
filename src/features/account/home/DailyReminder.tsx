/*
 * Wraps its child in a tooltip that is due as long as the date stored for the user is not today's.
 * Both dates are UTC and taken from the service's time, and the stored one is written on
 * dismissal, which settles the matter until the next day.
 */
import { SECOND } from '@/core/config/time'
import { utcDate } from '@/core/display/dates'
import { formatComma } from '@/core/display/numbers'
import { serviceTime } from '@/core/http/serviceTime'
import { useSignedInId } from '@/core/session/currentUser'
import { useStoredString } from '@/core/storage/bindings'
import { userStore } from '@/core/storage/store'
import { getMessage } from '@/i18n/getMessage'
import { useLanguage } from '@/i18n/language'
import type { ObservedChild } from '@/ui/shared/Observed'
import { useOverTime } from '@/ui/shared/useOverTime'
import { ZelToolTipAutoWrapper } from '@/ui/ZelToolTipAutoWrapper/ZelToolTipAutoWrapper'

type Props = { points: number; children: ObservedChild }

/** Tells once a day how many points are there to collect. */
export function DailyReminder({ points, children }: Props) {
  const { language } = useLanguage()
  // Kept in the signed-in user's own store, so one account's reminder does not use up another's.
  const [lastShownDate, setLastShownDate] = useStoredString(
    'user.lp.lastShownDate',
    userStore(useSignedInId()),
  )
  const today = useOverTime(() => utcDate(serviceTime()))

  // The key changes with the date, so a new day mounts a fresh tooltip. On dismissal the date is
  // taken anew: a tooltip closed after midnight UTC counts for the new day.
  return (
    <ZelToolTipAutoWrapper
      key={today}
      id="account_header_lp"
      type="simple"
      content={getMessage('Account.Account.point.label.daily', { amount: formatComma(points) })}
      isSatisfied={lastShownDate !== today}
      isAlwaysVisible
      // Below, it would cover the next row.
      isAlwaysTop
      duration={7 * SECOND}
      minWidth={language === 'ko' ? 100 : 110}
      onDismiss={() => setLastShownDate(utcDate(serviceTime()))}
    >
      {children}
    </ZelToolTipAutoWrapper>
  )
}
