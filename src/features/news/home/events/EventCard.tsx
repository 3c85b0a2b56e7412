import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { useOverTime } from '@/ui/shared/useOverTime'
import { ZelTextBadge } from '@/ui/ZelTextBadge/ZelTextBadge'
import type { EventRecord } from '../../api/events'
import { EventPicture } from '../../shared/EventPicture'
import { eventStatus } from './eventStatus'

type Props = {
  event: EventRecord
  width: number
  height: number
  /** How far the badge is from the corner. */
  badge: { top: number; right: number }
  onPress: () => void
}

/** The picture of an event, which leads to its page, and whether it has begun. */
export function EventCard({ event, width, height, badge, onPress }: Props) {
  const { colors } = useAppTheme()
  const { name, new_thumbnail, url } = event
  const grounds = { live: colors.Red_Shade, soon: colors.Indigo, ended: '#00000030' }
  const status = useOverTime(() => eventStatus(event))
  const statusText = status && getMessage(`Lounge.Lounge.event.item.${status}.title`)
  return (
    <Pressable
      role="link"
      aria-label={[name, statusText].filter(Boolean).join(', ')}
      disabled={!url}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, { width, height, backgroundColor: colors.Gray08 }]}
    >
      <EventPicture name={name} picture={new_thumbnail} width={width} height={height} />
      {status && (
        <ZelTextBadge
          text={statusText}
          leftIcon={status === 'live' && <View style={styles.dot} />}
          containerStyle={[styles.badge, badge, { backgroundColor: grounds[status] }]}
          textStyle={{ color: colors.White }}
        />
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: rounded.radius_10 },
  badge: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_03,
    paddingHorizontal: spacing.spacing_07,
  },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: '#ffffff' },
})
