import type { updates as native } from './updates'

const scriptsOf = (page: Document) => Array.from(page.scripts, script => script.getAttribute('src'))

export const updates: typeof native = {
  running: () => ({ id: '' }),
  /** The browser's update is a newer page on the server: it names scripts that this page hasn't. */
  async check() {
    const answer = await fetch('/', { cache: 'no-store' })
    if (!answer.ok) return false
    const newest = new DOMParser().parseFromString(await answer.text(), 'text/html')
    const running = new Set(scriptsOf(document))
    return scriptsOf(newest).some(script => !running.has(script))
  },
  download: async () => {},
  reload: async () => location.reload(),
}
