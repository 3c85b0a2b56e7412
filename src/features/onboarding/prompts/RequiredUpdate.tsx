import { useEffect } from 'react'
import { isUpdateRequired, requiredUpdate } from './versionCheck'
import { AppNativeUpdateModal } from '../shared/AppNativeUpdateModal'

/** Says that the app has to be updated, wherever it was opened. */
export function RequiredUpdate() {
  useEffect(() => void isUpdateRequired(), [])
  return <AppNativeUpdateModal isMinimum sheet={requiredUpdate} />
}
