import { useEffect, useEffectEvent } from 'react'
import type { useArrowKeys as native } from './useArrowKeys'

export const useArrowKeys: typeof native = onStep => {
  const press = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'ArrowLeft') onStep(-1)
    if (key === 'ArrowRight') onStep(1)
  })
  useEffect(() => {
    addEventListener('keydown', press)
    return () => removeEventListener('keydown', press)
  }, [])
}
