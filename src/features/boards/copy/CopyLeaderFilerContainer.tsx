import { StyleSheet } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { RankSortType, RankType, type RankFilter } from '@/features/rankings/api/rank'
import { ExchangeSelectBox } from '@/features/rankings/shared/ExchangeSelectBox'
import { getPeriodLabel } from '@/features/rankings/shared/rankFilter'
import { getMessage } from '@/i18n/getMessage'
import { FilterRow } from '@/ui/FilterRow/FilterRow'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { useLeaderBoardFilterStore } from '../shared/boardFilters'
import { ZelBanner } from '../shared/ZelBanner'
import { CopyTradingDrawing } from './CopyTradingDrawing'

type Props = {
  selectedExchange: string
  setSelectedExchange: (exchange: string) => void
  openRankFilterModal: () => void
}

const events = { select: 'leaderboard_copy__filter_exchange' }

/** The service ranks copy leaders over these periods; over any other it gives all of the time. */
const PERIODS: (RankType | undefined)[] = [RankType.Daily, RankType.Monthly]

const labelOf = ({ sortType, period }: RankFilter) =>
  sortType === RankSortType.balance
    ? getMessage('Rank.RankMainLeague.sort.balance')
    : getPeriodLabel(PERIODS.includes(period) ? period : RankType.AllTime)

/** Invites to copy trading, and narrows the board of copy leaders. */
export function CopyLeaderFilerContainer({
  selectedExchange,
  setSelectedExchange,
  openRankFilterModal,
}: Props) {
  const { copyLeadersFilters } = useLeaderBoardFilterStore()
  const text = 'Leaderboard.LeagueItem.LeagueFilter.LeagueBannerItem.copytrading'
  return (
    <>
      <ZelBanner
        icon={<CopyTradingDrawing />}
        title={getMessage(`${text}.title`)}
        subTitle={getMessage(`${text}.subtitle`)}
        containerStyle={styles.banner}
      />
      <FilterRow isSpread>
        <ExchangeSelectBox
          events={events}
          exchange={selectedExchange}
          setExchange={setSelectedExchange}
          filterFunc={({ is_copybot_allowed }) => is_copybot_allowed}
        />
        <ZelSelectBoxSmall
          boxCase="bottomSheet"
          selectedOption={labelOf(copyLeadersFilters)}
          onSelect={openRankFilterModal}
        />
      </FilterRow>
    </>
  )
}

const styles = StyleSheet.create({
  banner: { paddingTop: spacing.spacing_10, paddingHorizontal: spacing.spacing_20 },
})
