import { useEffect } from 'react'
import { network } from '@/core/device/network'
import { Alert } from '@/core/feedback/Alert'
import { getMessage } from '@/i18n/getMessage'

/** Tells each time the connection is lost. */
export function useNetworkCheck() {
  useEffect(() => {
    let stop = () => {}
    // The dialog is made in the same drawing as this: one turn later it can speak.
    const timer = setTimeout(() => {
      stop = network.listen(isConnected => {
        if (isConnected !== false) return
        Alert.show({
          pageName: 'network_error',
          title: getMessage('info.title'),
          message: getMessage('Network.check.alert.message'),
          touchable: false,
        })
      })
    })
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [])
}
