import { onlineManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { network } from '@/core/device/network'
import { Alert } from '@/core/feedback/Alert'
import { infoAlert } from '@/core/feedback/infoAlert'
import { getMessage } from '@/i18n/getMessage'

const PAGE_NAME = 'network_error'

function followConnection(isConnected: boolean | null) {
  // What couldn't be loaded in the meantime is loaded as soon as there is a connection again.
  onlineManager.setOnline(isConnected !== false)
  if (isConnected !== false) return Alert.withdrawOutdated(PAGE_NAME)
  infoAlert(PAGE_NAME, getMessage('Network.check.alert.message'), () => onlineManager.isOnline())
}

/** Tells each time the connection is lost. */
export function useNetworkCheck() {
  useEffect(() => {
    let isActive = true
    let stop = () => {}
    // The first state comes at once, when the app has only begun to be drawn.
    void Alert.isMounted.then(() => {
      if (isActive) stop = network.listen(followConnection)
    })
    return () => {
      isActive = false
      stop()
    }
  }, [])
}
