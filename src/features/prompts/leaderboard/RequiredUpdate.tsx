import { useEffect } from 'react'
import { AppNativeUpdateModal } from '@/features/onboarding/shared/AppNativeUpdateModal'
import { isUpdateRequired, requiredUpdate } from './versionCheck'

/** Says that the app has to be updated, wherever it was opened. */
export function RequiredUpdate() {
  useEffect(() => void isUpdateRequired(), [])
  return <AppNativeUpdateModal isMinimum sheet={requiredUpdate} />
}
