import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { sendEvent } from '@/core/telemetry/events'
import { useBookmarkedLeader } from '@/features/copy/leaders/queries/bookmarkedLeader'
import { useInfiniteQueryGetCopyLeaderboard } from '@/features/copy/leaders/queries/copyLeaderboard'
import { getMessage } from '@/i18n/getMessage'
import { RankType } from '../api/rank'
import { useRefetchOnTry } from './useRefetchOnTry'
import type { HomeSectionProps, RankRowProps } from './homeSection'
import { HomeSectionHeader } from './HomeSectionHeader'
import { LeaderboardCopyLeaderItem } from '../shared/rows/LeaderboardCopyLeaderItem'
import { LeaderboardCopyLeaderItemPlaceHolder } from '../shared/rows/LeaderboardCopyLeaderItemPlaceHolder'

const CARDS = 4

const isLeft = (card: number) => card % 2 === 0

/** The first copy leaders, in two columns. */
export function HomeCopySection({
  isLogin,
  refetchTry,
  userId,
  scrollList,
  getFollowingUser,
  handleFollow,
  handleUnFollow,
}: HomeSectionProps<RankRowProps | 'scrollList'>) {
  const { rank, isLoading, refetch } = useInfiniteQueryGetCopyLeaderboard(RankType.AllTime)
  const { isBookmarkedLeader, handleBookmark } = useBookmarkedLeader()
  const { currency } = useCurrency()
  useRefetchOnTry(refetchTry, refetch)

  const openCopy = () => {
    sendEvent('leaderboard__home_copy_more')
    scrollList('copy')
  }

  return (
    <View>
      <HomeSectionHeader title={getMessage('Leaderboard.title.copy')} onPressMore={openCopy} />
      <View style={styles.cards}>
        {isLoading
          ? Array.from({ length: CARDS }, (_, card) => (
              <View key={card} style={styles.cell}>
                <LeaderboardCopyLeaderItemPlaceHolder isLeft={isLeft(card)} />
              </View>
            ))
          : rank.slice(0, CARDS).map((leader, card) => (
              <View key={leader.id} style={styles.cell}>
                <LeaderboardCopyLeaderItem
                  {...leader}
                  itemType="home"
                  isLogin={isLogin}
                  currency={currency}
                  isLeft={isLeft(card)}
                  isMine={userId !== '' && leader.user_id === userId}
                  isBookmarkedLeader={isBookmarkedLeader}
                  handleBookmark={handleBookmark}
                  isFollowing={getFollowingUser(leader.user_id)}
                  handleFollow={handleFollow}
                  handleUnFollow={handleUnFollow}
                />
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
