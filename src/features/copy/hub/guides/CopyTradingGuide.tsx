import { CommonActions, useIsFocused } from '@react-navigation/native'
import { useEffect, useLayoutEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { useUserKey } from '@/core/session/currentUser'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useCacheGetNotiBadgeCount } from '@/features/notifications/queries/notificationBadge'
import { NotificationButton } from '@/features/notifications/shared/NotificationButton'
import { Loaded } from '@/ui/Loaded/Loaded'
import { Loading } from '@/ui/Loading/Loading'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useCopyingOrLeading } from '../tab/activity'
import { RoleSection } from './RoleSection'

type Props = ScreenProps<'CopyTradingGuide'>

/** The copy-trading tab for whoever is new to it: the two roles, and how to begin with each. */
export function CopyTradingGuide({ navigation }: Props) {
  const { isLogin } = useUserKey()
  const { notificationCount } = useCacheGetNotiBadgeCount(useIsFocused())
  const activity = useCopyingOrLeading()
  useLogEnterPage('CopyTrading Guide Tab')
  useGivingWay(navigation, activity.data)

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
      <Loaded load={activity} placeholder={<Loading isLoading />}>
        {isActive =>
          !isActive && (
            <>
              <RoleSection role="copier" />
              <RoleSection role="leader" />
            </>
          )
        }
      </Loaded>
    </ScrollView>
  )
}

/** Whoever copies or leads finds their own pages in the guide's place, wherever they are by then. */
function useGivingWay({ dispatch }: Props['navigation'], isActive = false) {
  useEffect(() => {
    if (!isActive) return
    dispatch(state => {
      const others = state.routes.filter(({ name }) => name !== SCREEN.CopyTradingGuide)
      const hasPages = others.some(({ name }) => name === SCREEN.CopyTrading)
      const routes = hasPages ? others : [{ name: SCREEN.CopyTrading }, ...others]
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 })
    })
  }, [isActive, dispatch])
}

const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    gap: spacing.spacing_30,
    padding: spacing.spacing_20,
    paddingBottom: spacing.spacing_50,
  },
})
