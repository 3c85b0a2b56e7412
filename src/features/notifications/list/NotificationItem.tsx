import { StyleSheet, View } from 'react-native'
import { useCurrency } from '@/core/display/currencies'
import { handleAppUrl } from '@/core/links/handleAppUrl'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useCached } from '@/core/query/useCached'
import { useSignedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { Sign } from '@/ui/platform/Sign'
import { useRelativeTime } from '@/ui/shared/useRelativeTime'
import { TagStyleText } from '@/ui/TagStyleText/TagStyleText'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { NotificationRecord } from '../api/notifications'
import { readNotification } from '../queries/notifications'
import { isUnchanged, notificationText } from './notificationText'

/** Something that has happened. A press leads to it, and marks it as read. */
export function NotificationItem({ notification }: { notification: NotificationRecord }) {
  const { colors } = useAppTheme()
  const { currency } = useCurrency()
  const { type, created_at, is_read, deep_link, thumbnail } = notification
  const age = useRelativeTime(created_at)
  const text = notificationText(notification, currency)

  const press = () => {
    sendEvent(`notification_item__type_${type}_pressed`)
    // The link may make another account current, so the request has to leave before it.
    void readNotification(notification)
    if (deep_link) handleAppUrl(deep_link)
  }

  return (
    <Pressable
      focusInside
      onPress={press}
      underlayColor={is_read ? colors.Gray08 : colors.Primary_Tint01}
      style={[styles.row, { backgroundColor: is_read ? colors.Background : colors.Primary_Tint02 }]}
    >
      {isUnchanged(notification, currency) ? (
        <Icon name="equals" size={ICON} />
      ) : (
        <Picture
          source={notification.type_icon_url}
          contentFit="contain"
          tintColor={colors.Gray01}
          style={styles.icon}
        />
      )}
      <View style={styles.column}>
        <View style={styles.line}>
          {/* Somebody without a picture has an empty one. */}
          {typeof thumbnail === 'string' ? (
            <ZelThumbnail uri={thumbnail} style={styles.picture} />
          ) : (
            <OwnPicture />
          )}
          <Text font="caption1" color="Gray02">
            {age}
          </Text>
          {!is_read && (
            <Sign
              aria-label={getMessage('Spoken.unread')}
              style={[styles.mark, { backgroundColor: colors.Primary }]}
            />
          )}
        </View>
        {text ? (
          <TagStyleText font="bodyMedium2" color="Gray01">
            {text}
          </TagStyleText>
        ) : null}
      </View>
    </Pressable>
  )
}

function OwnPicture() {
  const picture = useCached(
    QueryCacheKeys.mine.getMe(useSignedInId()),
    (me?: MeRecord) => me?.thumbnail,
  )
  return <ZelThumbnail uri={picture} style={styles.picture} />
}

const ICON = 24

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.spacing_15,
    paddingVertical: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
  },
  icon: { width: ICON, height: ICON },
  // The row alone is pressed, whatever its text holds.
  column: { flex: 1, gap: spacing.spacing_05, pointerEvents: 'none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  picture: { width: 15, height: 15 },
  mark: { width: 6, height: 6, borderRadius: rounded.radius_full },
})
