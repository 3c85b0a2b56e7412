import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { GraphHead } from '@/features/copy/shared/sections/GraphHead'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { GraphType } from '@/ui/ZelLineChart/types'
import { ZelLineChart } from '@/ui/ZelLineChart/ZelLineChart'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import { useCopyLeaderGraphData, type LeaderSeries } from '../../queries/leaderGraph'

type Props = { copyLeaderId: string; height?: number }

/** All that a leader has done since the first day. */
export function CopyLeaderGraphContainer({ copyLeaderId, height = 200 }: Props) {
  const [chartType, setChartType] = useState<LeaderSeries>(GraphType.profit)
  const graph = useCopyLeaderGraphData(copyLeaderId, chartType)
  const width = usePhoneWidth()
  return (
    <View style={styles.section}>
      <GraphHead
        series={series}
        chosen={chartType}
        onChoose={setChartType}
        event="copyLeader__profit_chart_select_type"
        beside={<Guide series={chartType} />}
      />
      <Loaded
        load={graph}
        placeholder={<Loading isLoading size={50} />}
        waitingStyle={styles.waiting}
      >
        {points => (
          <ZelLineChart
            chartData={points}
            dataType={chartType}
            isAvailableCursor
            width={width}
            height={height}
          />
        )}
      </Loaded>
    </View>
  )
}

const series: readonly LeaderSeries[] = [GraphType.profit, GraphType.pnl, GraphType.balance]
const guides = {
  profit: 'components.ExplanationModal.guides.ProfitRateCalculationContainer',
  pnl: 'components.ExplanationModal.guides.PnlCalculationContainer',
  balance: 'components.ExplanationModal.guides.BalanceGraphCalculationContainer',
} as const

function Guide({ series }: { series: LeaderSeries }) {
  const { colors } = useAppTheme()
  return (
    <ZelTooltip
      key={series}
      id={series}
      title={getMessage(`${guides[series]}.title`)}
      content={getMessage(`${guides[series]}.desc`)}
    >
      <Icon name="info" size={16} color={colors.Gray02} />
    </ZelTooltip>
  )
}

const styles = StyleSheet.create({
  section: { gap: spacing.spacing_10 },
  waiting: { minHeight: 210, alignItems: 'center', justifyContent: 'center' },
})
