import type { network as native } from './network'

export const network: typeof native = {
  listen(fn) {
    const tell = () => fn(navigator.onLine)
    window.addEventListener('online', tell)
    window.addEventListener('offline', tell)
    tell()
    return () => {
      window.removeEventListener('online', tell)
      window.removeEventListener('offline', tell)
    }
  },
}
