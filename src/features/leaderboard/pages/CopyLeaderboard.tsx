/*
 * Lists copy leaders in two columns of cards beneath their filters. One hook supplies the records,
 * the props of the list and those of the filter bar, so the bar and the list work on the same
 * choice. Each record is told its side before it reaches the list.
 */
import { StyleSheet, View } from 'react-native'
import { useCopyLeaders } from '@/features/copy/leaders/shared/useCopyLeaders'
import { COPY_ITEM_HEIGHT } from '@/features/rankings/shared/layout'
import { PageList } from '@/ui/PageList/PageList'
import { LeaderboardEmptyView } from '../shared/LeaderboardEmptyView'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { LeaderboardCopyLeaderItem } from '../shared/rows/LeaderboardCopyLeaderItem'
import { LeaderboardCopyFilter } from './LeaderboardCopyFilter'

/** The copy leaders as cards. */
export function CopyLeaderboard({ setRef, onScrollYChange }: LeaderboardPageProps) {
  // Places 0, 2 and 4 are on the left, 1 and 3 on the right. That holds only for two columns, so
  // `numColumns` and this remainder must change together. Until there is data, `cards` is
  // undefined too.
  const { leaders, list: common, filter } = useCopyLeaders()
  // The list draws a card again for a change of its record, not for one of its place.
  const cards = leaders.data?.map((leader, place) => ({ ...leader, isLeft: place % 2 === 0 }))

  return (
    <View style={styles.page}>
      <LeaderboardCopyFilter {...filter} />
      <PageList
        {...common}
        ref={setRef}
        chosenBy={[filter.isOnlyFavorite, filter.selectedExchange, filter.selectedPeriod].join()}
        load={{ ...leaders, data: cards }}
        placeholder={<LeaderboardEmptyView itemType="copy" />}
        placeholderHeight={COPY_ITEM_HEIGHT}
        numColumns={2}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <LeaderboardCopyLeaderItem {...item} itemType="copy" />
          </View>
        )}
        onScrollYChange={onScrollYChange}
        contentContainerStyle={styles.cards}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { paddingHorizontal: 20 },
  card: { flex: 1, paddingBottom: 10 },
})
