import { serviceLinks } from '@/core/config/serviceLinks'
import { inAppBrowser } from './inAppBrowser'
import type { messenger, Proof } from './outside/messenger'
import { outsideServices } from './outside/services'
import { reporter } from './reporter'
import { standIn } from './standIn'
import { trace } from './trace'

const outside = outsideServices.messenger
const report = reporter('supportMessenger', outside)
const login = report('login')

const note = (call: string, ...values: unknown[]) => trace.add('supportMessenger', call, ...values)

/** Opens the messenger. Where it fails, and in a build without one, the help centre opens on the web. */
function show(open: (support: typeof messenger) => Promise<void>, path = '') {
  const openPage = () =>
    void inAppBrowser.open(`${serviceLinks.messengerHelpCentre}${path}`).catch(() => {})
  if (outside) void outside(loaded => open(loaded())).catch(openPage)
  else openPage()
}

export const supportMessenger = {
  /** Whoever was logged in before is logged out first. */
  login: (userId: string, proof?: Proof) => (proof ? login(userId, proof) : login(userId)),
  logout: report('logout'),
  updateUser: report('updateUser'),
  present() {
    note('present')
    show(support => support.present())
  },
  presentHelpCentre() {
    note('presentHelpCentre')
    show(support => support.presentHelpCentre())
  },
  presentCollections(ids: string[]) {
    note('presentCollections', ids)
    const path = ids[0] && `/collections/${encodeURIComponent(ids[0])}`
    show(support => support.presentCollections(ids), path)
  },
  presentArticle(id: string) {
    note('presentArticle', id)
    show(support => support.presentArticle(id), `/articles/${encodeURIComponent(id)}`)
  },
  listenUnreadCount(fn: (count: number) => void) {
    if (!outside) return standIn.listen('unreadCount', fn)
    const listening = outside(loaded => loaded().listenUnreadCount(fn))
    return () => void listening.then(stop => stop()).catch(() => {})
  },
  /** How far from the bottom the messenger keeps its own button. */
  setBottomInset: report('setBottomInset'),
}
