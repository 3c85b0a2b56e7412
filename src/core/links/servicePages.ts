import { serviceLinks } from '@/core/config/serviceLinks'
import { parseDeeplink, type ParsedDeeplink } from './parseDeeplink'

/** The path of a link below one of the service's addresses; nothing for a link that leads elsewhere. */
function pathBelow(base: string, { protocol, hostname, path }: ParsedDeeplink) {
  const at = parseDeeplink(base)
  if (protocol !== at?.protocol || hostname !== at.hostname) return undefined
  return `${path}/`.startsWith(`${at.path}/`) ? path.slice(at.path.length) : undefined
}

export const webSitePath = (link: ParsedDeeplink) => pathBelow(serviceLinks.web, link)

export const helpCentrePath = (link: ParsedDeeplink) =>
  pathBelow(serviceLinks.helpCentre, link) ?? pathBelow(serviceLinks.messengerHelpCentre, link)

export function isServicePage(address = '') {
  const link = parseDeeplink(address)
  return link !== undefined && (webSitePath(link) ?? helpCentrePath(link)) !== undefined
}
