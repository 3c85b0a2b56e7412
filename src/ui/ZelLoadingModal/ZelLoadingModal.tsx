import { atom } from 'jotai'
import { useEffect } from 'react'
import { LoadingModal } from '@/core/feedback/LoadingModal'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { getMessage } from '@/i18n/getMessage'
import { Loading } from '../Loading/Loading'
import { ModalWindow } from '../platform/ModalWindow'

const isShown = atom(false)
const change = (next: boolean) => () => cellStore.set(isShown, next)

/** A spinner over a screen that takes no touches. Everyone else calls `LoadingModal`. */
export function ZelLoadingModal() {
  const isVisible = useCell(isShown)

  useEffect(() => LoadingModal.setRef({ show: change(true), hide: change(false) }), [])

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
