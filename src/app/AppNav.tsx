import { NavigationContainer, type NavigationState } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { monitoring } from '@/core/device/monitoring'
import { supportMessenger } from '@/core/device/supportMessenger'
import { carryOutHeldNavigation, navigationRef } from '@/core/navigation/navigation'
import { cellStore, supportAlertCountKey } from '@/core/state/cells'
import { isNoted, note } from '@/core/storage/notes'
import { stopViews, trackView } from '@/core/telemetry/monitoring'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { breakTouches, SHORT_PAUSE } from '@/ui/platform/TouchBreak'
import { AppFrame } from './AppFrame'
import { Main } from './Main'
import { LoginStack } from './navigators/LoginStack'
import { allFrags, Stack, stackScreen } from './navigators/registryScreens'
import { navigatorScreenOptions, navigatorThemes } from './navigators/screenOptions'
import { useGetScreenOption } from './navigators/useGetScreenOption'
import { SCREEN } from './routes'

const KEY_OPENED_GUIDE = 'OPENED_GUIDE'

// A browser names the way back after the title, which otherwise is the name of the route.
const untitled = { title: '', headerShown: false }

/** The guide is for the very first start, even if the user leaves it half way. */
function firstRoute() {
  if (isNoted(KEY_OPENED_GUIDE)) return SCREEN.Main
  note(KEY_OPENED_GUIDE)
  return SCREEN.Guide
}

type Place = { main?: string; tab?: string; screen?: string }

/** The main screen that is open, the tab in view if it is in front, and the screen in view. */
function placeIn(state?: NavigationState): Place {
  const main = state?.routes.findLast(({ name }) => name === SCREEN.Main)
  const tabs = main === state?.routes.at(-1) ? main?.state : undefined
  return {
    main: main?.key,
    tab: tabs?.routes[tabs.index ?? 0]?.key,
    screen: navigationRef.getCurrentRoute()?.key,
  }
}

export function AppNav({ initialParams }: { initialParams: object }) {
  const theme = useAppTheme()
  const orientation = useGetScreenOption()
  const [initialRoute] = useState(firstRoute)
  const [screens] = useState(() => [
    <Stack.Screen
      key={SCREEN.Main}
      name={SCREEN.Main}
      component={Main}
      initialParams={initialParams}
      options={untitled}
    />,
    ...allFrags(initialParams),
    <Stack.Screen
      key={SCREEN.Login}
      name={SCREEN.Login}
      component={LoginStack}
      initialParams={initialParams}
      options={{ ...untitled, gestureEnabled: false }}
    />,
    stackScreen(
      {
        route: SCREEN.WidgetSettings,
        title: 'Widget.MultiLoginForWidget.title',
        load: async () =>
          (await import('@/features/settings/widget/WidgetSettings')).WidgetSettings,
      },
      initialParams,
    ),
    stackScreen(
      {
        route: SCREEN.Guide,
        load: async () => (await import('@/features/onboarding/guide/Guide')).Guide,
      },
      initialParams,
    ),
  ])

  useEffect(
    () => supportMessenger.listenUnreadCount(count => cellStore.set(supportAlertCountKey, count)),
    [],
  )
  useEffect(() => stopViews, [])

  const inFront = useRef<Place>(undefined)
  const followState = (state?: NavigationState) => {
    trackView()
    const [last, now] = [inFront.current, placeIn(state)]
    if (last?.main !== now.main) breakTouches()
    // Who turns to another tab may press again at once.
    const isTurned = last?.tab && now.tab && last.tab !== now.tab
    if (!isTurned && last?.screen !== now.screen) breakTouches(SHORT_PAUSE)
    inFront.current = now
  }

  const onReady = () => {
    inFront.current = placeIn(navigationRef.getRootState())
    monitoring.startTrackingViews()
    trackView()
    carryOutHeldNavigation()
  }

  return (
    <AppFrame>
      <NavigationContainer
        ref={navigationRef}
        theme={navigatorThemes[theme.scheme]}
        onReady={onReady}
        onStateChange={followState}
        documentTitle={{ formatter: options => options?.title || 'Quillorn' }}
      >
        <Stack.Navigator
          initialRouteName={initialRoute}
          screenOptions={{ ...navigatorScreenOptions(theme), orientation }}
        >
          {screens}
        </Stack.Navigator>
      </NavigationContainer>
    </AppFrame>
  )
}
