import { gallery } from '@/core/device/gallery'
import { notificationPermission } from '@/core/device/notificationPermission'
import { Alert } from '@/core/feedback/Alert'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'

export const checkNotificationPermission = () => notificationPermission.check()

/** Asks the user for alerts, badges and sounds. */
export const requestNotificationPermission = () => notificationPermission.request()

/** Offers the way to the system's settings, once the system no longer asks the user itself. */
export const alertIfNotificationPermissionBlocked = (
  pageName: string,
  type: string,
  onDismiss?: () => void,
  message = getMessage('Permission.Check.NotificationState.Alert.desc'),
) =>
  Alert.show({
    pageName,
    type: 'optional',
    title: getMessage('Permission.Check.NotificationState.Alert.title'),
    message,
    onDismiss,
    optionalButton: {
      confirmText: getMessage('Permission.Check.NotificationState.Alert.confirm'),
      onPress() {
        sendEvent('alert_notification_permission_blocked_confirm', { type })
        void notificationPermission.openSettings()
      },
    },
  })

export const checkWriteMediaPermission = () => gallery.mayWrite()
