import { StyleSheet, View } from 'react-native'
import { useInfiniteQueryGetCopyLeaderboard } from '@/features/copy/leaders/queries/copyLeaderboard'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { RankType } from '../api/rank'
import { useFirstFailure } from '../queries/rank'
import { useRefetchOnTry } from './useRefetchOnTry'
import { HomeSectionHeader } from './HomeSectionHeader'
import { LeaderboardCopyLeaderItem } from '../shared/rows/LeaderboardCopyLeaderItem'
import { LeaderboardCopyLeaderItemPlaceHolder } from '../shared/rows/LeaderboardCopyLeaderItemPlaceHolder'

const CARDS = 4

const isLeft = (card: number) => card % 2 === 0

/** The first copy leaders, in two columns. */
export function HomeCopySection({ refetchTry }: { refetchTry: number }) {
  const { rank, isLoading, failure, refetch } = useInfiniteQueryGetCopyLeaderboard(RankType.AllTime)
  const isTold = useFirstFailure() !== undefined
  useRefetchOnTry(refetchTry, refetch)

  return (
    <View>
      <HomeSectionHeader page="copy" />
      {failure && !isTold && <LoadFailed failure={failure} onTryAgain={refetch} />}
      <View style={styles.cards}>
        {isLoading && (!failure || isTold)
          ? Array.from({ length: CARDS }, (_, card) => (
              <View key={card} style={styles.cell}>
                <LeaderboardCopyLeaderItemPlaceHolder isLeft={isLeft(card)} />
              </View>
            ))
          : rank.slice(0, CARDS).map((leader, card) => (
              <View key={leader.id} style={styles.cell}>
                <LeaderboardCopyLeaderItem {...leader} itemType="home" isLeft={isLeft(card)} />
              </View>
            ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20 },
  cell: { width: '50%', marginBottom: 10 },
})
