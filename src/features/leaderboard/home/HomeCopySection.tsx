/*
 * Shows the first copy leaders of the all-time ranking as cards, two to a row. Placeholder and
 * loaded cards share the same cells and the same rule for left and right, so the layout holds when
 * the data replaces the shimmer. The load passes through `useUntold`, which drops its failure when
 * the first section already tells of one.
 */
import { StyleSheet, View } from 'react-native'
import { useInfiniteQueryGetCopyLeaderboard } from '@/features/copy/leaders/queries/copyLeaderboard'
import { RankType } from '@/features/rankings/api/rank'
import { Loaded } from '@/ui/Loaded/Loaded'
import { LeaderboardCopyLeaderItem } from '../shared/rows/LeaderboardCopyLeaderItem'
import { LeaderboardCopyLeaderItemPlaceHolder } from '../shared/rows/LeaderboardCopyLeaderItemPlaceHolder'
import { HomeSectionHeader } from './HomeSectionHeader'
import { useRefetchOnTry } from './useRefetchOnTry'
import { useUntold } from './useUntold'

/**
 * Used for both the placeholders and the cut of the loaded list: four cards make two rows.
 */
const CARDS = 4

/**
 * Cards fill each row from the left, so 0 and 2 stand on the left, 1 and 3 on the right.
 */
const isLeft = (card: number) => card % 2 === 0

/** The first copy leaders, in two columns. */
export function HomeCopySection({ refetchTry }: { refetchTry: number }) {
  const load = useInfiniteQueryGetCopyLeaderboard(RankType.AllTime)
  useRefetchOnTry(refetchTry, load.refetch)

  return (
    <View>
      <HomeSectionHeader page="copy" />
      <Loaded
        load={useUntold(load)}
        placeholder={
          <View style={styles.cards}>
            {Array.from({ length: CARDS }, (_, card) => (
              <View key={card} style={styles.cell}>
                <LeaderboardCopyLeaderItemPlaceHolder isLeft={isLeft(card)} />
              </View>
            ))}
          </View>
        }
      >
        {leaders => (
          <View style={styles.cards}>
            {leaders.slice(0, CARDS).map((leader, card) => (
              <View key={leader.id} style={styles.cell}>
                <LeaderboardCopyLeaderItem {...leader} itemType="home" isLeft={isLeft(card)} />
              </View>
            ))}
          </View>
        )}
      </Loaded>
    </View>
  )
}

/**
 * Two cells of 50% fill a row exactly. A column gap would push the second onto a line of its own,
 * and `isLeft` would no longer match.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20 },
  cell: { width: '50%', marginBottom: 10 },
})
