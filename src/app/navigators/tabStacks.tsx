/*
 * Makes one stack navigator for each main tab. A tab's own first screens come before the shared
 * registry screens, so a screen opened from anywhere stays inside the tab in view. The screens are
 * built while the module loads, and `TabStack` draws them with the current theme.
 */
import { useState, type ReactNode } from 'react'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { firstCopyTradingRoute } from '@/features/copy/hub/tab/firstOf'
import { MainLeaderboard, SearchButton } from '@/features/leaderboard/pages/MainLeaderboard'
import type { ReadyEntry, RegistryEntry } from '../registry'
import { SCREEN, type ScreenName } from '../routes'
import { allFrags, Stack, stackScreen } from './registryScreens'
import { navigatorScreenOptions } from './screenOptions'

/**
 * Built once and used in all the tabs, so their stacks share the same screen components.
 */
const sharedScreens = allFrags({})

type TabStackProps = { chooseFirst?: () => ScreenName; children: ReactNode }

function TabStack({ chooseFirst, children }: TabStackProps) {
  // `useState` calls `chooseFirst` once, when the tab is mounted; a later change of its answer
  // doesn't move the user. Without it the value is undefined and the navigator starts at its first
  // screen.
  const [initialRouteName] = useState(chooseFirst)
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={navigatorScreenOptions(useAppTheme())}
    >
      {children}
    </Stack.Navigator>
  )
}

/** A tab's own first screens, then everything that can be opened from anywhere. */
const screensOf = (...first: (RegistryEntry | ReadyEntry)[]) => [
  ...first.map(entry => stackScreen(entry, {})),
  ...sharedScreens,
]

/**
 * Call this at module level: it returns a new component type, and doing so during a render would
 * remount the whole tab.
 */
function tabStack(...first: (RegistryEntry | ReadyEntry)[]) {
  const screens = screensOf(...first)
  return () => <TabStack>{screens}</TabStack>
}

export const LeaderboardNavigator = tabStack(
  {
    route: SCREEN.MainLeaderboard,
    title: 'Leaderboard.title.home',
    screen: MainLeaderboard,
    options: { headerRight: () => <SearchButton /> },
  },
  {
    route: SCREEN.MainLeaderboard2,
    load: async () => (await import('@/features/boards/pages/MainLeaderboard2')).MainLeaderboard2,
    // The title stands on dark colours in both themes.
    options: { headerShown: false, statusBarStyle: 'light' },
  },
)
export const PostNavigator = tabStack({
  route: SCREEN.Timeline,
  title: 'Timeline.Timeline.title',
  load: async () => (await import('@/features/community/feed/Timeline')).Timeline,
})
/**
 * Two possible first screens, so this tab goes without `tabStack`, which passes no `chooseFirst`.
 * They stand outside the component to stay the same from one render to the next.
 */
const copyTradingScreens = screensOf(
  {
    route: SCREEN.CopyTradingGuide,
    title: 'CopyTrading.CopyTrading.title',
    load: async () =>
      (await import('@/features/copy/hub/guides/CopyTradingGuide')).CopyTradingGuide,
  },
  {
    route: SCREEN.CopyTrading,
    ofAccount: true,
    title: 'CopyTrading.CopyTrading.title',
    load: async () => (await import('@/features/copy/hub/tab/CopyTrading')).CopyTrading,
    options: { headerShown: false },
  },
)
export const CopyTradingNavigator = () => (
  <TabStack chooseFirst={firstCopyTradingRoute}>{copyTradingScreens}</TabStack>
)
export const ProfileNavigator = tabStack({
  route: SCREEN.ProfileMine,
  title: 'Profile.Profile.title',
  load: async () => (await import('@/features/profile/mine/ProfileMine')).ProfileMine,
})
export const AccountNavigator = tabStack({
  route: SCREEN.Account,
  title: 'Account.Account.title',
  load: async () => (await import('@/features/account/home/Account')).Account,
})
