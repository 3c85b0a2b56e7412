import { useEffect, useEffectEvent } from 'react'
import type { useArrowSteps as native } from './useArrowSteps'

export const useArrowSteps: typeof native = onStep => {
  const press = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'ArrowLeft') onStep(-1)
    if (key === 'ArrowRight') onStep(1)
  })
  useEffect(() => {
    addEventListener('keydown', press)
    return () => removeEventListener('keydown', press)
  }, [])
}
