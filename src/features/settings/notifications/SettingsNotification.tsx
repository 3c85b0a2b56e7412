/*
 * Shows the pause switch above a list of notification categories, each of which leads to a page of
 * its own. The categories are plain data: a press navigates to the route of the entry and then
 * logs its item. The preferences themselves are changed on those pages and in the pause row, not
 * here.
 */
import { SCREEN, type ScreenProps } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage, type MessageKeyIn } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { SettingsCard } from '../shared/SettingsCard'
import { SettingsListItem } from '../shared/SettingsListItem'
import { SettingsPage } from '../shared/SettingsPage'
import { useFreshMe } from '../shared/useFreshMe'
import { SettingsNotificationPauseItem } from './SettingsNotificationPauseItem'

/**
 * item is both the logged name and the React key, so it must be unique.
 */
type Category = {
  item: string
  /**
   * Only the middle of the message key: 'copy.trading' becomes
   * SettingsNotification.SettingsNotification.copy.trading.title.
   */
  title: MessageKeyIn<'SettingsNotification.SettingsNotification', '.title'>
  icon: IconName
  /**
   * Spelled out as literals, so that an entry with some other screen does not compile.
   */
  route:
    | 'SettingNotificationGeneral'
    | 'SettingNotificationSocial'
    | 'SettingNotificationTrading'
    | 'SettingNotificationCopyTrading'
}

/**
 * The rows appear in this order.
 */
const CATEGORIES: Category[] = [
  {
    item: 'general',
    title: 'general',
    icon: 'bell',
    route: SCREEN.SettingNotificationGeneral,
  },
  {
    item: 'social',
    title: 'social',
    icon: 'chats-circle',
    route: SCREEN.SettingNotificationSocial,
  },
  {
    item: 'trading',
    title: 'trading',
    icon: 'chart-line-up',
    route: SCREEN.SettingNotificationTrading,
  },
  {
    item: 'copy_trading',
    title: 'copy.trading',
    icon: 'copy',
    route: SCREEN.SettingNotificationCopyTrading,
  },
]

/** Which push notifications the service sends to the user. */
export function SettingsNotification({ navigation }: ScreenProps<'SettingsNotification'>) {
  useLogEnterPage('Settings notification')
  // Called for its effect alone. The result is dropped because the pause row below reads the
  // user's record through hooks of its own.
  useFreshMe()

  const open = ({ route, item }: Category) => {
    navigate(route)
    sendEvent('settings_notification__item', { item })
  }
  return (
    <SettingsPage navigation={navigation}>
      <SettingsCard>
        <SettingsNotificationPauseItem />
      </SettingsCard>
      <SettingsCard>
        {CATEGORIES.map(category => (
          <SettingsListItem
            key={category.item}
            SVG={<Icon name={category.icon} size={20} />}
            title={getMessage(`SettingsNotification.SettingsNotification.${category.title}.title`)}
            onPress={() => open(category)}
          />
        ))}
      </SettingsCard>
    </SettingsPage>
  )
}
