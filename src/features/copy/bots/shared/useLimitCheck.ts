import { useState } from 'react'
import { haptics } from '@/core/device/haptics'
import { percentageWithin, type Limit, type LimitName } from './limits'

type Entry = {
  name: LimitName
  limit: Limit
  onChange: (limit: Limit) => void
  /** The user hasn't chosen a figure yet, and the app doesn't do it for them: one that is too low stays. */
  isNew?: boolean
}

/**
 * Whether a limit can be sent as the user sees it, and what its field needs to say why not. On a phone a
 * button is pressed while the figure is still being typed: one out of its range is put right in the field,
 * and only the next press sends it.
 */
export function useLimitCheck({ name, limit, onChange, isNew = false }: Entry) {
  const [isRefused, setIsRefused] = useState(false)

  const change = (next: Limit) => {
    onChange(next)
    // A field that is left tells of its figure once more.
    if (next.isOn !== limit.isOn || next.percentage !== limit.percentage) setIsRefused(false)
  }
  const isReady = () => {
    const percentage = percentageWithin(name, limit)
    if (percentage === limit.percentage) return true
    haptics.error()
    if (!isNew || percentage < limit.percentage) onChange({ ...limit, percentage })
    setIsRefused(true)
    return false
  }
  return { isReady, field: { name, limit, onChange: change, isRefused } }
}
