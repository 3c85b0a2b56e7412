import { atom } from 'jotai'
import { cellStore } from '@/core/state/cells'

export type LogLine = { id: number; at: number; name: string; details: string }

/** What the page on show has called back, newest first. */
export const galleryLog = atom<readonly LogLine[]>([])

const KEPT = 100
let count = 0

export function addToLog(name: string, details?: unknown) {
  const line = { id: (count += 1), at: Date.now(), name, details: textOf(details) }
  cellStore.set(galleryLog, lines => [line, ...lines].slice(0, KEPT))
}

// An event of the platform says nothing here, and can't be written down.
const textOf = (details: unknown) =>
  details === undefined || Object(details).nativeEvent
    ? ''
    : (JSON.stringify(details) ?? String(details))

/** A callback for a gallery page: each call stands in the log under this name. */
export const logged =
  (name: string) =>
  (...details: unknown[]) =>
    addToLog(name, details.length > 1 ? details : details[0])
