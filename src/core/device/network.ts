import {
  addNetworkStateListener,
  getNetworkStateAsync,
  NetworkStateType,
  type NetworkState,
} from 'expo-network'
import { appState } from './appState'
import type { Unsubscribe } from './emitter'

export const network = {
  /** Tells the state at once and then each change; null while the system doesn't know. */
  listen(fn: (isConnected: boolean | null) => void): Unsubscribe {
    let last: boolean | null | undefined
    let isListening = true
    const tell = ({ type, isConnected }: NetworkState) => {
      // Android keeps an app in the background off the network, which is no lost connection.
      if (!isListening || appState.current() !== 'active') return
      // A network of a kind that the module doesn't know would count as none.
      const state = type === NetworkStateType.UNKNOWN ? null : (isConnected ?? null)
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
      stopStates()
    }
  },
}
