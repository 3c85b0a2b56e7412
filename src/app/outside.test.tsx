/*
 * Sends push messages and links into the app's real navigators and checks where the user ends up.
 * One tree is drawn for the whole run, and `beforeEach` puts back the accounts, the open tab and
 * the trace. `tap` and `follow` feed the input in; `place`, `events` and `currentUser` tell the
 * outcome.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { NavigationContainer } from '@react-navigation/native'
import { QueryClientProvider } from '@tanstack/react-query'
import { act, cleanup, render } from '@testing-library/react-native/pure'
import { serviceLinks } from '@/core/config/serviceLinks'
import { trace } from '@/core/device/trace'
import { KEY_ENABLE_DEVELOPER_MODE } from '@/core/http/developerSettings'
import { handleAppUrl } from '@/core/links/handleAppUrl'
import { navigationRef, navigationResetWithScreen } from '@/core/navigation/navigation'
import { parseAndHandleAction, type PushMessageData } from '@/core/push/parseAndHandleAction'
import { handleClickedMessageOnBackground } from '@/core/push/presses'
import { queryClient } from '@/core/query/queryClient'
import { currentUser } from '@/core/session/currentUser'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvRemove, kvSetBoolean, kvSetObj } from '@/core/storage/store'
import { fakeService } from '@/testing/fakeService'
import { deadLinks, links, messageData, pushes } from '@/testing/fromOutside'
import { allFrags, Stack } from './navigators/registryScreens'
import * as stacks from './navigators/tabStacks'
import { MainTabs, SCREEN, type AppParams, type ScreenProps } from './routes'

// The stacks are the app's own; their screens are empty, and so is what stands around them.
jest.mock('./screens/lazyScreen', () => ({
  // The navigators ask for their components while their modules load. Jest lifts this mock above
  // the imports, so it is in place by then and no feature code is loaded.
  lazyScreen: () => () => null,
  readyScreen: () => () => null,
}))
jest.mock('@/core/push/initializePushNotification', () => ({
  initializePushNotification: async () => {},
}))

const Tabs = createBottomTabNavigator<AppParams>()

const Main = ({ route }: ScreenProps<'Main'>) => (
  <Tabs.Navigator initialRouteName={route.params?.initialRouteName}>
    <Tabs.Screen name={MainTabs.Leaderboard} component={stacks.LeaderboardNavigator} />
    <Tabs.Screen name={MainTabs.Timeline} component={stacks.PostNavigator} />
    <Tabs.Screen name={MainTabs.CopyTrading} component={stacks.CopyTradingNavigator} />
    <Tabs.Screen name={MainTabs.Profile} component={stacks.ProfileNavigator} />
    <Tabs.Screen name={MainTabs.Account} component={stacks.AccountNavigator} />
  </Tabs.Navigator>
)

const Nothing = () => null

const me = { id: '1', accessToken: 'mine' }
const other = { id: '2', accessToken: 'other' }
const web = serviceLinks.web

beforeAll(() => {
  // The navigators go on drawing for a while after each test.
  jest.useFakeTimers()
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={SCREEN.Main} component={Main} />
          {allFrags({})}
          <Stack.Screen name={SCREEN.Login} component={Nothing} />
          <Stack.Screen name={SCREEN.WidgetSettings} component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  )
})

// The `pure` entry of the testing library doesn't unmount after each test. That keeps the one tree
// alive between tests and leaves the clearing up to this line.
afterAll(cleanup)

beforeEach(() => {
  fakeService({ 'POST /refresh/token': () => ({ refresh_token: 'fresh' }) })
  act(() => {
    kvSetObj(StorageKeys.UserKey, me)
    // The third account has no token; a case below needs one that is known here but can't be
    // switched to.
    kvSetObj(StorageKeys.Accounts, [me, other, { id: '3' }])
    navigationResetWithScreen(MainTabs.Profile)
  })
  trace.clear()
})

const tap = (data: PushMessageData) => act(async () => parseAndHandleAction(data))
const follow = (link: string) => act(async () => handleAppUrl(link))

/**
 * The screen is the innermost one in focus, while the tab is read from the state of Main. So the
 * two are independent: with the log-in in front, `tab` still tells which tab lies beneath it.
 */
function place() {
  const { name, params } = navigationRef.getCurrentRoute() ?? {}
  const main = navigationRef.getRootState()?.routes.find(route => route.name === SCREEN.Main)?.state
  return { screen: name, params, tab: main?.routes[main.index ?? 0]?.name }
}

/**
 * Gives the arguments of each tracked call, so one event reads as `[[name, { type }]]`.
 */
const events = () =>
  trace
    .list()
    .filter(({ call }) => call === 'track')
    .map(({ values }) => values)

test.each(pushes)(
  'a tapped "%s" is logged as "%s" and opens %s',
  async (kind, type, screen, params = {}, tab = MainTabs.Leaderboard) => {
    // `kind` and `account_id` come after the spread and so replace those of the sample message.
    // The test begins as `me`, so ending as `other` shows that the tap switched accounts.
    await tap({ ...messageData, kind, account_id: other.id })
    expect(place()).toEqual({ screen, params, tab })
    expect(events()).toEqual([['(action) push_notification__clicked', { type }]])
    expect(currentUser()).toEqual(other)
  },
)

test('a message about an own order opens the own profile, also after a switch of accounts', async () => {
  // The order belongs to `me`, but this message switches to `other` first, and from there `me` is
  // somebody else.
  await tap({ kind: 'orders.sell', account_id: other.id, user_id: me.id })
  expect(place().screen).toBe(SCREEN.ProfileOther)
  // Goes to the Account tab because the Profile tab starts at ProfileMine, and the last check
  // would then pass without the tap doing anything.
  act(() => navigationResetWithScreen(MainTabs.Account))
  await tap({ kind: 'orders.sell', account_id: me.id, user_id: me.id })
  expect(place().screen).toBe(SCREEN.ProfileMine)
})

test.each([
  ['for an account that is not signed in here', { kind: 'post', account_id: '9' }],
  ['for an account without a token', { kind: 'post', account_id: '3' }],
  ['for no account', { kind: 'post' }],
  ["about a bot that isn't a copy bot", { kind: 'bot', account_id: '1', type: 'other' }],
  ['of a kind that every object has', { kind: 'toString', account_id: '1' }],
  ["for developers, whom this user isn't one of", { kind: 'developer-setting' }],
])('a message %s opens nothing', async (_what, data) => {
  await tap(data)
  // ProfileMine is where `beforeEach` leaves the app, so being there means that nothing was
  // opened.
  expect(place().screen).toBe(SCREEN.ProfileMine)
  expect(events()).toEqual([])
  expect(currentUser()).toEqual(me)
})

test.each(['post', 'bot.create', 'bot.stop'])(
  'a tapped "%s" that names nothing to show opens no empty screen',
  async kind => {
    await tap({ kind, account_id: me.id })
    expect(place().screen).toBe(SCREEN.ProfileMine)
  },
)

test('a tap that the system repeats at a later start opens nothing', async () => {
  const message = { messageId: 'm1', data: { kind: 'post', post_id: '7', account_id: me.id } }
  await act(() => handleClickedMessageOnBackground(message))
  // The first tap has to work, or the second one opening nothing would prove little. Both carry
  // the message id `m1`.
  expect(place().screen).toBe(SCREEN.Post)
  act(() => navigationResetWithScreen(MainTabs.Profile))
  await act(() => handleClickedMessageOnBackground(message))
  expect(place().screen).toBe(SCREEN.ProfileMine)
})

test('a message of an unknown kind still switches to its account', async () => {
  await tap({ kind: 'news.of.tomorrow', account_id: other.id })
  expect(currentUser()).toEqual(other)
})

test('the developer notifications open without an account', async () => {
  kvSetBoolean(KEY_ENABLE_DEVELOPER_MODE, true)
  kvRemove(StorageKeys.UserKey)
  await tap({ kind: 'network-log' })
  // Removed before the check, so that a failing one doesn't leave developer mode on for later
  // tests; `beforeEach` doesn't reset it.
  kvRemove(KEY_ENABLE_DEVELOPER_MODE)
  expect(place().screen).toBe(SCREEN.NetworkLogViewer)
})

test.each(links(web, me.id))(
  '%s opens %s',
  async (link, screen, params = {}, tab = MainTabs.Profile) => {
    await follow(link)
    // Looser than the check for pushes: a screen may hold more parameters than the table names,
    // such as those that came with the link.
    expect(place()).toMatchObject({ screen, params, tab })
  },
)

test.each(deadLinks(web))('"%s" does nothing', async link => {
  const before = place()
  // Called without `act` because the answer itself is checked, and it must be false at once.
  expect(handleAppUrl(link)).toBe(false)
  expect(place()).toEqual(before)
  expect(currentUser()).toEqual(me)
})

test("a link opens the log-in, which no tab has, but can't bring a code or words into it", async () => {
  await follow(
    'qor://x?link=navigate_screen&tab=AccountMainTab&route=Login&coinbase=true&code=made-up&title=Call_me&email=Call_me',
  )
  expect(place()).toMatchObject({ screen: SCREEN.Login })
  // `coinbase`, `code`, `title` and `email` have been dropped on the way; what remains is what
  // steers the link.
  expect(Object.keys(place().params ?? {})).toEqual(['link', 'tab', 'route'])
})

test.each([SCREEN.Wallet, SCREEN.ApiCreateContainer])(
  'no link writes a title of its own over %s',
  async screen => {
    await follow(`qor://x?link=navigate_screen&route=${screen}&exchange=binance&title=Call_me`)
    expect(place().screen).toBe(screen)
    // `exchange` gets through and `title` doesn't, so the header keeps its default title.
    expect(Object.keys(place().params ?? {})).toEqual(['link', 'route', 'exchange'])
  },
)
