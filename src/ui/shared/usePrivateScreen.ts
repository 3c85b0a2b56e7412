import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { setPrivateScreen } from '@/core/device/privateScreen'

let inView = 0

/** While what uses it is in view, the app can't be photographed: for forms that hold a secret. */
export function usePrivateScreen() {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    if (++inView === 1) setPrivateScreen(true)
    return () => {
      if (--inView === 0) setPrivateScreen(false)
    }
  }, [isFocused])
}
