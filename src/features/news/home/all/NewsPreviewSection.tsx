import type { Load } from '@/core/query/useLoad'
import { Loaded } from '@/ui/Loaded/Loaded'
import { AnnouncementCardItem } from '../../announcements/AnnouncementCardItem'
import { AnnouncementCardItemHolder } from '../../announcements/AnnouncementCardItemHolder'
import type { AnnouncementRecord } from '../../api/announcements'

const MOST = 4

const holders = ['first', 'second', 'third'].map(place => (
  <AnnouncementCardItemHolder key={place} />
))

type Props = {
  announcements: Load<AnnouncementRecord[]>
}

/** The newest announcements, in short. */
export const NewsPreviewSection = ({ announcements }: Props) => (
  <Loaded load={announcements} isPart placeholder={holders}>
    {records =>
      records
        .slice(0, MOST)
        .map(record => <AnnouncementCardItem key={record.id} announcement={record} />)
    }
  </Loaded>
)
