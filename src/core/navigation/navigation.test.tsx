/*
 * Mounts one small navigator, a main screen with two tabs and a log-in beside it, and drives the
 * real navigation functions through it. The `pure` entry of the testing library doesn't unmount
 * after each test, so the tree that the first test renders serves all later ones, and the order of
 * the tests matters. The first needs the time before anything is mounted; each later one starts
 * from a reset. Results are read with `view`, which walks down the navigator's own state.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, cleanup, render } from '@testing-library/react-native/pure'
import { isValidTabName, MainTabs, SCREEN, type AppParams, type ScreenProps } from '@/app/routes'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvRemove, kvSetBoolean } from '@/core/storage/store'
import * as navigation from './navigation'

const { navigate, NavigationQueue, navigationRef } = navigation

const Stack = createNativeStackNavigator<AppParams>()
const Tabs = createBottomTabNavigator<AppParams>()
const Screen = () => null

/**
 * Both tabs have `Post` and `ProfileOther`, so opening one of them shows which tab's stack took
 * it. Called out here and not within `Main`, since a new component on each render would mount the
 * stack anew and lose its routes.
 */
const tabStack = (first: keyof AppParams) => () => (
  <Stack.Navigator>
    <Stack.Screen name={first} component={Screen} />
    <Stack.Screen name={SCREEN.Post} component={Screen} />
    <Stack.Screen name={SCREEN.ProfileOther} component={Screen} />
  </Stack.Navigator>
)
const Leaderboard = tabStack(SCREEN.MainLeaderboard)
const Profile = tabStack(SCREEN.ProfileMine)

const Main = ({ route }: ScreenProps<'Main'>) => (
  <Tabs.Navigator initialRouteName={route.params?.initialRouteName}>
    <Tabs.Screen name={MainTabs.Leaderboard} component={Leaderboard} />
    <Tabs.Screen name={MainTabs.Profile} component={Profile} />
  </Tabs.Navigator>
)

type State = { index?: number; routes: { name: string; state?: State }[] }

/** The screens of each stack in view, from the root to the deepest one; a tab stands by its name. */
function view(): string[] {
  const levels = []
  for (let state: State | undefined = navigationRef.getRootState(); state;) {
    const current: State['routes'][number] = state.routes[state.index ?? 0]!
    const isTab = isValidTabName(current.name)
    // A tab navigator holds all of its tabs whichever is in view, so only the current name tells
    // something there; in a stack, what lies beneath counts too.
    levels.push(isTab ? current.name : state.routes.map(({ name }) => name).join(' > '))
    state = current.state
  }
  return levels
}

beforeAll(() => jest.useFakeTimers())
afterAll(cleanup)

test('only the last navigation asked for before there is a navigator is held, and then carried out', () => {
  // These four act only on a navigator that is there, so they leave nothing held. `navigate` does
  // hold its request, and the second call replaces the first: id 2 arrives, id 1 is gone.
  navigation.navigateGoBack()
  navigation.navigationReset()
  navigation.navigationResetWithScreen(MainTabs.Profile)
  navigation.navigateAfterLogin()
  expect(NavigationQueue.held).toBeUndefined()
  navigate(SCREEN.Post, { id: '1' })
  navigate(SCREEN.ProfileOther, { id: '2' })

  render(
    <NavigationContainer ref={navigationRef} onReady={navigation.carryOutHeldNavigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={SCREEN.Main} component={Main} />
        <Stack.Screen name={SCREEN.Login} component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  expect(view()).toEqual(['Main', MainTabs.Leaderboard, 'MainLeaderboard > ProfileOther'])
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: '2' })
  expect(NavigationQueue.held).toBeUndefined()
})

/** Leaves a screen open in both tabs and stands in the log-in, which was opened from the profile tab. */
function openLogin() {
  // Each step needs its own `act`. Until the new main screen has rendered its tabs, `navigate`
  // only holds a request, and the next one would take its place.
  act(() => navigation.navigationReset())
  act(() => navigate(SCREEN.Post))
  act(() => navigate(MainTabs.Profile))
  act(() => navigate(SCREEN.Post))
  act(() => navigate(SCREEN.Login))
  expect(view()).toEqual(['Main > Login'])
}

test('a first sign-in goes back to the first screen of the tab that the user was in', () => {
  kvRemove(StorageKeys.IsMultiLogin)
  openLogin()
  act(() => navigation.navigateAfterLogin())
  expect(view()).toEqual(['Main', MainTabs.Profile, 'ProfileMine'])
  // Popping to the top reaches the stack in view alone, so the `Post` left open in the other tab
  // is still there.
  act(() => navigate(MainTabs.Leaderboard))
  expect(view()).toEqual(['Main', MainTabs.Leaderboard, 'MainLeaderboard > Post'])
})

test('a sign-in that began on the first screen of a tab goes back there, and no further', () => {
  // React Navigation reports an action that nobody handles through `console.error`. With nothing
  // to pop, `navigationPopToTop` must not dispatch at all.
  const complain = jest.spyOn(console, 'error')
  act(() => navigation.navigationReset())
  act(() => navigate(SCREEN.Login))
  act(() => navigation.navigateAfterLogin())
  expect(view()).toEqual(['Main', MainTabs.Leaderboard, 'MainLeaderboard'])
  expect(complain).not.toHaveBeenCalled()
})

test('another account starts over, and every tab with it', () => {
  kvSetBoolean(StorageKeys.IsMultiLogin, true)
  openLogin()
  act(() => navigation.navigateAfterLogin())
  expect(view()).toEqual(['Main', MainTabs.Leaderboard, 'MainLeaderboard'])
  act(() => navigate(MainTabs.Profile))
  expect(view()).toEqual(['Main', MainTabs.Profile, 'ProfileMine'])
})

test('a reset to a tab shows that tab on a new main screen', () => {
  openLogin()
  act(() => navigation.navigationResetWithScreen(MainTabs.Profile))
  expect(view()).toEqual(['Main', MainTabs.Profile, 'ProfileMine'])
})

test("a tab's first screen stands there once, also when another one lay over it", () => {
  act(() => navigation.navigationReset())
  act(() => navigate(MainTabs.Profile))
  act(() => navigate(SCREEN.Post))
  act(() => navigate(MainTabs.Leaderboard))
  // Asked for from the other tab, with `Post` above it: the stack goes back to the `ProfileMine`
  // it has instead of putting a second one on top.
  act(() => navigate(SCREEN.ProfileMine))
  expect(view()).toEqual(['Main', MainTabs.Profile, 'ProfileMine'])
})
