import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'
import { PageList } from '@/ui/PageList/PageList'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import type { EarningPeriods, EarningRecord } from '../api/earnings'
import type { Earnings } from '../queries/earnings'
import { EarningItem } from './EarningItem'

const PLACEHOLDERS = 12

type Row = EarningRecord & { id?: string }
type Props = { period: EarningPeriods; shown: Earnings }

/** Days or months, the latest first. */
export function EarningList({ period, shown }: Props) {
  const { earnings = [], isLoading, failure, refetch, ...paging } = shown
  const { colors } = useAppTheme()

  const renderEmpty = () => {
    if (failure) return <LoadFailed failure={failure} onTryAgain={refetch} />
    if (isLoading)
      return Array.from({ length: PLACEHOLDERS }, (_, row) => <Placeholder key={row} />)
    return (
      <EmptyView
        icon={<Icon name="list" size={40} color={colors.Gray03} />}
        text={getMessage(`Earning.page.${period}.empty.text`)}
      />
    )
  }
  return (
    <PageList<Row>
      // The other period begins at its top.
      key={period}
      rows={earnings}
      idOf={({ day }) => String(day)}
      renderItem={({ item }) => <EarningItem period={period} item={item} />}
      empty={<>{renderEmpty()}</>}
      refreshControl={<RefreshControl refreshing={false} onRefresh={() => void refetch()} />}
      {...paging}
    />
  )
}

const Placeholder = () => (
  <View style={styles.placeholder}>
    <Shimmer width={90} height={14} />
    <Shimmer width={70} height={14} />
  </View>
)

const styles = StyleSheet.create({
  placeholder: {
    height: 51,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.spacing_20,
  },
})
