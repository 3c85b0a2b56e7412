import { StyleSheet, View } from 'react-native'
import Animated, { type SharedValue } from 'react-native-reanimated'
import { useSignedInId } from '@/core/session/currentUser'
import { RankSortType } from '@/features/leaderboard/api/rank'
import { FilterRow } from '@/features/leaderboard/shared/filter/FilterRow'
import { RankFilterModal } from '@/features/leaderboard/shared/filter/RankFilterModal'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import { getBoardFilterLabel, useLeaderBoardFilterStore } from '../../shared/boardFilters'
import { FollowingSwitch } from '../../shared/FollowingSwitch'
import { RankUserCardItem } from '../../shared/RankUserCardItem'
import { BoardEmptyItem } from '../BoardEmptyItem'
import { BoardList } from '../BoardList'
import { MainLeaderBoardHeaderItem } from './MainLeaderBoardHeaderItem'
import { useMainLeaderBoard } from './useMainLeaderBoard'

/** The ranking of all traders. */
export function MainLeaderboardContainer({ scrollY }: { scrollY: SharedValue<number> }) {
  const isLogin = useSignedInId() !== ''
  const { mainFilters, ranking } = useMainLeaderBoard()
  const { setLeaderboardFilterOption } = useLeaderBoardFilterStore()
  const { rank, ...load } = ranking
  const filters = useBottomSheetModal()
  const isByBalance = mainFilters.sortType === RankSortType.balance

  return (
    <View style={styles.page}>
      <FilterRow>
        {isLogin && <FollowingSwitch />}
        <View style={styles.page} />
        <ZelSelectBoxSmall
          boxCase="bottomSheet"
          selectedOption={getBoardFilterLabel(mainFilters)}
          onSelect={filters.open}
        />
      </FilterRow>
      <Animated.View style={styles.page}>
        <BoardList
          {...load}
          scrollY={scrollY}
          rows={rank}
          renderItem={({ item }) => (
            <RankUserCardItem {...item} leagueType="main" scoreType={mainFilters.sortType} />
          )}
          header={<MainLeaderBoardHeaderItem />}
          empty={
            <BoardEmptyItem
              text={getMessage(
                `Rank.RankMainLeague.period.empty.follows${isByBalance ? '.balance' : ''}`,
              )}
            />
          }
        />
      </Animated.View>
      <RankFilterModal
        sheet={filters}
        filter={mainFilters}
        setFilter={({ sortType, period }) =>
          setLeaderboardFilterOption('main', { ...mainFilters, sortType, period })
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
