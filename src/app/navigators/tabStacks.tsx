import type { ReactNode } from 'react'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { MainLeaderboard, SearchButton } from '@/features/leaderboard/pages/MainLeaderboard'
import type { RegistryEntry } from '../registry'
import { SCREEN } from '../routes'
import { allFrags, Stack, stackScreen } from './registryScreens'
import { navigatorScreenOptions } from './screenOptions'

const sharedScreens = allFrags({})

function TabStack({ children }: { children: ReactNode }) {
  return (
    <Stack.Navigator screenOptions={navigatorScreenOptions(useAppTheme())}>
      {children}
    </Stack.Navigator>
  )
}

/** The stack of a tab: its own first screens, then everything that can be opened from anywhere. */
function tabStack(...first: RegistryEntry[]) {
  const screens = [...first.map(entry => stackScreen(entry, {})), ...sharedScreens]
  return () => <TabStack>{screens}</TabStack>
}

export const LeaderboardNavigator = tabStack(
  {
    route: SCREEN.MainLeaderboard,
    title: 'Leaderboard.title.home',
    screen: MainLeaderboard,
    options: { headerRight: () => <SearchButton /> },
  },
  { route: SCREEN.MainLeaderboard2, options: { headerShown: false } },
)
export const PostNavigator = tabStack({ route: SCREEN.Timeline, title: 'Timeline.Timeline.title' })
export const CopyTradingNavigator = tabStack(
  { route: SCREEN.CopyTrading, title: 'navigation.Main.copyTrading' },
  { route: SCREEN.CopyTradingGuide, title: 'navigation.Main.copyTrading' },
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
