/*
 * Joins the ad, the filters, the ranking and the filter sheet into the main board. The filters
 * live in a shared store: the sheet writes them there, useMainLeaderBoard reads them and picks the
 * ranking that fits, and the list gets its rows from that. Pulling to refresh also draws another
 * ad.
 */
import type { SharedValue } from 'react-native-reanimated'
import { RankSortType } from '@/features/rankings/api/rank'
import { RankFilterModal } from '@/features/rankings/shared/RankFilterModal'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { BoardEmptyItem } from '../shared/BoardEmptyItem'
import { useLeaderBoardFilterStore } from '../shared/boardFilters'
import { BoardList } from '../shared/BoardList'
import { RankUserCardItem } from '../shared/RankUserCardItem'
import { MainFilterContainer } from './MainFilterContainer'
import { MainLeaderBoardHeaderItem } from './MainLeaderBoardHeaderItem'
import { useDrawnAd } from './useDrawnAd'
import { useMainLeaderBoard } from './useMainLeaderBoard'

/** The ranking of all traders. */
export function MainLeaderboardContainer({ scrollY }: { scrollY: SharedValue<number> }) {
  // The drawn ad is remembered by its id, so it survives a reload of the ads. If it is no longer
  // among them, the first one takes its place.
  const [ad, drawAd] = useDrawnAd()
  const { mainFilters, isOnlyFollows, ranking } = useMainLeaderBoard()
  // The sheet hands back only sort type and period. The other filters are spread in before them,
  // or else choosing a period would drop the switch for followed traders.
  const { setLeaderboardFilterOption } = useLeaderBoardFilterStore()
  const filters = useBottomSheetModal()
  const isByBalance = mainFilters.sortType === RankSortType.balance

  // The key in chosenBy names all that decides which rows are shown: the switch, the sort type and
  // the period. A new filter that changes the rows has to be added there too.
  return (
    <>
      <MainFilterContainer ad={ad} scrollY={scrollY} openRankFilterModal={filters.open}>
        <BoardList
          load={ranking}
          chosenBy={[isOnlyFollows, mainFilters.sortType, mainFilters.period].join()}
          onRefresh={drawAd}
          scrollY={scrollY}
          renderItem={({ item }) => (
            <RankUserCardItem {...item} leagueType="main" scoreType={mainFilters.sortType} />
          )}
          header={<MainLeaderBoardHeaderItem rows={ranking.data ?? []} />}
          empty={
            <BoardEmptyItem
              text={getMessage(
                `Rank.RankMainLeague.period.empty.follows${isByBalance ? '.balance' : ''}`,
              )}
            />
          }
        />
      </MainFilterContainer>
      <RankFilterModal
        sheet={filters}
        filter={mainFilters}
        setFilter={({ sortType, period }) =>
          setLeaderboardFilterOption('main', { ...mainFilters, sortType, period })
        }
      />
    </>
  )
}
