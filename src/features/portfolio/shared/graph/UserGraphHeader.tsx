/*
 * Shows which series and period a graph has, and lets the user change both through two sheets. The
 * choice itself belongs to the parent: a selection goes up through the change callbacks and comes
 * back as props, from which the titles and the marked options are derived. On the own profile it
 * is also stored for the next visit. Beside the series stand an explanation of its figures and a
 * one-time tooltip, which waits until the graph has loaded.
 */
import { memo, useState } from 'react'
import { StyleSheet, View, type Insets } from 'react-native'
import { SECOND } from '@/core/config/time'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage, type MessageKey } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { GraphType } from '@/ui/ZelLineChart/types'
import { ZelTooltip } from '@/ui/ZelTooltip/ZelTooltip'
import { TooltipIDs } from '@/ui/ZelToolTipAutoWrapper/toolTips'
import { ZelToolTipAutoWrapper } from '@/ui/ZelToolTipAutoWrapper/ZelToolTipAutoWrapper'
import { GraphPeriod } from '../../api/graph'
import { useCacheGetUserGraph } from '../../queries/userGraph'
import { Kind } from '../explanation/explainModalKind'
import { GuideComponent } from '../explanation/GuideComponent'
import { setMyGraphPeriod, setMyGraphType } from './graphChoice'
import { PeriodModal, TypeModal, type GraphOption } from './graphSheets'
import { getChartPeriodText, getChartTypeText } from './graphTexts'
import type { GraphScreen } from './useUserGraphContainer'

type Props = {
  userId: string
  screenType: GraphScreen
  chartType: GraphType
  changeChartType: (type: GraphType) => void
  chartPeriod: GraphPeriod
  changeChartPeriod: (period: GraphPeriod) => void
  shouldShowPrivacyInfo: boolean
  /** Whether the one-time tooltip may show. */
  tooltipCondition: boolean
}

/**
 * With earnings the list is profit, adjustProfit, pnl, balance; without them it is profit,
 * adjustProfit, adjustPnl. The adjusted figure thus stands in for the two that would reveal
 * amounts.
 */
const typesFor = (showsEarnings: boolean) => [
  GraphType.profit,
  GraphType.adjustProfit,
  ...(showsEarnings ? [GraphType.pnl, GraphType.balance] : [GraphType.adjustPnl]),
]

/**
 * Marks the chosen id as on and the others as off, for types and periods alike. If the chosen id
 * is not in the list, no option is marked, though the box still shows its title.
 */
const optionsOf = <Id extends string>(
  ids: readonly Id[],
  chosen: Id,
  textOf: (id: Id) => string,
): GraphOption<Id>[] =>
  ids.map(id => ({ id, title: textOf(id), state: id === chosen ? 'on' : 'off' }))

/**
 * A screen added to GraphScreen does not compile until it has a tooltip here, and a mistyped
 * message key is caught as well.
 */
const tooltips = {
  ProfileMine: { id: TooltipIDs.AdjustProfit, text: 'Tooltip.adjustProfit' },
  ProfileOther: { id: TooltipIDs.AdjustPnL, text: 'Tooltip.adjustPnL' },
} as const satisfies Record<GraphScreen, { id: string; text: MessageKey }>

/** Which series a graph shows, over which period, and the way to others. */
export const UserGraphHeader = memo(function UserGraphHeader({
  userId,
  screenType,
  chartType,
  changeChartType,
  chartPeriod,
  changeChartPeriod,
  shouldShowPrivacyInfo,
  tooltipCondition,
}: Props) {
  const typeSheet = useBottomSheetModal()
  const periodSheet = useBottomSheetModal()
  // Kept from the first render. A tooltip ruled out at the start does not come up later because
  // the condition changed, and one allowed then stays allowed.
  const [mayShowTooltip] = useState(tooltipCondition)
  // Asks for the same user, series and period as the graph below, so the tooltip waits for the
  // series on show.
  const { isLoading } = useCacheGetUserGraph(userId, chartType, chartPeriod)
  const isMine = screenType === 'ProfileMine'
  const tooltip = tooltips[screenType]

  // The stored choice is touched on the own profile alone; otherwise looking at someone else's
  // graph would change how the own one opens.
  const selectType = (item: GraphOption<GraphType>) => {
    changeChartType(item.id)
    sendEvent('profile__profit_chart_select_type', { item, screenType })
    if (isMine) setMyGraphType(item.id)
  }
  const selectPeriod = (item: GraphOption<GraphPeriod>) => {
    changeChartPeriod(item.id)
    sendEvent('profile__profit_chart_select_period', { item, screenType })
    if (isMine) setMyGraphPeriod(item.id)
  }

  // The touch area of the series box is not widened on the right, where the info icon follows at a
  // small gap and has to get its own presses.
  return (
    <View style={styles.header}>
      <View style={styles.series}>
        <ZelToolTipAutoWrapper
          id={tooltip.id}
          type="default"
          content={getMessage(tooltip.text)}
          // It lies over the graph: a failure that stands there is to be read, and its button pressed.
          isSatisfied={mayShowTooltip && !isLoading}
          duration={10 * SECOND}
        >
          {/* A tooltip takes over the handlers of its target. */}
          <View>
            <SelectBox
              title={getChartTypeText(chartType)}
              isBold
              hitSlop={{ top: 10, bottom: 10, left: 10 }}
              onPress={() => {
                sendEvent('profile__chart_type_select_box_pressed')
                typeSheet.open()
              }}
            />
          </View>
        </ZelToolTipAutoWrapper>
        <SeriesInfo type={chartType} />
      </View>
      <SelectBox
        title={getChartPeriodText(chartPeriod)}
        hitSlop={10}
        onPress={() => {
          sendEvent('profile__chart_period_select_box_pressed')
          periodSheet.open()
        }}
      />
      <TypeModal
        sheet={typeSheet}
        options={optionsOf(typesFor(shouldShowPrivacyInfo), chartType, getChartTypeText)}
        selectedOption={getChartTypeText(chartType)}
        onSelect={selectType}
      />
      <PeriodModal
        sheet={periodSheet}
        options={optionsOf(Object.values(GraphPeriod), chartPeriod, getChartPeriodText)}
        selectedOption={getChartPeriodText(chartPeriod)}
        onSelect={selectPeriod}
      />
    </View>
  )
})

type SelectBoxProps = {
  title: string
  isBold?: boolean
  hitSlop: number | Insets
  onPress: () => void
}

/**
 * The caret and the popup hint both tell that a press opens a sheet; the wider touch area is left
 * to the caller, who knows the neighbours.
 */
const SelectBox = ({ title, isBold = false, hitSlop, onPress }: SelectBoxProps) => {
  const { colors } = useAppTheme()
  return (
    <Pressable
      aria-haspopup="dialog"
      hitSlop={hitSlop}
      activeOpacity={0.5}
      onPress={onPress}
      style={styles.box}
    >
      <Text font={isBold ? 'bodyMedium2_Bold' : 'bodyMedium2'}>{title}</Text>
      <Icon name="caret-down" size={10} color={colors.Gray02} filled />
    </Pressable>
  )
}

type Guide = { title?: MessageKey; desc: MessageKey }

/**
 * Texts for the series explained in a tooltip. adjustProfit is absent because it has a page in the
 * explanation sheet, and adjustPnl has a description but no title.
 */
const guides = {
  profit: {
    title: 'components.ExplanationModal.guides.ProfitRateCalculationContainer.title',
    desc: 'components.ExplanationModal.guides.ProfitRateCalculationContainer.desc',
  },
  pnl: {
    title: 'components.ExplanationModal.guides.PnlCalculationContainer.title',
    desc: 'components.ExplanationModal.guides.PnlCalculationContainer.desc',
  },
  balance: {
    title: 'components.ExplanationModal.guides.BalanceGraphCalculationContainer.title',
    desc: 'components.ExplanationModal.guides.BalanceGraphCalculationContainer.desc',
  },
  adjustPnl: { desc: 'components.ExplanationModal.guides.AdjustedPnlCalculationContainer.desc' },
} as const satisfies Partial<Record<GraphType, Guide>>

/** What the figures of a series mean. */
function SeriesInfo({ type }: { type: GraphType }) {
  const { colors } = useAppTheme()
  // Must come before the lookup, which finds nothing for this type and would leave it without an
  // icon.
  if (type === GraphType.adjustProfit) {
    return <GuideComponent size={12} fill={colors.Gray03} kind={Kind.AdjustProfitRateCalculation} />
  }
  // The object's own type lists just the keys it has, so it is widened to let any series be looked
  // up, with undefined for one that has no guide.
  const guide: Guide | undefined = (guides as Partial<Record<GraphType, Guide>>)[type]
  if (!guide) return null
  // The key gives each series a tooltip of its own: switching from profit to pnl mounts a new one
  // instead of carrying over the state of the old.
  return (
    <ZelTooltip
      key={type}
      id={type}
      title={guide.title && getMessage(guide.title)}
      content={getMessage(guide.desc)}
    >
      <Icon name="info" size={12} color={colors.Gray03} />
    </ZelTooltip>
  )
}

/**
 * Both boxes keep to the outer edges of the header, and the info icon stays close to the series it
 * explains.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.spacing_20,
    // The tooltip lies over the graph below.
    zIndex: 1,
  },
  series: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  box: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
})
