import { useEffect } from 'react'
import { navigate } from '@/core/navigation/navigation'
import { useSignedInId } from '@/core/session/currentUser'
import { SCREEN, type ScreenName, type ScreenProps } from '../routes'
import type { ScreenComponent } from './lazyScreen'

/** Leads whoever isn't signed in to the log-in, and back from there to where they were. */
function ToLogin({ navigation }: Pick<ScreenProps<ScreenName>, 'navigation'>) {
  useEffect(() => {
    // The navigator may be as new as this screen, and isn't ready before it.
    const timer = setTimeout(() => {
      if (navigation.canGoBack()) navigation.goBack()
      navigate(SCREEN.Login)
    })
    return () => clearTimeout(timer)
  }, [navigation])
  return null
}

/** A screen that shows or changes what belongs to an account. */
export const accountScreen = (Screen: ScreenComponent): ScreenComponent =>
  function AccountScreen(props: ScreenProps<ScreenName>) {
    const userId = useSignedInId()
    return userId ? <Screen key={userId} {...props} /> : <ToLogin navigation={props.navigation} />
  }
