import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { SECOND } from '@/core/config/time'
import { guardTouches, setPrivateScreen } from '@/core/device/privateScreen'
import { showToast } from '@/core/feedback/showToast'
import { getMessage } from '@/i18n/getMessage'

/** Does something as long as any screen that asks for it is in view. */
function whileInView(begin: () => () => void) {
  let inView = 0
  let end = () => {}
  return function useWhileInView() {
    const isFocused = useIsFocused()
    useEffect(() => {
      if (!isFocused) return
      if (++inView === 1) end = begin()
      return () => {
        if (--inView === 0) end()
      }
    }, [isFocused])
  }
}

const useNoPictures = whileInView(() => {
  setPrivateScreen(true)
  return () => setPrivateScreen(false)
})

/**
 * While what uses it is in view, no press counts that went through another app's window: for what moves money.
 * The user hears why, since a night filter is such a window too.
 */
export const useGuardedScreen = whileInView(() =>
  guardTouches(() =>
    showToast({
      iconType: 'error',
      text: getMessage('Permission.touch.covered'),
      visibilityTime: 6 * SECOND,
    }),
  ),
)

/** For forms that hold a secret: no pictures of the app, and no press through another app's window. */
export function usePrivateScreen() {
  useNoPictures()
  useGuardedScreen()
}
