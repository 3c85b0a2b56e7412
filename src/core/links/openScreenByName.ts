import {
  aboveTabs,
  homeOf,
  isValidRouteName,
  isValidTabName,
  linkRules,
  type ScreenName,
  type TabParams,
  withOwnTitle,
} from '@/app/routes'
import { mapToObject } from '@/core/display/utilities'
import { isDeveloperMode } from '@/core/http/developerSettings'
import { navigate } from '@/core/navigation/navigation'
import { isEmailAddress } from '@/core/session/credentials'
import { sendEventError } from '@/core/telemetry/events'
import type { LinkQuery } from './parseDeeplink'

type Params = Partial<Record<string, string>>

/** What is opened from outside by this screen's name and these parameters: nothing where that may not be. */
export function screenFor(name: ScreenName, given: Params = {}): ScreenName | undefined {
  const rule = linkRules[name]
  if (rule === 'never' || (rule === 'developers' && !isDeveloperMode())) return undefined
  return typeof rule === 'string' || given[rule.needs] ? name : rule.instead
}

function refuse(query: LinkQuery) {
  const [mainTab, route] = [query.get('tab'), query.get('route')]
  sendEventError('open_web__navigate_failed', { mainTab, route })
  return false
}

/** Opens the screen that a link names, in the tab that it names, with the whole query as parameters. */
export function openScreenByName(query: LinkQuery) {
  const params: Params = mapToObject(query)
  // With these, the log-in would sign somebody in by itself.
  delete params.code
  delete params.coinbase
  // The log-in shows it, and any words could stand there.
  if (!isEmailAddress(params.email ?? '')) delete params.email
  // Some screens open another one that a parameter names. Only the log-in hands anything on to it.
  const handedOn: Partial<Record<string, Params>> = {
    route: params,
    initialRoute: { email: params.email },
  }
  for (const [name, value] of Object.entries(params)) {
    if (name === 'title' || !isValidRouteName(value)) continue
    const screen = screenFor(value, handedOn[name])
    if (!screen) return refuse(query)
    params[name] = screen
  }
  const { tab, route } = params
  if (!isValidRouteName(route)) return refuse(query)
  if (withOwnTitle.has(route)) delete params.title
  if (isValidTabName(tab) && !homeOf.has(route) && !aboveTabs.has(route))
    navigate(tab, { screen: route, params, initial: false } as TabParams)
  else navigate(route, params)
}
