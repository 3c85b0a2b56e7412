import { useEffect, useEffectEvent } from 'react'
import { useMe } from '@/core/session/useMe'
import { useTimeAtFocus } from '@/ui/shared/useTimeAtFocus'

/**
 * The signed-in user, loaded again whenever the screen comes into view: another phone may have changed a setting,
 * and a press on the choice that seems to be in force changes nothing.
 */
export function useFreshMe() {
  const load = useMe()
  const now = useTimeAtFocus()
  const refresh = useEffectEvent(() => void load.refetch())
  useEffect(() => refresh(), [now])
  return load
}
