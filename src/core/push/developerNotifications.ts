/*
 * Puts up notifications that lead into the developer's screens. The exported calls differ only in
 * id, text and `kind`, and share one way of display.
 */
import { notifications } from '@/core/device/notifications'
import { createChannel, VIBRATION_PATTERN } from './channels'

/** A way into the developer's screens that stays on display when it is pressed. */
async function displaySticky(id: string, body: string, kind: string) {
  // Without a kind of its own, this channel would get the name of the low one.
  const channelId = await createChannel('default', { name: 'default' })
  await notifications.show({
    id,
    title: 'DEV MENU',
    body,
    channelId,
    importance: 'low',
    vibrationPattern: VIBRATION_PATTERN,
    autoCancel: false,
    data: { kind },
  })
}

export const displayDeveloperSettingNotification = () =>
  displaySticky('developer_setting', 'Developer Settings', 'developer-setting')

export const displayNetworkLogViewerNotification = () =>
  displaySticky('network_log_list', 'Network Logs', 'network-log')
