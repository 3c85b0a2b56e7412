import { View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useCacheGetAnnouncements } from '../../queries/announcements'
import { useCacheGetEvents } from '../../queries/events'
import { useCacheGetTrendingPost } from '../../queries/hubPosts'
import { useCacheGetExchangeTokens } from '../../queries/prices'
import type { ListRef } from '../../shared/scrollableList'
import { EventSection } from '../events/EventSection'
import { AutoScrollCoinPriceList } from './AutoScrollCoinPriceList'
import { MarketList } from './MarketList'
import { NewsPreviewSection } from './NewsPreviewSection'
import { SectionHeader } from './SectionHeader'
import { TrendingPostItem } from './TrendingPostItem'
import { TrendingPostItemHolder } from './TrendingPostItemHolder'

const PREVIEWS = 3

type Props = { listRef: ListRef; onSeeAll: () => void }

/** A little of everything, then the posts that are read most. */
export function NewsAllContainer({ listRef, onSeeAll }: Props) {
  const coinPrices = useCacheGetExchangeTokens()
  const events = useCacheGetEvents(true, true)
  const announcements = useCacheGetAnnouncements(undefined, PREVIEWS)
  const { data, failure, refetch } = useCacheGetTrendingPost()

  const loads = [coinPrices, events, announcements, { data, failure, refetch }]
  const refreshAll = () => Promise.all(loads.map(load => load.refetch()))
  // Each part would say the same.
  const hasNothing = loads.every(load => load.data === undefined && load.failure)
  return (
    <PageList
      ref={listRef}
      // What comes next is read on the page of the posts themselves.
      load={{ data, failure, refetch: refreshAll }}
      renderItem={({ item, index }) => <TrendingPostItem post={item} rank={index + 1} />}
      placeholder={<TrendingPostItemHolder />}
      placeholderHeight={80}
      header={
        hasNothing ? null : (
          <View>
            <AutoScrollCoinPriceList coinPrices={coinPrices} />
            <EventSection events={events} />
            <NewsPreviewSection announcements={announcements} />
            <MarketList coinPrices={coinPrices} />
            <SectionHeader title={getMessage('News.News.breaking.title')} onSeeAll={onSeeAll} />
          </View>
        )
      }
      contentContainerStyle={phoneWide}
    />
  )
}
