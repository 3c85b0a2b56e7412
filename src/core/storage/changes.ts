import { createEmitter } from '@/core/device/emitter'

const emitters = new Map<string, ReturnType<typeof createEmitter<string>>>()

/** Tells the key of each change in a store, before the change returns to whoever makes it. */
export function changesOf(store: string) {
  const known = emitters.get(store)
  if (known) return known
  const created = createEmitter<string>()
  emitters.set(store, created)
  return created
}
