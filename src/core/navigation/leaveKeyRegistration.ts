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

function without<S extends State>(names: readonly string[], state: S): S {
  const routes = state.routes
    .filter(({ name }) => !names.includes(name))
    .map(route => (route.state ? { ...route, state: without(names, route.state) } : route))
  // A tab keeps all of its routes; of a stack, the last one is in view.
  const index = routes.length < state.routes.length ? routes.length - 1 : state.index
  return { ...state, routes, index } as S
}

/**
 * Once a key is registered, no way back leads to the form that holds its secret, nor to the log-in. What
 * tells of the result stays, unless it is over too.
 */
export function leaveKeyRegistration(isOver: boolean) {
  const state = navigationRef.isReady() && navigationRef.getRootState()
  const names = isOver ? [...steps, SCREEN.ApiCheckKey] : steps
  if (state) navigationRef.dispatch(CommonActions.reset(without(names, state)))
}
