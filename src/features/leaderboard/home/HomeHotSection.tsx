import { View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { RankSortType } from '../api/rank'
import { hotOptions } from '../shared/tabs'
import { useRefetchOnTry } from './useRefetchOnTry'
import { useCacheGetMainRank } from '../queries/rank'
import type { HomeSectionProps, RankRowProps } from './homeSection'
import { HomeRankRows } from './HomeRankRows'
import { HomeSectionHeader } from './HomeSectionHeader'

/** The first of the traders whose portfolios are open to all. */
export function HomeHotSection(props: HomeSectionProps<RankRowProps | 'scrollList'>) {
  const { userId, refetchTry, scrollList } = props
  const { rank, isLoading, refetch } = useCacheGetMainRank(hotOptions, userId)
  useRefetchOnTry(refetchTry, refetch)

  const openHot = () => {
    sendEvent('leaderboard__home_hot_more')
    scrollList('hot')
  }

  return (
    <View>
      <HomeSectionHeader title={getMessage('Leaderboard.title.hot')} onPressMore={openHot} />
      <HomeRankRows
        {...props}
        rank={rank}
        isLoading={isLoading}
        itemType="hot"
        scoreType={RankSortType.aProfit}
      />
    </View>
  )
}
