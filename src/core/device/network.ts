import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network'
import type { Unsubscribe } from './emitter'

export const network = {
  /** Tells the state at once and then each change; null while the system doesn't know. */
  listen(fn: (isConnected: boolean | null) => void): Unsubscribe {
    let last: boolean | null | undefined
    const tell = ({ isConnected = null }: { isConnected?: boolean | null }) => {
      if (isConnected === last) return
      last = isConnected
      fn(isConnected)
    }
    const subscription = addNetworkStateListener(tell)
    let isListening = true
    getNetworkStateAsync().then(
      state => {
        if (isListening && last === undefined) tell(state)
      },
      () => {},
    )
    return () => {
      isListening = false
      subscription.remove()
    }
  },
}
