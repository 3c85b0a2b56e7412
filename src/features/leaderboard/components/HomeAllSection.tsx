import { View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { defaultOptions } from '../lib/tabs'
import { useRefetchOnTry } from '../lib/useRefetchOnTry'
import { useCacheGetMainRank } from '../queries/rank'
import type { HomeSectionProps } from './HomeLeaderboard'
import { HomeSectionHeader } from './HomeSectionHeader'
import { LeaderboardUserItem } from './LeaderboardUserItem'
import { LeaderboardUserItemPlaceHolder } from './LeaderboardUserItemPlaceHolder'

const SHOWN = 5

/** The first traders of all, and the user's own place when it is further down. */
export function HomeAllSection({
  isLogin,
  refetchTry,
  userId,
  scrollList,
  me,
  myProfile,
  getName,
  getFollowingUser,
  handleFollow,
  handleUnFollow,
}: HomeSectionProps) {
  const { rank, isLoading, refetch } = useCacheGetMainRank(defaultOptions, userId)
  useRefetchOnTry(refetchTry, refetch)

  const ownRank = myProfile?.all_time_rank ?? 0
  const hasKey = Boolean(myProfile?.key_summary?.length)
  const isPinned = isLogin && me && hasKey && (ownRank === 0 || ownRank > SHOWN)

  const openAll = () => {
    sendEvent('leaderboard__home_all_more')
    scrollList('all')
  }

  return (
    <View>
      <HomeSectionHeader title={getMessage('Leaderboard.title.all')} onPressMore={openAll} />
      {isPinned && (
        <LeaderboardUserItem
          itemType="all"
          isLogin={isLogin}
          userId={me.id}
          id={me.id}
          name={getName()}
          thumbnail={me.thumbnail}
          active_exchanges={me.active_exchanges}
          flags={me.flags}
          rank={ownRank}
          score={myProfile?.all_time_score ?? 0}
          earn={myProfile?.all_time_earn ?? 0}
        />
      )}
      {isLoading
        ? Array.from({ length: SHOWN }, (_, row) => <LeaderboardUserItemPlaceHolder key={row} />)
        : rank
            .slice(0, SHOWN)
            .map(record => (
              <LeaderboardUserItem
                key={record.id}
                {...record}
                itemType="all"
                isLogin={isLogin}
                userId={userId}
                isFollowing={getFollowingUser(record.id)}
                handleFollow={handleFollow}
                handleUnFollow={handleUnFollow}
              />
            ))}
    </View>
  )
}
