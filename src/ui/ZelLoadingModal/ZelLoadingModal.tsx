import { useEffect, useState } from 'react'
import { LoadingModal } from '@/core/feedback/LoadingModal'
import { getMessage } from '@/i18n/getMessage'
import { Loading } from '../Loading/Loading'
import { ModalWindow } from '../platform/ModalWindow'

/** A spinner over a screen that takes no touches. Everyone else calls `LoadingModal`. */
export function ZelLoadingModal() {
  const [isVisible, setIsVisible] = useState(false)

  useEffect(
    () => LoadingModal.setRef({ show: () => setIsVisible(true), hide: () => setIsVisible(false) }),
    [],
  )

  return (
    <ModalWindow
      content={isVisible || undefined}
      label={getMessage('Spoken.loading')}
      style={{ justifyContent: 'center' }}
    >
      {() => <Loading isLoading />}
    </ModalWindow>
  )
}
