import { createEmitter } from './emitter'
import { maskSecrets } from './maskSecrets'

export type TraceEntry = { at: number; service: string; call: string; values: unknown[] }

const KEPT = 500

/** What the services outside were sent, oldest first: for tests and for a look while developing. */
export function createTrace() {
  const entries: TraceEntry[] = []
  const { listen, emit } = createEmitter<TraceEntry>()
  return {
    add(service: string, call: string, ...values: unknown[]) {
      const entry = {
        at: Date.now(),
        service,
        call,
        values: values.map(value => maskSecrets(value)),
      }
      entries.push(entry)
      if (entries.length > KEPT) entries.shift()
      emit(entry)
    },
    list: (): readonly TraceEntry[] => [...entries],
    clear: () => void entries.splice(0),
    listen,
  }
}
