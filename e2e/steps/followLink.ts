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

/** The link to a screen, by its name and with what it is to show: "Copybot&id=7". */
export const linkTo = (screen: string) => `qor://open?link=navigate_screen&route=${screen}`

export const openScreen = (page: Page, screen: string) => followLink(page, linkTo(screen))

/** A screen's name with whatever any screen wants to be told, so that each can be opened alike. */
export const withParameters = (route: string) => `${route}&id=7&key_id=7&exchange=binance`
