import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { serviceTime } from '@/core/http/serviceTime'
import { useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'
import { PageList } from '@/ui/PageList/PageList'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useEffectAfterMount } from '@/ui/shared/useEffectAfterMount'
import { useOverTime } from '@/ui/shared/useOverTime'
import { useNotifications } from '../queries/notifications'
import { DailyReportModal } from '../shared/report/DailyReportModal'
import { NotificationItem } from './NotificationItem'
import { NOTIFICATION_PLACEHOLDER_HEIGHT, NotificationPlaceholder } from './NotificationPlaceholder'
import { notificationRows } from './notificationRows'
import { NotificationSectionHeader } from './NotificationSectionHeader'

const TITLES = {
  new: 'Notification.useNotificationItem.sectionList.title.new',
  earlier: 'Notification.useNotificationItem.sectionList.title.earlier',
} as const

/** What has happened, the newest first. A link may ask for a daily report above it. */
export function NotificationList({ navigation, route }: ScreenProps<'NotificationList'>) {
  const today = useOverTime(() => new Date(serviceTime()).setHours(0, 0, 0, 0))
  const notifications = useNotifications(all => notificationRows(all, today))
  useLogEnterPage('Notification list')
  // Whoever comes here once more, by a tapped push message say, comes for something new.
  useEffectAfterMount(() => void notifications.refetch(), [route.params])

  const report = useBottomSheetModal<string>()
  const openReport = useEffectEvent((reportId?: string) => {
    if (reportId) report.open(reportId)
  })
  useEffect(() => openReport(route.params?.reportId), [route.params])

  useLayoutEffect(() => {
    // Back from the settings leads to what lies beneath the list.
    const openSettings = () => navigation.replace(SCREEN.SettingsNotification)
    navigation.setOptions({
      headerRight: () => (
        <HeaderButton
          side="right"
          aria-label={getMessage('Settings.Settings.title')}
          onPress={openSettings}
        >
          <Icon name="gear" size={20} />
        </HeaderButton>
      ),
    })
  }, [navigation])

  return (
    <>
      <PageList
        load={notifications}
        placeholder={<NotificationPlaceholder />}
        placeholderHeight={NOTIFICATION_PLACEHOLDER_HEIGHT}
        empty={
          <EmptyView icon="bell" text={getMessage('Notification.NotificationList.empty.title')} />
        }
        renderItem={({ item }) =>
          'notification' in item ? (
            <NotificationItem notification={item.notification} />
          ) : (
            <NotificationSectionHeader
              title={getMessage(TITLES[item.id])}
              isFirstSection={item.isFirst}
            />
          )
        }
        contentContainerStyle={phoneWide}
      />
      <DailyReportModal sheet={report} isNotification />
    </>
  )
}
