import { useState } from 'react'
import type { Load } from '@/core/query/useLoad'

/** A reload that the user asks for, and whether it is still under way. */
export function useReload({ refetch }: Load<unknown>) {
  const [isReloading, setIsReloading] = useState(false)
  const reload = async () => {
    setIsReloading(true)
    await refetch()
    setIsReloading(false)
  }
  return { isReloading, reload: () => void reload() }
}
