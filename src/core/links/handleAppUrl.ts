import { SCREEN } from '@/app/routes'
import { inAppBrowser } from '@/core/device/inAppBrowser'
import { supportMessenger } from '@/core/device/supportMessenger'
import { getPointRedirectURL, getRedirectURL } from '@/core/http/redirectUrl'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { LoginNetwork } from '@/core/session/signIn'
import { sendEvent } from '@/core/telemetry/events'
import { runDeepLinkAction } from './deepLinkActions'
import { takeExchangeReturn } from './exchangeReturns'
import { openSignedPage } from './openPage'
import { parseDeeplink, type LinkQuery, type ParsedDeeplink } from './parseDeeplink'
import { helpCentrePath, webSitePath } from './servicePages'

/**
 * Does what an address asks of the app: opens a screen, signs in, shows help. False tells that the app
 * has nothing for it. What it starts runs on without being waited for.
 */
export function handleAppUrl(address: string) {
  try {
    const link = parseDeeplink(address)
    // The check comes before anything is dispatched, so a refused address neither closes the
    // browser nor ends a flow.
    return link !== undefined && !climbs(link) && dispatch(link)
  } catch (error) {
    console.error(error)
    return false
  }
}

/** An id of ".." would lead the request that it becomes part of elsewhere. */
const climbs = ({ path, searchParam }: ParsedDeeplink) =>
  [...path.split('/'), ...searchParam.values()].some(part => part === '.' || part === '..')

const exchangePaths: Partial<Record<string, LoginNetwork.Binance | LoginNetwork.OKX>> = {
  '/binance': LoginNetwork.Binance,
  '/okx': LoginNetwork.OKX,
}

function dispatch(link: ParsedDeeplink): boolean {
  const { protocol, hostname, path, searchParam } = link
  const exchange = exchangePaths[path]
  if (exchange && (hostname === 'register' || hostname === 'login')) {
    inAppBrowser.close()
    return takeExchangeReturn(hostname, exchange, searchParam)
  }
  // Links with the app's own scheme end here, understood or not; they are never tried as pages of
  // the web site.
  if (protocol === 'qor:') return runDeepLinkAction(searchParam)

  const sitePath = webSitePath(link)
  if (sitePath !== undefined) return openOwnPage(sitePath, searchParam)
  const helpPath = helpCentrePath(link)
  return helpPath !== undefined && openHelp(helpPath)
}

function openOwnPage(path: string, query: LinkQuery) {
  // "/ko/account/wallet/" becomes "/account/wallet", the form in which the account pages are
  // listed. A path such as "/korea" stays whole, since "/ko" must be followed by a slash or the
  // end.
  const page = path.replace(/^\/ko(?=\/|$)/, '').replace(/\/$/, '')
  const [, section, ...rest] = page.split('/')
  // The last part is the id: "/post/7" gives "7", while "/post" has none and ends in false.
  const id = rest.at(-1)
  const ofAccount = accountPages[page]
  if (ofAccount) return openAccountPage(ofAccount, query)
  if (section === 'post' && id) navigate(SCREEN.Post, { id })
  else if (section === 'profile' && id) navigate(SCREEN.ProfileOther, { id })
  else if (section === 'announce' && id) navigate(SCREEN.AnnouncementDetail, { id })
  else return false
  return true
}

/**
 * The function for the points stands here as itself, not wrapped in another, because
 * `openAccountPage` recognises it by comparing.
 */
const accountPages: Partial<Record<string, (userId: string) => Promise<string>>> = {
  '/account/wallet': userId => getRedirectURL('account/wallet', userId),
  '/account/point': getPointRedirectURL,
}

function openAccountPage(addressOf: (userId: string) => Promise<string>, query: LinkQuery) {
  const userId = query.get('id')
  // With more in its query, the address of the points has its token already.
  if (!userId || (addressOf === getPointRedirectURL && query.size > 1)) return false
  // Without a signed-in user the log-in opens and the link counts as handled. The id of another
  // account gets false, and no token is asked for.
  if (!signedInId()) navigate(SCREEN.Login)
  else if (userId === signedInId()) void openSignedPage(userId, addressOf)
  else return false
  return true
}

const intercomCategorize = (path: string) =>
  (['collections', 'articles'] as const).find(category => path.includes(category))

function openHelp(path: string) {
  const category = intercomCategorize(path)
  const id = path.split('/').at(-1)
  // "en/articles/7" opens article "7". "en/articles" ends in the category itself and
  // "en/articles/" in an empty part, so neither names anything to open.
  if (!category || !id || id === category) return false
  sendEvent(`intercom__open_${category}`, { path: category })
  if (category === 'collections') supportMessenger.presentCollections([id])
  else supportMessenger.presentArticle(id)
  return true
}
