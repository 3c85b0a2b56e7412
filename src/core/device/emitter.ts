export type Unsubscribe = () => void

/** A source of events that several places can listen to; the first listener may start it. */
export function createEmitter<T>(start?: () => void) {
  const listeners = new Set<{ fn: (value: T) => void }>()
  let isStarted = false
  return {
    listen(fn: (value: T) => void): Unsubscribe {
      const listener = { fn }
      listeners.add(listener)
      if (!isStarted) {
        isStarted = true
        start?.()
      }
      return () => void listeners.delete(listener)
    },
    emit(value: T) {
      for (const { fn } of [...listeners]) fn(value)
    },
  }
}
