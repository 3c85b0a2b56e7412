import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import { useInfiniteQueryGetCopyLeaderRank } from '@/features/copy/leaders/queries/copyLeaderboard'
import { RankFilterModal } from '@/features/rankings/shared/RankFilterModal'
import { getMessage } from '@/i18n/getMessage'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { BoardEmptyItem } from '../shared/BoardEmptyItem'
import { useLeaderBoardFilterStore } from '../shared/boardFilters'
import { BoardList } from '../shared/BoardList'
import { RankUserCardItem } from '../shared/RankUserCardItem'
import { CopyLeaderFilerContainer } from './CopyLeaderFilerContainer'

/** The ranking of copy leaders. Whatever it is filtered by, their scores are percentages. */
export function CopyLeaderboardContainer({ scrollY }: { scrollY: SharedValue<number> }) {
  const { copyLeadersFilters, setLeaderboardFilterOption } = useLeaderBoardFilterStore()
  const [exchange, setExchange] = useState('')
  const ranking = useInfiniteQueryGetCopyLeaderRank(copyLeadersFilters, exchange)
  const { isMineLeader } = useCopyLeader()
  const filters = useBottomSheetModal()
  return (
    <View style={styles.page}>
      <CopyLeaderFilerContainer
        selectedExchange={exchange}
        setSelectedExchange={setExchange}
        openRankFilterModal={filters.open}
      />
      <BoardList
        load={ranking}
        chosenBy={[exchange, copyLeadersFilters.sortType, copyLeadersFilters.period].join()}
        scrollY={scrollY}
        renderItem={({ item }) => (
          <RankUserCardItem {...item} leagueType="copyLeaders" isMineLeader={isMineLeader} />
        )}
        empty={<BoardEmptyItem text={getMessage('Rank.RankMainLeague.period.empty.league')} />}
      />
      <RankFilterModal
        sheet={filters}
        filter={copyLeadersFilters}
        setFilter={filter => setLeaderboardFilterOption('copyLeaders', filter)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
