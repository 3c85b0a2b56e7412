import { StyleSheet, View } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useSettingsGround } from '@/features/auth/shared/useSettingsGround'
import { useNewsList } from '@/features/profile/queries/tradeNews'
import { PersonRowPlaceholder } from '@/features/profile/shared/PersonRowPlaceholder'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { PageList } from '@/ui/PageList/PageList'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Text } from '@/ui/Text/Text'
import { SettingNotificationTradingEveryoneOffItem } from './SettingNotificationTradingEveryoneOffItem'
import { SettingNotificationTradingItem } from './SettingNotificationTradingItem'

/** Of whose trades the user hears. */
export function SettingNotificationTrading({
  navigation,
}: ScreenProps<'SettingNotificationTrading'>) {
  const list = useNewsList()
  const ground = useSettingsGround(navigation)
  useLogEnterPage('Settings notification(trading)')

  return (
    <View style={[styles.screen, ground?.page]}>
      <View style={styles.column}>
        <PageList
          load={list}
          header={
            <View style={styles.header}>
              <Text color="Gray02">
                {getMessage('SettingsNotification.SettingsNotificationTrading.header.desc')}
              </Text>
              <SettingNotificationTradingEveryoneOffItem userList={list.data} />
            </View>
          }
          renderItem={({ item, index }) => (
            <SettingNotificationTradingItem
              {...item}
              isFirstItem={index === 0}
              isLastItem={index + 1 === list.data?.length}
            />
          )}
          placeholder={<PersonRowPlaceholder hasControl />}
          placeholderHeight={56}
          empty={
            <EmptyView
              icon="users-three"
              text={getMessage(
                'SettingsNotification.SettingsNotificationTrading.subscribing.empty.title',
              )}
            />
          }
          contentContainerStyle={styles.content}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  column: { ...phoneWide, flex: 1 },
  content: { paddingHorizontal: spacing.spacing_20, paddingBottom: spacing.spacing_50 },
  header: { gap: spacing.spacing_15, paddingVertical: spacing.spacing_20 },
})
