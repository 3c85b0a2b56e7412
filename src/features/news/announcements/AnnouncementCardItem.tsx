import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { AnnouncementRecord } from '../api/announcements'
import { AnnouncementBadges } from '../shared/AnnouncementBadges'
import { PostInfo } from '../shared/PostInfo'

/** The part of the news in which a card stands, for analytics. */
export type AnnouncementSection = 'official' | 'events' | 'media'

type Props = {
  announcement: AnnouncementRecord
  /** Without one the card is a preview: short, and without a picture. */
  section?: AnnouncementSection
}

export function AnnouncementCardItem({ announcement, section }: Props) {
  const { colors } = useAppTheme()
  const { id, title, thumbnail, user, created_at } = announcement
  const open = () => {
    const event = section
      ? `news__${section}_announcement_clicked`
      : 'news__all_announcement__clicked'
    sendEvent(event, { id })
    navigate(SCREEN.AnnouncementDetail, { id })
  }
  return (
    <Pressable focusInside underlayColor={colors.Gray08} onPress={open} style={styles.card}>
      <View style={styles.texts}>
        <View style={styles.badges}>
          <AnnouncementBadges {...announcement} />
        </View>
        <Text font="bodyMedium2" numberOfLines={section ? undefined : 1}>
          {title}
        </Text>
        <PostInfo owner={user?.name} time={created_at} />
      </View>
      {section && thumbnail ? <Picture source={thumbnail} style={styles.picture} /> : null}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
    paddingVertical: spacing.spacing_15,
  },
  texts: { flex: 1, gap: spacing.spacing_07 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.spacing_05 },
  picture: { width: 100, height: 55, borderRadius: rounded.radius_05 },
})
