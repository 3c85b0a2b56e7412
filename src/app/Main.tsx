import type { BottomSheetModal } from '@gorhom/bottom-sheet'
import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs'
import { useEffect, useRef, type ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { haptics } from '@/core/device/haptics'
import { systemBars } from '@/core/device/systemBars'
import { signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import type { AppTheme } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { AccountSwitcher } from '@/features/account/components/AccountSwitcher'
import { TabThumbnail } from '@/features/account/components/TabThumbnail'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { BaseText } from '@/ui/platform/BaseText'
import { CommunityIcon, dismissPromotion } from './CommunityIcon'
import * as stacks from './navigators/tabStacks'
import { MainTabs, type AppParams, type ScreenProps, type TabName } from './routes'

const Tabs = createBottomTabNavigator<AppParams>()

type TabEntry = {
  route: TabName
  stack: ComponentType
  icon: IconName | ComponentType<{ isFocused: boolean }>
  /** Ends the key of the label and stands in the event of a press. */
  label: string
  event: string
  onPress?: () => void
}

const tabs: readonly TabEntry[] = [
  {
    route: MainTabs.Leaderboard,
    stack: stacks.LeaderboardNavigator,
    icon: 'trophy',
    label: 'leaderboard',
    event: 'leaderboard',
  },
  {
    route: MainTabs.Timeline,
    stack: stacks.PostNavigator,
    icon: CommunityIcon,
    label: 'community',
    event: 'timeline',
    onPress: dismissPromotion,
  },
  {
    route: MainTabs.CopyTrading,
    stack: stacks.CopyTradingNavigator,
    icon: 'copy',
    label: 'copyTrading',
    event: 'copyTrading',
  },
  {
    route: MainTabs.Profile,
    stack: stacks.ProfileNavigator,
    icon: 'chart-pie-slice',
    label: 'profile',
    event: 'profile',
  },
  {
    route: MainTabs.Account,
    stack: stacks.AccountNavigator,
    icon: TabThumbnail,
    label: 'account',
    event: 'account',
  },
]

const tabOptions = (
  { icon: Drawing, label }: TabEntry,
  { colors, typography }: AppTheme,
): BottomTabNavigationOptions => {
  const colorOf = (isFocused: boolean) => (isFocused ? colors.Gray01 : colors.Gray02)
  const title = getMessage(`navigation.Main.${label}`)
  return {
    title,
    tabBarIcon: ({ focused }) =>
      typeof Drawing === 'string' ? (
        <Icon name={Drawing} filled={focused} color={colorOf(focused)} />
      ) : (
        <Drawing isFocused={focused} />
      ),
    tabBarLabel: ({ focused }) => (
      <BaseText
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[typography.caption3, styles.label, { color: colorOf(focused) }]}
      >
        {title}
      </BaseText>
    ),
  }
}

/** The five tabs. Which one is shown first matters only when the screen is made. */
export function Main({ route }: ScreenProps<'Main'>) {
  const theme = useAppTheme()
  const { colors, isDark } = theme
  const switcher = useRef<BottomSheetModal>(null)

  useEffect(() => {
    systemBars.setNavigationBar({ color: colors.Background, lightButtons: isDark })
    systemBars.setWindowBackground(colors.Background)
  }, [colors, isDark])

  const openSwitcher = () => {
    if (!signedInId()) return
    haptics.success()
    sendEvent('main_tab__account_long_pressed')
    switcher.current?.present()
  }

  return (
    <>
      <Tabs.Navigator
        initialRouteName={route.params?.initialRouteName ?? MainTabs.Leaderboard}
        // The root's safe area already keeps clear of the system's bar.
        safeAreaInsets={{ bottom: 0 }}
        screenOptions={{
          headerShown: false,
          freezeOnBlur: true,
          tabBarHideOnKeyboard: true,
          tabBarLabelPosition: 'below-icon',
          tabBarStyle: {
            backgroundColor: colors.Background,
            height: 56,
            paddingTop: 2,
            borderTopWidth: 1,
            borderTopColor: colors.Gray09,
          },
        }}
      >
        {tabs.map(tab => (
          <Tabs.Screen
            key={tab.route}
            name={tab.route}
            component={tab.stack}
            options={tabOptions(tab, theme)}
            listeners={({ navigation }) => ({
              tabPress: () => {
                if (!navigation.isFocused()) haptics.tick()
                sendEvent(`main_tab__${tab.event}_pressed`)
                tab.onPress?.()
              },
              tabLongPress: () => {
                if (tab.route === MainTabs.Account) openSwitcher()
              },
            })}
          />
        ))}
      </Tabs.Navigator>
      <AccountSwitcher ref={switcher} />
    </>
  )
}

const styles = StyleSheet.create({ label: { marginBottom: 2 } })
