import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native'
import { SCREEN } from '@/app/routes'
import { navigationRef } from './navigation'

type State = NavigationState | PartialState<NavigationState>

const steps: string[] = [
  // A new user registers a key from within it.
  SCREEN.Login,
  SCREEN.ApiSelection,
  SCREEN.ApiCreateSelect,
  SCREEN.ApiCreateContainer,
]

const leadsTo = (key: string, route: State['routes'][number]): boolean =>
  route.key === key || Boolean(route.state?.routes.some(inner => leadsTo(key, inner)))

/** Without the routes of these names on the way to a screen. What was opened above it or in another tab stays. */
function without<S extends State>(names: readonly string[], key: string, state: S): S {
  const at = state.routes.findIndex(route => leadsTo(key, route))
  const routes = state.routes
    .map((route, position) =>
      position === at && route.state
        ? { ...route, state: without(names, key, route.state) }
        : route,
    )
    .filter(({ name }, position) => position > at || !names.includes(name))
  // A tab keeps all of its routes; of a stack, the last one is in view.
  const index = routes.length < state.routes.length ? routes.length - 1 : state.index
  return { ...state, routes, index } as S
}

/**
 * Once a key is registered, no way back leads to the form that holds its secret, nor to the log-in. What
 * tells of the result stays, unless it is over too. `key` is that of the screen that registered it, if it
 * may not be in view any more.
 */
export function leaveKeyRegistration(isOver: boolean, key = currentKey()) {
  const state = navigationRef.isReady() && navigationRef.getRootState()
  const names = isOver ? [...steps, SCREEN.ApiCheckKey] : steps
  if (state && key) navigationRef.dispatch(CommonActions.reset(without(names, key, state)))
}

const currentKey = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined
