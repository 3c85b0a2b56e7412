import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { haptics } from '@/core/device/haptics'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import type { PagerHandle } from '@/ui/platform/Pager'
import { PagesInTurn } from '@/ui/shared/PagesInTurn'
import { phoneWide } from '@/ui/shared/phoneWide'
import { ZelTab } from '@/ui/ZelTab/ZelTab'
import { NewsAnnouncementsContainer } from '../announcements/NewsAnnouncementsContainer'
import type { ListRef, ScrollableList } from '../shared/scrollableList'
import { NewsAllContainer } from './all/NewsAllContainer'
import { NewsMarketContainer } from './NewsMarketContainer'
import { NewsBreakingContainer, NewsOtherContainer } from './posts/NewsTimeline'

const CATEGORIES = [
  'all',
  'announcement',
  'market',
  'event',
  'breaking',
  'media',
  'others',
] as const

type NewsCategory = (typeof CATEGORIES)[number]

const LABELS = {
  all: 'all',
  announcement: 'official',
  market: 'market',
  event: 'events',
  breaking: 'breaking',
  media: 'media',
  others: 'other',
} as const

/** What has happened in the markets and at the service: a page for each kind, side by side. */
export function News() {
  const [category, setCategory] = useState<NewsCategory>('all')
  const pager = useRef<PagerHandle>(null)
  const lists = useRef(new Map<NewsCategory, ScrollableList | null>())
  useLogEnterPage('News')

  useEffect(() => haptics.tick(), [category])

  const handleSelect = (next: NewsCategory) => {
    sendEvent('news__filter_clicked', { item: next === 'all' ? undefined : next })
    if (next === category) {
      lists.current.get(next)?.scrollToOffset({ offset: 0, animated: true })
      return
    }
    setCategory(next)
    pager.current?.scrollToPage(CATEGORIES.indexOf(next), false)
  }

  const renderPage = (page: NewsCategory) => {
    const ref: ListRef = list => void lists.current.set(page, list)
    switch (page) {
      case 'all':
        return <NewsAllContainer listRef={ref} onSeeAll={() => handleSelect('breaking')} />
      case 'market':
        return <NewsMarketContainer listRef={ref} />
      case 'breaking':
        return <NewsBreakingContainer listRef={ref} />
      case 'others':
        return <NewsOtherContainer listRef={ref} />
      default:
        return <NewsAnnouncementsContainer listRef={ref} category={page} section={LABELS[page]} />
    }
  }

  return (
    <View style={styles.screen}>
      <View style={styles.strip}>
        <ZelTab
          type="round"
          scrolls
          options={CATEGORIES.map(id => ({
            id,
            label: getMessage(`News.News.filter.${LABELS[id]}.title`),
          }))}
          selectId={category}
          onSelect={({ id }) => handleSelect(id)}
          containerStyle={styles.tabs}
        />
      </View>
      <View style={styles.pages}>
        <PagesInTurn
          ref={pager}
          ids={CATEGORIES}
          currentId={category}
          awaited={QueryCacheKeys.news.keyId}
          onPageChange={setCategory}
          renderPage={renderPage}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // A wider window has room for more tabs than a phone, not for wider pages.
  strip: { maxWidth: '100%', alignSelf: 'center' },
  pages: { ...phoneWide, flex: 1 },
  tabs: { paddingHorizontal: spacing.spacing_20, paddingVertical: spacing.spacing_10 },
})
