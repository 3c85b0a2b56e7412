import { View } from 'react-native'
import { getMessage } from '@/i18n/getMessage'
import { PageList } from '@/ui/PageList/PageList'
import { saidOnce } from '@/ui/PageList/saidOnce'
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
  const posts = useCacheGetTrendingPost()

  const others = [coinPrices, events, announcements]
  const refreshAll = () => Promise.all([...others, posts].map(load => load.refetch()))
  const shows = saidOnce(posts, others)
  return (
    <PageList
      ref={listRef}
      // What comes next is read on the page of the posts themselves.
      load={{ data: posts.data, failure: posts.failure, refetch: refreshAll }}
      renderItem={({ item, index }) => <TrendingPostItem post={item} rank={index + 1} />}
      placeholder={<TrendingPostItemHolder />}
      placeholderHeight={80}
      header={
        <View>
          {shows(coinPrices) && <AutoScrollCoinPriceList coinPrices={coinPrices} />}
          {shows(events) && <EventSection events={events} />}
          {shows(announcements) && <NewsPreviewSection announcements={announcements} />}
          {shows(coinPrices) && <MarketList coinPrices={coinPrices} />}
          {shows(posts) && (
            <SectionHeader title={getMessage('News.News.breaking.title')} onSeeAll={onSeeAll} />
          )}
        </View>
      }
      contentContainerStyle={phoneWide}
    />
  )
}
