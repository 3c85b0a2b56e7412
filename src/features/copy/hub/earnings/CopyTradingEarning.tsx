import { useState } from 'react'
import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { EarningPeriods } from '@/features/copy/shared/api/earnings'
import {
  useCacheCopyTradingDailyEarnings,
  useCacheCopyTradingMonthlyEarning,
} from '@/features/copy/shared/queries/earnings'
import { KeyTitle } from '../shared/KeyTitle'
import { EarningList } from './EarningList'
import { PeriodSwitch } from './PeriodSwitch'

/** What one of the user's copy bots earned. */
export function CopyTradingEarning({ route }: ScreenProps<'CopyTradingEarning'>) {
  const { key_id, exchange, key_name } = route.params?.key ?? {}
  const [period, setPeriod] = useState(EarningPeriods.Daily)
  const earnings = {
    daily: useCacheCopyTradingDailyEarnings(key_id),
    monthly: useCacheCopyTradingMonthlyEarning(key_id),
  }
  useLogEnterPage('Key Earnings')

  return (
    <>
      <KeyTitle exchange={exchange} name={key_name}>
        <PeriodSwitch period={period} onSelect={setPeriod} event="my_earnings__menu_pressed" />
      </KeyTitle>
      <EarningList period={period} shown={earnings[period]} />
    </>
  )
}
