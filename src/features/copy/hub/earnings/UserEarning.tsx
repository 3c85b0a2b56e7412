import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { getLocalTimeFromUtcMidnight, getUtcOffsetString } from '@/core/display/utcOffset'
import type { UserApiKeyRecord } from '@/core/exchanges/apiKeys'
import { useExchange } from '@/core/exchanges/exchanges'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { EarningPeriods } from '@/features/copy/shared/api/earnings'
import {
  useCacheKeyDailyEarning,
  useCacheKeyMonthlyEarning,
  useCacheUserDailyEarning,
  useCacheUserMonthlyEarning,
} from '@/features/copy/shared/queries/earnings'
import { ApiKeyModal } from '@/features/portfolio/shared/ApiKeyModal'
import { keyLabel } from '@/features/portfolio/shared/keyLabel'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { EarningList } from './EarningList'
import { PeriodSwitch } from './PeriodSwitch'

const LONGEST_NAME = 8

/** What a user earned, with all keys or with one. */
export function UserEarning({ route }: ScreenProps<'UserEarning'>) {
  const userId = route.params?.id
  const [period, setPeriod] = useState(EarningPeriods.Daily)
  const [key, setKey] = useState<UserApiKeyRecord>()
  const exchange = useExchange(key?.exchange)
  const { colors } = useAppTheme()
  const keySheet = useBottomSheetModal()
  const ofAllKeys = {
    daily: useCacheUserDailyEarning(userId),
    monthly: useCacheUserMonthlyEarning(userId),
  }
  const ofOneKey = {
    daily: useCacheKeyDailyEarning(key?.id),
    monthly: useCacheKeyMonthlyEarning(key?.id),
  }
  useLogEnterPage('User Earnings')

  return (
    <>
      <Text font="caption1" color="Gray02" style={styles.caption}>
        {getMessage('Earning.page.timestamp', {
          localtime: getLocalTimeFromUtcMidnight(),
          utc: getUtcOffsetString(),
        })}
      </Text>
      <View style={[styles.choices, { borderColor: colors.Gray07 }]}>
        <ZelSelectBoxSmall
          boxCase="bottomSheet"
          selectedOption={
            key ? keyLabel(exchange, key, LONGEST_NAME) : getMessage('Earning.page.all.api')
          }
          onSelect={() => keySheet.open()}
        />
        <PeriodSwitch period={period} onSelect={setPeriod} event="my_earnings__menu_pressed" />
      </View>
      <EarningList period={period} shown={(key ? ofOneKey : ofAllKeys)[period]} />
      <ApiKeyModal sheet={keySheet} userId={userId ?? ''} onSelect={setKey} />
    </>
  )
}

const styles = StyleSheet.create({
  caption: { textAlign: 'center', paddingTop: spacing.spacing_10 },
  choices: {
    ...phoneWide,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    borderBottomWidth: 1,
  },
})
