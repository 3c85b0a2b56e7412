import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { editorIdOf } from '@/features/community/editor/opening'
import { getMessageOr } from '@/i18n/getMessage'
import { registry, type ReadyEntry, type RegistryEntry } from '../registry'
import { SCREEN, type AppParams, type ScreenName } from '../routes'
import { accountScreen } from '../screens/accountScreen'
import { lazyScreen, readyScreen, type ScreenComponent } from '../screens/lazyScreen'
import { stackOptionsTitle } from './screenOptions'

export const Stack = createNativeStackNavigator<AppParams>()

function componentOf(entry: RegistryEntry | ReadyEntry): ScreenComponent {
  const component = 'screen' in entry ? readyScreen(entry.screen) : lazyScreen(entry.load)
  return entry.ofAccount ? accountScreen(component) : component
}

type Subject = { id?: string; key_id?: string; key?: { key_id?: string } }

// A screen for another id or exchange key is one of its own, so that going back leads to the first. The
// list of keys only points at one of them.
const idOf =
  (route: ScreenName) =>
  ({ params }: { params?: object }) => {
    if (route === SCREEN.ApiList) return undefined
    if (route === SCREEN.TimelinePostEditorContainer) return editorIdOf(params)
    const { id, key_id, key }: Subject = params ?? {}
    return id ?? key_id ?? key?.key_id
  }

/** One screen of a stack, with its default title looked up at each drawing of the header. */
export function stackScreen(entry: RegistryEntry | ReadyEntry, initialParams?: object) {
  const { route: name, title = '', startsEmpty, options } = entry
  const component = componentOf(entry)
  return (
    <Stack.Screen
      key={name}
      name={name}
      component={component}
      getId={idOf(name)}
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
