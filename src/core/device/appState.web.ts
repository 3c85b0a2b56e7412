import type { appState as native, AppStateName } from './appState'
import { createEmitter } from './emitter'

const current = (): AppStateName =>
  document.visibilityState === 'visible' ? 'active' : 'background'

const changes = createEmitter<AppStateName>(() =>
  document.addEventListener('visibilitychange', () => changes.emit(current())),
)

export const appState: typeof native = { current, listen: changes.listen }

/** What a tap on a system notification does: the app leaves the background and is in front. */
export function comeToFront() {
  window.focus()
  changes.emit('background')
  changes.emit('active')
}
