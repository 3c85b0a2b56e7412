import { useSyncExternalStore } from 'react'
import { createEmitter } from './emitter'
import type { UpdateState, updates as native, useUpdateState as useNativeState } from './updates'

const scriptsOf = (page: Document) => Array.from(page.scripts, script => script.getAttribute('src'))

let state: UpdateState = { isAvailable: false, isBusy: false }
const changes = createEmitter<void>()

function change(changed: Partial<UpdateState>) {
  state = { ...state, ...changed }
  changes.emit()
}

/** The browser's update is a newer page on the server: it names scripts that this page hasn't. */
async function isNewerPage() {
  const answer = await fetch('/', { cache: 'no-store' })
  if (!answer.ok) return false
  const newest = new DOMParser().parseFromString(await answer.text(), 'text/html')
  const running = new Set(scriptsOf(document))
  return scriptsOf(newest).some(script => !running.has(script))
}

async function check() {
  change({ isBusy: true })
  try {
    const isAvailable = await isNewerPage()
    change({ isAvailable })
    return isAvailable
  } finally {
    change({ isBusy: false })
  }
}

export const updates: typeof native = {
  running: () => ({ id: '' }),
  check,
  // The newer page itself comes with the reload.
  download: check,
  reload: async () => location.reload(),
}

export const useUpdateState: typeof useNativeState = () =>
  useSyncExternalStore(changes.listen, () => state)
