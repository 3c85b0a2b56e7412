import { useEffect } from 'react'
import { network } from '@/core/device/network'
import { Alert } from '@/core/feedback/Alert'
import { getMessage } from '@/i18n/getMessage'

const tellOfLoss = (isConnected: boolean | null) => {
  if (isConnected !== false) return
  Alert.show({
    pageName: 'network_error',
    title: getMessage('info.title'),
    message: getMessage('Network.check.alert.message'),
    touchable: false,
  })
}

/** Tells each time the connection is lost. */
export function useNetworkCheck() {
  useEffect(() => {
    let isActive = true
    let stop = () => {}
    // The first state comes at once, when the app has only begun to be drawn.
    void Alert.isMounted.then(() => {
      if (isActive) stop = network.listen(tellOfLoss)
    })
    return () => {
      isActive = false
      stop()
    }
  }, [])
}
