import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { getMessageOr } from '@/i18n/getMessage'
import { registry, type RegistryEntry } from '../registry'
import type { AppParams } from '../routes'
import { lazyScreen, readyScreen } from '../screens/lazyScreen'
import { PendingScreen } from '../screens/PendingScreen'
import { stackOptionsTitle } from './screenOptions'

export const Stack = createNativeStackNavigator<AppParams>()

function componentOf({ route, load, screen }: RegistryEntry) {
  if (screen) return readyScreen(screen)
  return load ? lazyScreen(load) : () => <PendingScreen name={route} />
}

/** One screen of a stack, with its default title looked up at each drawing of the header. */
export function stackScreen(
  { route: name, title = '', load, screen, startsEmpty, options }: RegistryEntry,
  initialParams?: object,
) {
  const component = componentOf({ route: name, load, screen })
  return (
    <Stack.Screen
      key={name}
      name={name}
      component={component}
      initialParams={startsEmpty ? undefined : initialParams}
      options={({ route, navigation }) =>
        stackOptionsTitle(route, navigation, getMessageOr(title, title), options)
      }
    />
  )
}

/** The screens that every stack has after its own first ones. */
export const allFrags = (initialParams: object) =>
  registry.map(entry => stackScreen(entry, initialParams))
