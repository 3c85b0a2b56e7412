import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { EarningPeriods, type EarningRecord } from '@/features/copy/shared/api/earnings'
import { DailyPnlItem } from '@/features/copy/shared/sections/DailyPnlItem'
import { getMessage } from '@/i18n/getMessage'

type Props = { period: EarningPeriods; item: EarningRecord }

/** What a day or a month brought. */
export const EarningItem = memo(function EarningItem({ period, item: { day, earning } }: Props) {
  const { colors } = useAppTheme()
  const isMonth = period === EarningPeriods.Monthly
  return (
    <DailyPnlItem
      // A month is told by its first day.
      day={isMonth ? day * 100 + 1 : day}
      earning={earning}
      pattern={getMessage(
        isMonth ? 'utils.common.date.monthly.format' : 'utils.common.getRelativeTime.date.format',
      )}
      style={[styles.row, { borderColor: colors.Gray08 }]}
    />
  )
})

const styles = StyleSheet.create({
  row: {
    paddingVertical: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
    borderBottomWidth: 1,
  },
})
