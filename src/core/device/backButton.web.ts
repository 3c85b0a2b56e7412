import type { backButton as native } from './backButton'

const MOST_ENTRIES = 20

let listeners: { fn: () => boolean }[] = []
const press = () => listeners.toReversed().some(({ fn }) => fn())

// The browser's back button only tells a page that it was pressed while the page has entries of its own
// to go back over, and browsers skip entries that were made without the user doing anything. So each
// touch or key adds one, and each press of the back button uses one up.
const entryOf = (state: unknown) => (state as { back?: number } | null)?.back ?? 0
let entry = 0
let isStarted = false

function addEntry() {
  if (entry < MOST_ENTRIES) history.pushState({ back: (entry += 1) }, '')
}

function start() {
  if (isStarted) return
  isStarted = true
  entry = entryOf(history.state)
  addEventListener('pointerup', addEntry, true)
  const takeKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') addEntry()
    else if (!event.isComposing && !event.defaultPrevented) press()
  }
  // A text field keeps its keys from whoever listens after it.
  addEventListener('keydown', takeKey, true)
  addEventListener('popstate', ({ state }) => {
    const wentBack = entryOf(state) < entry
    entry = entryOf(state)
    if (wentBack && !press()) history.go(-entry - 1)
  })
}

export const backButton: typeof native = {
  listen(fn) {
    start()
    const listener = { fn }
    listeners = [...listeners, listener]
    return () => {
      listeners = listeners.filter(other => other !== listener)
    }
  },
}
