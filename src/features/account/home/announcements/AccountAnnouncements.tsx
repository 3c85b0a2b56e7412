/*
 * Draws the news part of the account page: a title that leads to the news screen, at most four
 * announcement rows, and the event banners under them. Both loads come from the parent, so nothing
 * is fetched here. The announcements pass through Loaded, with shimmering rows as their
 * placeholder, while the events go on untouched to AccountAnnouncementsEvent, which settles its
 * own waiting and failure. One half can therefore be on screen while the other still loads or has
 * failed.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import type { Load } from '@/core/query/useLoad'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { AnnouncementRecord } from '@/features/news/api/announcements'
import type { EventRecord } from '@/features/news/api/events'
import { AnnouncementBadges } from '@/features/news/shared/AnnouncementBadges'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Pressable } from '@/ui/platform/Pressable'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { AccountAnnouncementsEvent } from './AccountAnnouncementsEvent'

/**
 * An upper bound, not a fixed number: of seven records the first four are drawn, of two both. The
 * rows keep the order in which the records arrive, as nothing is sorted here.
 */
const MOST_ROWS = 4

type Props = { announcements: Load<AnnouncementRecord[]>; events: Load<EventRecord[]> }

/** What the service has to say: the latest announcements, and the campaigns of now. */
export function AccountAnnouncements({ announcements, events }: Props) {
  const { colors } = useAppTheme()
  const openNews = () => {
    sendEvent('account__announcement_title_pressed')
    navigate(SCREEN.News)
  }
  return (
    <View style={styles.section}>
      <Pressable role="link" activeOpacity={0.6} onPress={openNews} style={styles.title}>
        <Text font="bodyTitle">{getMessage('Account.Account.title.announcements')}</Text>
        <Icon name="caret-right" size={14} color={colors.Gray02} />
      </Pressable>
      <Loaded load={announcements} isPart placeholder={<Holders />}>
        {records =>
          records
            .slice(0, MOST_ROWS)
            .map(record => <AccountAnnouncementsItem key={record.id} announcement={record} />)
        }
      </Loaded>
      <AccountAnnouncementsEvent events={events} />
    </View>
  )
}

function AccountAnnouncementsItem({ announcement }: { announcement: AnnouncementRecord }) {
  // The id names the announcement both to the telemetry and to the detail screen, while the badges
  // take the whole record.
  const { id, title } = announcement
  const open = () => {
    sendEvent('Account__all_announcement__clicked', { id })
    navigate(SCREEN.AnnouncementDetail, { id })
  }
  return (
    <Pressable activeOpacity={0.6} onPress={open} style={styles.row}>
      <AnnouncementBadges {...announcement} />
      <Text numberOfLines={1} font="bodyMedium2" style={styles.text}>
        {title}
      </Text>
    </Pressable>
  )
}

/**
 * Placeholders share the row style with the real rows, so their minimum height and gaps agree. The
 * list never changes its order or length, which makes the index good enough as a key.
 */
const Holders = () =>
  Array.from({ length: 3 }, (_, place) => (
    <View key={place} style={styles.row}>
      <Shimmer width={35} height={18} style={styles.holder} />
      <Shimmer width={279} height={18} style={[styles.holder, styles.text]} />
    </View>
  ))

/**
 * React Native doesn't shrink children by default. With flexShrink a long title, or the 279 wide
 * shimmer on a narrow phone, gives way instead of running over the edge.
 */
const styles = StyleSheet.create({
  section: { gap: spacing.spacing_03 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05, minHeight: 40 },
  text: { flexShrink: 1 },
  holder: { borderRadius: rounded.radius_03 },
})
