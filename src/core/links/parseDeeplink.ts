/** The values as they came, not decoded. An address without a query has one entry, without a name. */
export type LinkQuery = ReadonlyMap<string, string | undefined>

export type ParsedDeeplink = {
  /** With its colon: "qor:" */
  protocol: string
  hostname: string
  path: string
  searchParam: LinkQuery
}

// Protocol, host, port, path and query. What follows a "#" is for the page itself.
const ADDRESS = /^([^/?#]*:)\/\/([^/:?#]*)(?::\d*)?([^?#]*)\??([^#]*)/

/** The pieces of an address; nothing when it is none. */
export function parseDeeplink(address: string): ParsedDeeplink | undefined {
  const [matched, protocol = '', hostname = '', path = '', query = ''] = ADDRESS.exec(address) ?? []
  if (matched === undefined) return undefined
  const searchParam = new Map<string, string | undefined>()
  for (const entry of query.split('&')) {
    const [name = '', value] = entry.split('=')
    searchParam.set(name, value)
  }
  return { protocol, hostname, path, searchParam }
}
