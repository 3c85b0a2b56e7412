import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { APP_DEFAULT_MAX_WIDTH } from '@/core/config/constants'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getChartTypeText } from '@/features/portfolio/shared/graph/graphTexts'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { Icon } from '@/ui/Icon/Icon'
import { Loading } from '@/ui/Loading/Loading'
import { Text } from '@/ui/Text/Text'
import { GraphType } from '@/ui/ZelLineChart/types'
import { ZelLineChart } from '@/ui/ZelLineChart/ZelLineChart'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import { useCopyLeaderGraphData, type LeaderSeries } from '../../queries/leaderGraph'

type Props = { copyLeaderId: string; height?: number }

/** All that a leader has done since the first day. */
export function CopyLeaderGraphContainer({ copyLeaderId, height = 200 }: Props) {
  const [chartType, setChartType] = useState<LeaderSeries>(GraphType.profit)
  const { parsedData, isLoading, failure, refetch } = useCopyLeaderGraphData(
    copyLeaderId,
    chartType,
  )
  const { width } = useWindowDimensions()
  return (
    <View style={styles.section}>
      <CopyLeaderGraphHeader chartType={chartType} changeChartType={setChartType} />
      {isLoading || failure ? (
        <View style={styles.waiting}>
          {failure ? (
            <LoadFailed failure={failure} onTryAgain={refetch} />
          ) : (
            <Loading isLoading size={50} />
          )}
        </View>
      ) : (
        <ZelLineChart
          chartData={parsedData}
          dataType={chartType}
          isAvailableCursor
          width={Math.min(width, APP_DEFAULT_MAX_WIDTH)}
          height={height}
        />
      )}
    </View>
  )
}

const series: readonly LeaderSeries[] = [GraphType.profit, GraphType.pnl, GraphType.balance]
const guides = {
  profit: 'components.ExplanationModal.guides.ProfitRateCalculationContainer',
  pnl: 'components.ExplanationModal.guides.PnlCalculationContainer',
  balance: 'components.ExplanationModal.guides.BalanceGraphCalculationContainer',
} as const

type HeaderProps = { chartType: LeaderSeries; changeChartType: (type: LeaderSeries) => void }

function CopyLeaderGraphHeader({ chartType, changeChartType }: HeaderProps) {
  const { colors } = useAppTheme()
  const options = series.map(id => ({
    id,
    title: getChartTypeText(id),
    state: id === chartType ? 'on' : 'off',
  }))
  const select = (item: (typeof options)[number]) => {
    changeChartType(item.id)
    sendEvent('copyLeader__profit_chart_select_type', { item })
  }
  return (
    <View style={styles.header}>
      <View style={styles.title}>
        <Text font="bodyMedium2_Bold" numberOfLines={2} adjustsFontSizeToFit>
          {getChartTypeText(chartType)}
        </Text>
        <ZelTooltip
          key={chartType}
          id={chartType}
          title={getMessage(`${guides[chartType]}.title`)}
          content={getMessage(`${guides[chartType]}.desc`)}
        >
          <Icon name="info" size={16} color={colors.Gray02} />
        </ZelTooltip>
      </View>
      <ZelSelectBoxSmall
        options={options}
        selectedOption={getChartTypeText(chartType)}
        onSelect={select}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  waiting: { minHeight: 210, alignItems: 'center', justifyContent: 'center' },
})
