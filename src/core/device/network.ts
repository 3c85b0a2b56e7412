import {
  addNetworkStateListener,
  getNetworkStateAsync,
  NetworkStateType,
  type NetworkState,
} from 'expo-network'
import { SECOND } from '@/core/config/time'
import { appState } from './appState'
import type { Unsubscribe } from './emitter'

export const network = {
  /** Tells the state at once and then each change; null while the system doesn't know. */
  listen(fn: (isConnected: boolean | null) => void): Unsubscribe {
    let last: boolean | null | undefined
    let isListening = true
    let lookAgain: ReturnType<typeof setInterval> | undefined
    const tell = ({ type, isConnected }: NetworkState) => {
      // Android keeps an app in the background off the network, which is no lost connection.
      if (!isListening || appState.current() !== 'active') return
      // A network of a kind that the module doesn't know would count as none.
      const state = type === NetworkStateType.UNKNOWN ? null : (isConnected ?? null)
      // Android may tell late of a connection that was lost, and then never that there is one. But right after a
      // loss it still names the lost network: a look at that moment would find a connection.
      clearInterval(lookAgain)
      if (state === false) lookAgain = setInterval(read, 5 * SECOND)
      if (state === last) return
      last = state
      fn(state)
    }
    const read = () => void getNetworkStateAsync().then(tell, () => {})
    const subscription = addNetworkStateListener(tell)
    const stopStates = appState.listen(read)
    read()
    return () => {
      isListening = false
      subscription.remove()
      clearInterval(lookAgain)
      stopStates()
    }
  },
}
