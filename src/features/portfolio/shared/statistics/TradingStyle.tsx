/*
 * Draws the trading style card: the average holding time in days, the number of trades in a month,
 * and a small gauge with the shares of won and lost trades. The first two rows always stand and
 * show "-" for a missing figure. The third depends on winShare, which gives nothing when no trade
 * was counted, and the row is then left out.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { ONE_DAY_SECONDS } from '@/core/config/constants'
import { decimalOf } from '@/core/display/decimals'
import { formatComma } from '@/core/display/numbers'
import type { ProfileAnalytics } from '@/core/profiles/profile'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { ArcChart } from '@/ui/ArcChart/ArcChart'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Text } from '@/ui/Text/Text'
import { guideOf, StatisticsCard } from './StatisticsCard'
import { winShare } from './winShare'

const text = textsOf('Profile.ProfileTradingStyleContainer')

/** Half of the gauge, which is open at the bottom. */
const HALF = Math.PI / 1.75

type Props = {
  analytics: ProfileAnalytics
}

/** How long a trader holds a coin, how often they trade, and how often they win. */
export const TradingStyle = memo(function TradingStyle({ analytics }: Props) {
  // Both are compared with undefined below, so that 0 trades a month read as 0 and not as "-".
  const { average_hold_seconds_per_month: held, average_trade_count_per_month: trades } = analytics
  // Worked out even when the time is missing; the row then shows "-" and this text goes unused.
  // For example, 111,600 seconds divided by 86,400 give "1.29".
  const days = decimalOf(held).div(ONE_DAY_SECONDS).toFixed(2)
  // With 1 won and 2 lost this is { win: 33, loss: 67 }. With 3 won and none lost it is 100 and 0,
  // and the row is still drawn.
  const share = winShare(analytics.win_trade, analytics.lose_trade)
  return (
    <StatisticsCard title={text('title')}>
      <LabelValueRow
        label={text('holdAverage')}
        value={held === undefined ? '-' : days + text('days')}
        tooltip={guideOf('tradingStyle_holdAverage', 'TradingStyleContainer')}
      />
      <LabelValueRow
        label={text('tradeFrequency')}
        value={trades === undefined ? '-' : formatComma(trades) + text('holdAverage.unit')}
        tooltip={guideOf('tradingStyle_frequency', 'TradingStyleFrequency')}
      />
      {share && (
        <LabelValueRow
          label={text('profitableTradeRatio.title')}
          value={<WinsAndLosses {...share} />}
        />
      )}
    </StatisticsCard>
  )
})

/**
 * Expects shares that add up to 100, as winShare makes them: it rounds the wins and takes the
 * losses as the rest.
 */
function WinsAndLosses({ win, loss }: { win: number; loss: number }) {
  const { colors } = useAppTheme()
  // The arc runs from about -103 to 103 degrees, as π / 1.75 is about 1.795 radians; some 154
  // degrees stay open. The outer radius of 20 is half of the size, so that the ring fills its
  // square, and the ring is 8 thick.
  return (
    <View style={styles.share}>
      <ArcChart
        data={[
          { value: win, color: colors.Primary },
          { value: loss, color: colors.Red },
        ]}
        size={40}
        innerRadius={12}
        outerRadius={20}
        startAngle={-HALF}
        endAngle={HALF}
        backgroundColor={colors.Primary}
      />
      <View>
        <Text font="bodySmall" color="Primary_Shade" style={styles.figure}>
          {text('profitableTradeRatio.win')} {win}%
        </Text>
        <Text font="bodySmall" color="Red_Shade" style={styles.figure}>
          {text('profitableTradeRatio.loss')} {loss}%
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  share: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  figure: { textAlign: 'right', fontVariant: ['tabular-nums'] },
})
