import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import { homeOf, SCREEN, type AppParams, type ScreenName, type TabName } from '@/app/routes'
import { closeDialogs } from '@/core/feedback/closeDialogs'
import { cellStore, openSheets } from '@/core/state/cells'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetBoolean } from '@/core/storage/store'

type Held = { name: keyof AppParams; params?: AppParams[keyof AppParams] }

const ONCE: ReadonlySet<string> = new Set([SCREEN.Main, SCREEN.Login])

export const navigationRef = createNavigationContainerRef<AppParams>()

/** The one navigation asked for before the navigator was ready; a newer one takes its place. */
export const NavigationQueue: { held?: Held } = {}

export function clearNavigationQueue() {
  NavigationQueue.held = undefined
}

/**
 * Opens a route in the deepest stack in view that has it, as soon as there is a navigator. A route that
 * stands in one place only is reached through that place, wherever the user is.
 */
export function navigate<Name extends keyof AppParams>(name: Name, params?: AppParams[Name]) {
  // Sheets lie above the navigator and would cover the screen.
  closeSheets()
  // On the first start the guide stands where the tabs belong. Whoever is led past it finds them beneath.
  if (navigationRef.isReady() && navigationRef.getRootState()?.routes[0]?.name === SCREEN.Guide)
    navigationReset()
  if (hasNavigators()) navigationRef.dispatch(actionTo(name, params))
  else NavigationQueue.held = { name, params }
}

/** The key of the screen in view; nothing while there is no navigator. */
export const currentRouteKey = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined

/** Tells later whether the user is still where they are now; whoever starts over is on the way to their first place. */
export function rememberPlace() {
  const place = hasNavigators() ? currentRouteKey() : undefined
  return () => place === undefined || currentRouteKey() === place
}

const closeSheets = () => cellStore.get(openSheets).forEach(close => close())

// There is no state yet in the moment in which the navigator is made.
const topRoute = () => navigationRef.getRootState()?.routes.at(-1)

/** Whether a tab shows its own first screen, and isn't on the way to one above it. */
export function isTabAtStart(tab: TabName, first: ScreenName) {
  const { name, params } = navigationRef.getCurrentRoute() ?? {}
  const asked = (params as { screen?: string } | undefined)?.screen
  return (name === first || name === tab) && (!asked || asked === first)
}

/** Whether the user is still where they sign in. Nothing that ends later may take them from elsewhere. */
export const isLoginInView = () => navigationRef.isReady() && topRoute()?.name === SCREEN.Login

/** A main screen that has only been asked for has no tabs yet, and the former one's would still answer. */
function hasNavigators() {
  if (!navigationRef.isReady()) return false
  const top = topRoute()
  return top?.name !== SCREEN.Main || top.state !== undefined
}

function actionTo(name: string, params?: object): CommonActions.Action {
  const home = homeOf.get(name)
  // The main screen and the log-in are there once: `pop` goes back to them.
  if (!home) return CommonActions.navigate(name, params, { pop: ONCE.has(name) })
  // A tab keeps its own first screen beneath; nobody goes back from the log-in's screen to its start.
  const initial = home === SCREEN.Login
  return actionTo(home, { screen: name, params, initial, pop: true })
}

export function carryOutHeldNavigation() {
  const { held } = NavigationQueue
  if (!held || !hasNavigators()) return
  clearNavigationQueue()
  navigate(held.name, held.params)
}
navigationRef.addListener('state', carryOutHeldNavigation)

// Everything but `navigate` acts on what is there; without a navigator there is nothing to act on.
function dispatch(action: Parameters<typeof navigationRef.dispatch>[0]) {
  if (navigationRef.isReady()) navigationRef.dispatch(action)
}

/** Tells whether there was somewhere to go back to. */
export function navigateGoBack() {
  const canGoBack = navigationRef.isReady() && navigationRef.canGoBack()
  if (canGoBack) navigationRef.goBack()
  return canGoBack
}

/** Takes the log-in out from beneath what was opened above it: whoever goes back there has signed in since. */
export const leaveLoginBeneath = () =>
  dispatch(state => {
    const routes = state.routes.filter(
      ({ name }, at) => at === state.index || name !== SCREEN.Login,
    )
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 })
  })

export type State = NavigationState | PartialState<NavigationState>

/** Whether any stack that leads to the screen in view has another screen beneath. */
function canPop({ type, index = 0, routes }: State): boolean {
  const inner = routes[index]?.state
  return (type === 'stack' && index > 0) || (inner !== undefined && canPop(inner))
}

export function navigationPopToTop() {
  const state = navigationRef.isReady() && navigationRef.getRootState()
  if (state && canPop(state)) dispatch(StackActions.popToTop())
}

// `pop` goes back to the main screen that is there; without it a second one would open above.
const backToMain = () => dispatch(CommonActions.navigate(SCREEN.Main, undefined, { pop: true }))

export function navigationPopToTopWithoutMain() {
  backToMain()
  navigationPopToTop()
}

const resetToMain = (params?: AppParams['Main']) =>
  dispatch(CommonActions.reset({ index: 0, routes: [{ name: SCREEN.Main, params }] }))

/** Starts over on a new main screen: every tab forgets what was open in it. */
export const navigationReset = () => resetToMain()

export const navigationResetWithScreen = (tab: TabName) => resetToMain({ initialRouteName: tab })

/**
 * Nothing that was opened as one user is there for the next: no dialog, no sheet, no screen. The log-in
 * alone stays in view for whoever is signing in there.
 */
export function startOverForNextUser(isSigningIn: boolean) {
  closeDialogs()
  closeSheets()
  clearNavigationQueue()
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  if (!state) return
  const logIn = isSigningIn
    ? state.routes.slice(-1).filter(({ name }) => name === SCREEN.Login)
    : []
  // A whole state counts at once, so the log-in can go on in the same moment.
  const routes = [{ name: SCREEN.Main }, ...logIn]
  dispatch(CommonActions.reset({ ...state, index: logIn.length, routes }))
}

/** Starts over on a tab for what comes from outside, which may come before there is a navigator. */
export const startAtTab = (tab: TabName) =>
  navigationRef.isReady() ? navigationResetWithScreen(tab) : navigate(tab)

/** Another account starts over; a first sign-in goes back to where the user was. */
export const navigateAfterLogin = () =>
  kvGetBoolean(StorageKeys.IsMultiLogin) ? navigationReset() : navigationPopToTopWithoutMain()
