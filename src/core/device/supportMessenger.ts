import { serviceLinks } from '@/core/config/serviceLinks'
import { navigationRef, rememberPlace } from '@/core/navigation/navigation'
import { awaitedHelp, cellStore, isScreenCovered } from '@/core/state/cells'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { appState } from './appState'
import { inAppBrowser } from './inAppBrowser'
import { inTime } from './inTurn'
import type { messenger, Proof } from './outside/messenger'
import { outsideServices } from './outside/services'
import { reporter } from './reporter'
import { standIn } from './standIn'
import { trace } from './trace'

const outside = outsideServices.messenger
const report = reporter('supportMessenger', outside)
const login = report('login')

const note = (call: string, ...values: unknown[]) => trace.add('supportMessenger', call, ...values)

/** How often something was opened here, or the app was left. */
let departures = 0
/** From here on the user waits for nothing that they have asked for before. */
function depart() {
  departures += 1
  cellStore.set(awaitedHelp, undefined)
}
appState.listen(state => {
  if (state !== 'active') depart()
})

/** Tells later whether the user still waits for what they have asked for, and does nothing else by now. */
function rememberWait() {
  const before = departures
  const isSamePlace = rememberPlace()
  // What asks at the start comes by itself.
  const mayBeCovered = cellStore.get(isScreenCovered) || !navigationRef.isReady()
  return () =>
    before === departures && isSamePlace() && (mayBeCovered || !cellStore.get(isScreenCovered))
}

/** Opens the messenger. Where it fails or is silent, and in a build without one, the help centre opens on the web. */
function show(open: (support: typeof messenger) => Promise<unknown>, path = '') {
  const isAwaited = rememberWait()
  const openPage = () => {
    if (!isAwaited()) return
    depart()
    const page = `${serviceLinks.messengerHelpCentre}/${currentLanguageCode()}${path}`
    void inAppBrowser.open(page).catch(() => {})
  }
  if (!outside) return openPage()
  const press = {}
  cellStore.set(awaitedHelp, press)
  const opening = outside(async loaded => {
    await loaded().letIn()
    if (!isAwaited()) return
    await open(loaded())
    depart()
  })
  // The press may also have to wait for its turn.
  void inTime(opening)
    .catch(openPage)
    .finally(() => cellStore.set(awaitedHelp, last => (last === press ? undefined : last)))
}

export const supportMessenger = {
  /** Whoever was logged in before is logged out first. */
  login: (userId: string, proof?: Proof) => (proof ? login(userId, proof) : login(userId)),
  logout: report('logout'),
  updateUser: report('updateUser'),
  present() {
    note('present')
    show(support => support.present(), '#contact')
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
