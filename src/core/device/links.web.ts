import { environment } from '@/core/config/environment'
import { createEmitter } from './emitter'
import type { links as native } from './links'
import { uuid } from './randomId'

// return.html stands in for the system's handling of app links. It asks whether the app is open in
// some tab, and hands the address to one that answers.
type Message = { kind: 'offer' | 'taken' | 'link'; offer: string; tab?: string; link?: string }

const addresses = createEmitter<string>(() => {
  const tab = uuid()
  const channel = new BroadcastChannel('quillorn-links')
  channel.onmessage = ({ data }: MessageEvent<Message>) => {
    if (data.kind === 'offer') channel.postMessage({ kind: 'taken', offer: data.offer, tab })
    if (data.kind === 'link' && data.tab === tab && data.link) addresses.emit(data.link)
  }
})

/** A tab of its own, which the app can close but which can't reach the app. */
export function openTab(url: string) {
  const tab = window.open(url, '_blank')
  if (!tab) throw new Error('The browser refused to open a tab')
  tab.opener = null
  return tab
}

export const links: typeof native = {
  async initial() {
    const page = new URL(location.href)
    const link = page.searchParams.get('link')
    if (link === null) return null
    page.searchParams.delete('link')
    history.replaceState(history.state, '', page)
    return link || null
  },
  listen: addresses.listen,
  async open(url) {
    const { protocol, search } = new URL(url)
    if (protocol === 'mailto:' || protocol === 'tel:') location.assign(url)
    else if (protocol === 'market:') openTab(environment.storePageUrl + search)
    else if (protocol === 'http:' || protocol === 'https:') openTab(url)
    else throw new Error(`Nothing here opens ${protocol} addresses`)
  },
}
