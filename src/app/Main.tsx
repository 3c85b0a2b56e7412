import {
  createBottomTabNavigator,
  type BottomTabNavigationOptions,
} from '@react-navigation/bottom-tabs'
import { useEffect, type ComponentType } from 'react'
import { StyleSheet, Text } from 'react-native'
import { haptics } from '@/core/device/haptics'
import { systemBars } from '@/core/device/systemBars'
import { sendEvent } from '@/core/telemetry/events'
import type { AppTheme } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import * as stacks from './navigators/tabStacks'
import { MainTabs, type AppParams, type ScreenProps, type TabName } from './routes'

const Tabs = createBottomTabNavigator<AppParams>()

type TabEntry = {
  route: TabName
  stack: ComponentType
  icon: IconName
  /** Ends the key of the label and stands in the event of a press. */
  label: string
  event: string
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
    icon: 'chats-circle',
    label: 'community',
    event: 'timeline',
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
    icon: 'user-circle',
    label: 'account',
    event: 'account',
  },
]

const tabOptions = (
  { icon, label }: TabEntry,
  { colors, typography }: AppTheme,
): BottomTabNavigationOptions => {
  const colorOf = (isFocused: boolean) => (isFocused ? colors.Gray01 : colors.Gray02)
  const title = getMessage(`navigation.Main.${label}`)
  return {
    title,
    tabBarIcon: ({ focused }) => <Icon name={icon} filled={focused} color={colorOf(focused)} />,
    tabBarLabel: ({ focused }) => (
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[typography.caption3, styles.label, { color: colorOf(focused) }]}
      >
        {title}
      </Text>
    ),
  }
}

/** The five tabs. Which one is shown first matters only when the screen is made. */
export function Main({ route }: ScreenProps<'Main'>) {
  const theme = useAppTheme()
  const { colors, isDark } = theme

  useEffect(() => {
    systemBars.setNavigationBar({ color: colors.Background, lightButtons: isDark })
    systemBars.setWindowBackground(colors.Background)
  }, [colors, isDark])

  return (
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
            },
          })}
        />
      ))}
    </Tabs.Navigator>
  )
}

const styles = StyleSheet.create({ label: { marginBottom: 2 } })
