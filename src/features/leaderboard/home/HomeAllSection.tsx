import { View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { isOutOfSight } from '../shared/rows/ownRank'
import { defaultOptions } from '../shared/tabs'
import { useRefetchOnTry } from './useRefetchOnTry'
import { useCacheGetMainRank } from '../queries/rank'
import type { HomeSectionProps, RankRowProps } from './homeSection'
import { HOME_ROWS, HomeRankRows } from './HomeRankRows'
import { HomeSectionHeader } from './HomeSectionHeader'
import { OwnRankRow } from '../shared/rows/OwnRankRow'

type Props = HomeSectionProps<RankRowProps | 'scrollList' | 'me' | 'getName' | 'myProfile'>

/** The first traders of all, and the user's own place when it is further down. */
export function HomeAllSection(props: Props) {
  const { userId, refetchTry, scrollList, myProfile } = props
  const { rank, isLoading, refetch } = useCacheGetMainRank(defaultOptions, userId)
  useRefetchOnTry(refetchTry, refetch)

  const openAll = () => {
    sendEvent('leaderboard__home_all_more')
    scrollList('all')
  }

  return (
    <View>
      <HomeSectionHeader title={getMessage('Leaderboard.title.all')} onPressMore={openAll} />
      {isOutOfSight(myProfile?.all_time_rank ?? 0, HOME_ROWS) && (
        <OwnRankRow {...props} itemType="all" />
      )}
      <HomeRankRows {...props} rank={rank} isLoading={isLoading} itemType="all" />
    </View>
  )
}
