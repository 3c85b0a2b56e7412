import { useEffect, useState } from 'react'
import { createEmitter } from '@/core/device/emitter'
import { network } from '@/core/device/network'

const tries = createEmitter<void>(() => {
  let wasConnected = true
  network.listen(isConnected => {
    if (isConnected && !wasConnected) tries.emit()
    wasConnected = isConnected ?? wasConnected
  })
})

/** Asks again for all pictures that have failed. The return of the connection does so by itself. */
export const retryPictures = () => tries.emit()

/** Whether a picture has failed, until another try is worth it, and how to say so. */
export function usePictureFailure(address = '') {
  const [failed, setFailed] = useState<string>()
  const hasFailed = failed === address
  useEffect(() => (hasFailed ? tries.listen(() => setFailed(undefined)) : undefined), [hasFailed])
  return [hasFailed, () => setFailed(address)] as const
}
