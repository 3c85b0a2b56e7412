import { useSyncExternalStore } from 'react'
import { NoAnswerError } from '@/core/http/client'
import { createEmitter } from './emitter'
import type { UpdateState, updates as native, useUpdateState as useNativeState } from './updates'

const scriptsOf = (page: Document) => Array.from(page.scripts, script => script.getAttribute('src'))

let state: UpdateState = {
  isAvailable: false,
  isPending: false,
  isChecking: false,
  isDownloading: false,
}
const changes = createEmitter<void>()

function change(changed: Partial<UpdateState>) {
  state = { ...state, ...changed }
  changes.emit()
}

/** The browser's update is a newer page on the server: it names scripts that this page hasn't. */
async function isNewerPage() {
  const answer = await fetch('/', { cache: 'no-store' }).catch(() => undefined)
  if (!answer?.ok) throw new NoAnswerError(`the page answers ${answer?.status}`)
  const newest = new DOMParser().parseFromString(await answer.text(), 'text/html')
  const running = new Set(scriptsOf(document))
  return scriptsOf(newest).some(script => !running.has(script))
}

/** What is to be done about a newer page, told while it lasts. */
const look = (during: 'isChecking' | 'isDownloading', found: keyof UpdateState) => async () => {
  change({ [during]: true })
  try {
    const isNewer = await isNewerPage()
    change({ [found]: isNewer })
    return isNewer
  } finally {
    change({ [during]: false })
  }
}

export const updates: typeof native = {
  running: () => ({ id: '' }),
  check: look('isChecking', 'isAvailable'),
  // The newer page itself comes with the reload.
  download: look('isDownloading', 'isPending'),
  reload: async () => location.reload(),
}

export const useUpdateState: typeof useNativeState = () =>
  useSyncExternalStore(changes.listen, () => state)
