import { CommonActions } from '@react-navigation/native'
import { SCREEN } from '@/app/routes'
import { currentRouteKey, navigationRef, type State } from './navigation'

type Place = { name: string; key?: string }

const steps: string[] = [
  // A new user registers a key from within it.
  SCREEN.Login,
  SCREEN.ApiSelection,
  SCREEN.ApiCreateSelect,
  SCREEN.ApiCreateContainer,
]

const leadsTo = (key: string, route: State['routes'][number]): boolean =>
  route.key === key || Boolean(route.state?.routes.some(inner => leadsTo(key, inner)))

/** Without the routes on the way to a screen that are left. What was opened above it or in another tab stays. */
function without<S extends State>(isLeft: (route: Place) => boolean, key: string, state: S): S {
  const at = state.routes.findIndex(route => leadsTo(key, route))
  const routes = state.routes
    .map((route, position) =>
      position === at && route.state
        ? { ...route, state: without(isLeft, key, route.state) }
        : route,
    )
    .filter((route, position) => position > at || !isLeft(route))
  // A tab keeps all of its routes; of a stack, the last one is in view.
  const index = routes.length < state.routes.length ? routes.length - 1 : state.index
  return { ...state, routes, index }
}

/**
 * Once a key is registered, no way back leads to the form that holds its secret, nor to the log-in. What
 * tells of the result stays, unless it is over too. `key` is that of the screen that registered it, if it
 * may not be in view any more.
 */
export function leaveKeyRegistration(isOver: boolean, key = currentRouteKey()) {
  const state = navigationRef.isReady() && navigationRef.getRootState()
  if (!state || !key) return
  const isLeft = ({ name, key: other }: Place) =>
    isOver
      ? steps.includes(name) || name === SCREEN.ApiCheckKey
      : steps.includes(name) && other !== key
  navigationRef.dispatch(CommonActions.reset(without(isLeft, key, state)))
}
