import { useState } from 'react'
import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useCacheGetLeaderDailyEarning } from '@/features/copy/leaders/queries/leaderEarnings'
import { isLeaderGone } from '@/features/copy/leaders/queries/leaderPortfolio'
import { StoppedLeader } from '@/features/copy/leaders/shared/StoppedLeader'
import { EarningPeriods } from '@/features/copy/shared/api/earnings'
import { KeyTitle } from '../shared/KeyTitle'
import { EarningList } from './EarningList'
import { PeriodSwitch } from './PeriodSwitch'

/** What a copy leader earned. */
export function CopyLeaderEarning({ route }: ScreenProps<'CopyLeaderEarning'>) {
  const { typography } = useAppTheme()
  const { key_id, exchange, key_name } = route.params?.key ?? {}
  const [period, setPeriod] = useState(EarningPeriods.Daily)
  const earnings = useCacheGetLeaderDailyEarning(key_id, period)
  useLogEnterPage('Leader Earnings')

  if (isLeaderGone(earnings.failure ?? earnings.nextPageFailure)) return <StoppedLeader />
  return (
    <>
      <KeyTitle exchange={exchange} name={key_name}>
        <PeriodSwitch period={period} onSelect={setPeriod} event="leader_earnings__menu_pressed" />
      </KeyTitle>
      <EarningList period={period} shown={earnings} emptyTextStyle={typography.bodyLarge} />
    </>
  )
}
