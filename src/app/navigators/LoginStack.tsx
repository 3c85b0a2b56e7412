/*
 * Builds the stack that takes someone from signing in to the set-up of a new account. The entries
 * in `steps` load their own code or borrow a loader from the registry, while titles and flags are
 * stated here. At its first render the stack turns them into screens, hands them the parameters it
 * was opened with, and starts at the step those parameters ask for.
 */
import { useState } from 'react'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { registry, type RegistryEntry } from '../registry'
import { SCREEN, type ScreenName, type ScreenProps } from '../routes'
import { Stack, stackScreen } from './registryScreens'
import { navigatorScreenOptions } from './screenOptions'

// What changes an account also opens from the settings, so the registry has it.
const loadOf = (route: ScreenName) => registry.find(entry => entry.route === route)!.load

/**
 * The borrowed loaders are looked up while this module loads, so taking such a route out of the
 * registry makes `loadOf` throw before anything is drawn. The order here doesn't choose the first
 * screen; `initialRouteName` does.
 */
const steps: readonly RegistryEntry[] = [
  {
    route: SCREEN.LoginNew,
    title: 'Auth.Login.register.title',
    load: async () => (await import('@/features/auth/login/Login')).Login,
  },
  {
    route: SCREEN.FindPassword,
    title: 'Auth.FindPassword.forgot.title',
    load: loadOf(SCREEN.FindPassword),
  },
  {
    route: SCREEN.EmailConfirm,
    title: 'Auth.EmailConfirm.continue.email.title',
    load: async () => (await import('@/features/auth/login/EmailConfirm')).EmailConfirm,
  },
  {
    route: SCREEN.PasswordConfirm,
    title: 'Auth.PasswordConfirm.signIn.title',
    load: async () => (await import('@/features/auth/login/PasswordConfirm')).PasswordConfirm,
  },
  {
    route: SCREEN.CodeConfirm,
    title: 'Auth.AddNickname.create.title',
    load: loadOf(SCREEN.CodeConfirm),
  },
  {
    route: SCREEN.AddNickname,
    title: 'Auth.AddNickname.create.title',
    load: async () => (await import('@/features/auth/signUp/AddNickname')).AddNickname,
  },
  {
    route: SCREEN.AddPhone,
    ofAccount: true,
    title: 'SettingsAccount.SettingsChangePhone.verifyPhone.title',
    load: loadOf(SCREEN.SettingsChangePhone),
  },
  {
    route: SCREEN.AddReferral,
    ofAccount: true,
    title: 'Auth.AddReferral.title',
    load: async () => (await import('@/features/auth/signUp/AddReferral')).AddReferral,
  },
  { route: SCREEN.SettingPassword, load: loadOf(SCREEN.SettingPassword) },
  {
    route: SCREEN.WelcomeQoR,
    ofAccount: true,
    options: { headerShown: false },
    load: async () => (await import('@/features/auth/signUp/WelcomeQoR')).WelcomeQoR,
  },
  {
    route: SCREEN.ExchangeConnection,
    ofAccount: true,
    title: 'Auth.ExchangeConnection.header',
    load: loadOf(SCREEN.ExchangeConnection),
    startsEmpty: true,
  },
  {
    route: SCREEN.ApiCreateSelect,
    ofAccount: true,
    title: 'ApiCreate.ApiCreateSelect.header',
    load: loadOf(SCREEN.ApiCreateSelect),
    startsEmpty: true,
  },
]

// The navigator's own instructions stand among the parameters.
const INSTRUCTIONS = new Set(['screen', 'params', 'initial', 'pop', 'path', 'state'])
/**
 * With `{ screen: 'X', email: 'a' }` the result is `{ email: 'a' }`. Missing parameters give an
 * empty record.
 */
const withoutInstructions = (params: object = {}) =>
  Object.fromEntries(Object.entries(params).filter(([name]) => !INSTRUCTIONS.has(name)))

// A link may name any route.
const firstRoute = (asked?: string) =>
  steps.find(({ route }) => route === asked)?.route ?? SCREEN.LoginNew

/** Everything from the choice of how to sign in to the set-up of a new account. */
export function LoginStack({ route: { params } }: ScreenProps<'Login'>) {
  const first = firstRoute(params?.initialRoute)
  // Kept in state because `stackScreen` asks for a component at each call, and a new component
  // type under the same name would remount the screen and lose what was typed.
  const [screens] = useState(() => {
    const shared = withoutInstructions(params)
    // `initialParams` is spread last, so it wins over a shared parameter of the same name. It goes
    // to the first step alone; the other steps get `shared`.
    const own = { ...shared, ...params?.initialParams }
    return steps.map(step => stackScreen(step, step.route === first ? own : shared))
  })
  return (
    <Stack.Navigator initialRouteName={first} screenOptions={navigatorScreenOptions(useAppTheme())}>
      {screens}
    </Stack.Navigator>
  )
}
