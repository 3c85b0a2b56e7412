import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { formatComma } from '@/core/display/numbers'
import { useSignedInId } from '@/core/session/currentUser'
import { useStoredString } from '@/core/storage/bindings'
import { userStore } from '@/core/storage/store'
import { getMessage } from '@/i18n/getMessage'
import { useLanguage } from '@/i18n/language'
import type { ObservedChild } from '@/ui/shared/Observed'
import { ZelToolTipAutoWrapper } from '@/ui/ZelToolTipAutoWrapper/ZelToolTipAutoWrapper'

/** The service's day, which is the same everywhere. */
const getUtcDate = () => new Date().toISOString().slice(0, 10)

type Props = { points: number; children: ObservedChild }

/** Tells once a day how many points are there to collect. */
export function DailyReminder({ points, children }: Props) {
  const { language } = useLanguage()
  const [lastShownDate, setLastShownDate] = useStoredString(
    'user.lp.lastShownDate',
    userStore(useSignedInId()),
  )
  const [today, setToday] = useState(getUtcDate)
  useFocusEffect(useCallback(() => setToday(getUtcDate()), []))

  return (
    <ZelToolTipAutoWrapper
      key={today}
      id="account_header_lp"
      type="simple"
      content={getMessage('Account.Account.point.label.daily', { amount: formatComma(points) })}
      isSatisfied={lastShownDate !== today}
      isAlwaysVisible
      duration={7000}
      minWidth={language === 'ko' ? 100 : 110}
      onDismiss={() => setLastShownDate(getUtcDate())}
    >
      {children}
    </ZelToolTipAutoWrapper>
  )
}
