/*
 * Shows the worth of a portfolio above a graph of its history. The chosen series and period live
 * here as state: the header displays and changes them, and the graph loads whatever they name, so
 * both speak of the same data. Who is looking decides two things apart: whether the headline is
 * exact or approximate, and which series the header offers.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { displayApproximateBalance, displayBalance } from '@/core/display/money'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { Text } from '@/ui/Text/Text'
import type { GraphType } from '@/ui/ZelLineChart/types'
import { DATES_HEIGHT } from '@/ui/ZelLineChart/XAxis'
import { ZelLineChart } from '@/ui/ZelLineChart/ZelLineChart'
import type { GraphPeriod } from '../../api/graph'
import { useUserGraphData } from '../../queries/userGraph'
import { visibilityOf } from '../visibility'
import { UserGraphHeader } from './UserGraphHeader'
import { useUserGraphContainer, type GraphViewed } from './useUserGraphContainer'

/**
 * The inherited fields describe the viewer and the screen. They are gathered into one object below
 * and handed whole to the hook that works out the starting choice.
 */
type Props = GraphViewed & {
  userId: string
  is_masked?: boolean
  /** In US dollars. */
  total_value?: number
  height?: number
  /** The screen hides the portfolio from this viewer. */
  shouldBlur?: boolean
}

/** What a portfolio is worth, and how it got there. */
export function UserGraphContainer({
  userId,
  is_masked,
  total_value,
  height = 200,
  shouldBlur = false,
  ...viewed
}: Props) {
  // The starting type and period count for the first render alone, as useState ignores them later.
  // A profile that changes while this stays mounted does not move the graph off its current
  // choice.
  const { shouldShowPrivacyInfo, initGraphType, initGraphPeriod } = useUserGraphContainer(viewed)
  const [chartType, setChartType] = useState(initGraphType)
  const [chartPeriod, setChartPeriod] = useState(initGraphPeriod)
  const { isMe, isManager, privacy_level } = viewed
  const visibility = visibilityOf({
    isMe,
    isManager,
    isMasked: is_masked,
    privacyLevel: privacy_level,
  })
  // On the own profile the tooltip may always show. Elsewhere it needs an unblurred portfolio and
  // no privacy info, since its text is about a series that the header lists just in that case.
  return (
    <View style={styles.block}>
      <Headline total_value={total_value} isExact={visibility === 'exact'} />
      <UserGraphHeader
        userId={userId}
        screenType={viewed.screenType}
        chartType={chartType}
        changeChartType={setChartType}
        chartPeriod={chartPeriod}
        changeChartPeriod={setChartPeriod}
        shouldShowPrivacyInfo={shouldShowPrivacyInfo}
        tooltipCondition={
          viewed.screenType === 'ProfileMine' || (!shouldShowPrivacyInfo && !shouldBlur)
        }
      />
      <Graph userId={userId} type={chartType} period={chartPeriod} height={height} />
    </View>
  )
}

type HeadlineProps = Pick<Props, 'total_value'> & { isExact: boolean }

function Headline({ total_value, isExact }: HeadlineProps) {
  const { currency } = useCurrency()
  // Both formatters take the same arguments, so the markup need not know which one it got.
  const display = isExact ? displayBalance : displayApproximateBalance
  return (
    <View style={styles.headline}>
      <Text font="bodySmall" color="Gray02">
        {getMessage('Profile.ProfileBalance.title')}
      </Text>
      <Text numberOfLines={1} adjustsFontSizeToFit font="display4" style={styles.balance}>
        {display(currency, total_value)}
      </Text>
    </View>
  )
}

type GraphProps = { userId: string; type: GraphType; period: GraphPeriod; height: number }

function Graph({ userId, type, period, height }: GraphProps) {
  // The width comes from the phone and the height from the caller. While waiting, the placeholder
  // is as high as the graph and its dates, so the default of 200 becomes 200 + DATES_HEIGHT.
  const width = usePhoneWidth()
  return (
    <Loaded
      load={useUserGraphData(userId, type, period)}
      placeholder={<Loading isLoading size={50} />}
      // As high as the graph, so that nothing moves when that comes.
      waitingStyle={[styles.waiting, { height: height + DATES_HEIGHT }]}
    >
      {points => (
        <ZelLineChart
          chartData={points}
          dataType={type}
          isAvailableCursor
          width={width}
          height={height}
        />
      )}
    </Loaded>
  )
}

/**
 * The headline keeps to one line and shrinks its font for a long amount.
 */
const styles = StyleSheet.create({
  block: { gap: spacing.spacing_10, paddingVertical: spacing.spacing_20 },
  headline: {
    alignItems: 'center',
    gap: spacing.spacing_02,
    paddingHorizontal: spacing.spacing_20,
  },
  balance: { textAlign: 'center', fontVariant: ['tabular-nums'] },
  waiting: { alignItems: 'center', justifyContent: 'center' },
})
