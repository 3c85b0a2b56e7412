import { useEffect, useState } from 'react'

/** Where something was typed that hasn't been sent yet. */
const begun = new Set<object>()

/** Notes that a text was begun here. The question tells of others, which would be gone if all tabs started over. */
export function useBegunText(isBegun: boolean) {
  const [self] = useState({})
  useEffect(() => {
    if (!isBegun) return
    begun.add(self)
    return () => void begun.delete(self)
  }, [self, isBegun])
  return () => [...begun].some(other => other !== self)
}
