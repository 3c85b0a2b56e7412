import { serviceLinks } from '@/core/config/serviceLinks'
import { inAppBrowser } from './inAppBrowser'
import { standIn } from './standIn'
import { trace } from './trace'

const openHelp = (path = '') =>
  void inAppBrowser.open(`${serviceLinks.messengerHelpCentre}${path}`).catch(() => {})

// No messenger account belongs to this build yet: the help centre opens as a web page, and what would
// be sent about the user can be read in the trace.
export const supportMessenger = {
  login: (userId: string) => trace.add('supportMessenger', 'login', userId),
  logout: () => trace.add('supportMessenger', 'logout'),
  updateUser: (attributes: Record<string, unknown>) =>
    trace.add('supportMessenger', 'updateUser', attributes),
  present() {
    trace.add('supportMessenger', 'present')
    openHelp()
  },
  presentCollections(ids: string[]) {
    trace.add('supportMessenger', 'presentCollections', ids)
    openHelp(ids[0] && `/collections/${encodeURIComponent(ids[0])}`)
  },
  presentArticle(id: string) {
    trace.add('supportMessenger', 'presentArticle', id)
    openHelp(`/articles/${encodeURIComponent(id)}`)
  },
  listenUnreadCount: (fn: (count: number) => void) => standIn.listen('unreadCount', fn),
  /** How far from the bottom the messenger keeps its own button. */
  setBottomInset: (inset: number) => trace.add('supportMessenger', 'setBottomInset', inset),
}
