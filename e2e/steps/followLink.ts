import type { Page } from '@playwright/test'

/** Gives the open app a link from outside, in the way of return.html but without a tab of its own. */
export const followLink = (page: Page, link: string) =>
  page.evaluate(
    link =>
      new Promise<void>(done => {
        const channel = new BroadcastChannel('quillorn-links')
        const offer = String(Math.random())
        const propose = () => channel.postMessage({ kind: 'offer', offer })
        const proposing = setInterval(propose, 50)
        channel.onmessage = ({ data }) => {
          if (data.kind !== 'taken' || data.offer !== offer) return
          clearInterval(proposing)
          channel.postMessage({ kind: 'link', offer, tab: data.tab, link })
          channel.close()
          done()
        }
        propose()
      }),
    link,
  )
