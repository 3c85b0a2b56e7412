import { useIsFocused } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { ScreenProps } from '@/app/routes'
import { useUserKey } from '@/core/session/currentUser'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useCacheGetNotiBadgeCount } from '@/features/account/queries/notificationBadge'
import { NotificationButton } from '@/features/account/shared/NotificationButton'
import { phoneWide } from '@/ui/shared/phoneWide'
import { RoleSection } from './RoleSection'

/** The copy-trading tab for whoever is new to it: the two roles, and how to begin with each. */
export function CopyTradingGuide({ navigation }: ScreenProps<'CopyTradingGuide'>) {
  const { isLogin } = useUserKey()
  const { notificationCount } = useCacheGetNotiBadgeCount(useIsFocused())
  useLogEnterPage('CopyTrading Guide Tab')

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: isLogin
        ? () => (
            <NotificationButton
              count={notificationCount}
              event="copytrading_guide__header_right_alarm_icon_pressed"
            />
          )
        : undefined,
    })
  }, [navigation, isLogin, notificationCount])

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <RoleSection role="copier" />
      <RoleSection role="leader" />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    gap: spacing.spacing_30,
    padding: spacing.spacing_20,
    paddingBottom: spacing.spacing_50,
  },
})
