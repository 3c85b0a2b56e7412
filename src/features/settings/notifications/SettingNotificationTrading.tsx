/*
 * Lists the people whose trades the user can be told about, one switch each, below a header with a
 * switch for all of them. PeoplePage gets the loaded list and calls back for each person, while
 * the two item components do the switching themselves.
 */
import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useNewsList } from '@/features/people/queries/tradeNews'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Text } from '@/ui/Text/Text'
import { PeoplePage } from '../shared/PeoplePage'
import { SettingNotificationTradingEveryoneOffItem } from './SettingNotificationTradingEveryoneOffItem'
import { SettingNotificationTradingItem } from './SettingNotificationTradingItem'

/** Of whose trades the user hears. */
export function SettingNotificationTrading({
  navigation,
}: ScreenProps<'SettingNotificationTrading'>) {
  // One query feeds both the rows and the header, so they show the same state. Its data is
  // undefined until loaded, which keeps the switch for all disabled.
  const list = useNewsList()
  useLogEnterPage('Settings notification(trading)')
  return (
    <PeoplePage
      navigation={navigation}
      load={list}
      header={
        <>
          <Text color="Gray02">
            {getMessage('SettingsNotification.SettingsNotificationTrading.header.desc')}
          </Text>
          <SettingNotificationTradingEveryoneOffItem userList={list.data} />
        </>
      }
      renderPerson={(person, style) => <SettingNotificationTradingItem {...person} style={style} />}
      empty={
        <EmptyView
          icon="users-three"
          text={getMessage(
            'SettingsNotification.SettingsNotificationTrading.subscribing.empty.title',
          )}
        />
      }
    />
  )
}
