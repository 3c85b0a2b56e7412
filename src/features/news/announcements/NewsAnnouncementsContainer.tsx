import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useCacheGetAnnouncements } from '../queries/announcements'
import type { ListRef } from '../shared/scrollableList'
import { AnnouncementCardItem, type AnnouncementSection } from './AnnouncementCardItem'
import { AnnouncementCardItemHolder } from './AnnouncementCardItemHolder'

type Props = { category: string; section: AnnouncementSection; listRef: ListRef }

const PAGE_LENGTH = 10

/** The announcements of one kind, the newest first. */
export const NewsAnnouncementsContainer = ({ category, section, listRef }: Props) => (
  <PageList
    ref={listRef}
    load={useCacheGetAnnouncements(category, PAGE_LENGTH)}
    renderItem={({ item }) => <AnnouncementCardItem announcement={item} section={section} />}
    placeholder={<AnnouncementCardItemHolder />}
    placeholderHeight={95}
    empty={
      <EmptyView
        icon="note-blank"
        text={getMessage('News.News.NewsCategoryContainer.empty.title')}
      />
    }
    contentContainerStyle={phoneWide}
  />
)
