import {
  homeOf,
  isValidRouteName,
  isValidTabName,
  laterSteps,
  SCREEN,
  type TabParams,
} from '@/app/routes'
import { mapToObject } from '@/core/display/utilities'
import { isDeveloperMode } from '@/core/http/developerSettings'
import { navigate } from '@/core/navigation/navigation'
import { sendEventError } from '@/core/telemetry/events'
import type { LinkQuery } from './parseDeeplink'
import { isServicePage } from './servicePages'

const forDevelopers: ReadonlySet<string> = new Set([
  SCREEN.SettingsDeveloper,
  SCREEN.NetworkLogViewer,
  SCREEN.TestContainer,
])

/** These stand above the tabs, so no tab has them. */
const aboveTabs: ReadonlySet<string> = new Set([
  SCREEN.Main,
  SCREEN.Login,
  SCREEN.WidgetSettings,
  SCREEN.Guide,
])

function mayOpen(screen: string, url?: string) {
  if (laterSteps.has(screen)) return false
  if (forDevelopers.has(screen)) return isDeveloperMode()
  return screen !== SCREEN.QorSimpleWebview || isServicePage(url)
}

/** Steps of the log-in that go on with an address, which a link as a rule doesn't have. */
const needsAddress: ReadonlySet<string> = new Set([SCREEN.PasswordConfirm, SCREEN.AddNickname])

/** What these screens show is told by a parameter. Without it they would open empty. */
const neededParam: Partial<Record<string, string>> = {
  [SCREEN.ApiCreateContainer]: 'exchange',
  [SCREEN.ApiCreateSelect]: 'exchange',
  [SCREEN.LeaderHistory]: 'key_id',
  [SCREEN.CopierHistory]: 'key_id',
  [SCREEN.CopyLeader]: 'id',
  [SCREEN.Copybot]: 'id',
  [SCREEN.StartCopy]: 'id',
  [SCREEN.LeaderControl]: 'id',
  [SCREEN.Invoice]: 'id',
  [SCREEN.Summary]: 'id',
  [SCREEN.HistoryList]: 'id',
  [SCREEN.UserEarning]: 'id',
  [SCREEN.UserTimeline]: 'id',
  [SCREEN.Post]: 'id',
  [SCREEN.AnnouncementDetail]: 'id',
}

/** Opens the screen that a link names, in the tab that it names, with the whole query as parameters. */
export function openScreenByName(query: LinkQuery) {
  const params = mapToObject(query)
  // With these, the log-in would sign somebody in by itself.
  delete params.code
  delete params.coinbase
  for (const name of ['route', 'initialRoute']) {
    if (!params.email && needsAddress.has(params[name] ?? '')) params[name] = SCREEN.LoginNew
  }
  const { tab, route, url } = params
  // Parameters count too: some screens open another one that a parameter names.
  const isSafe = Object.values(params).every(value => !value || mayOpen(value, url))
  const needed = neededParam[route ?? '']
  const isWhole = !needed || Boolean(params[needed])
  if (!isValidRouteName(route) || !isSafe || !isWhole) {
    sendEventError('open_web__navigate_failed', { mainTab: tab, route })
    return false
  }
  if (isValidTabName(tab) && !homeOf.has(route) && !aboveTabs.has(route))
    navigate(tab, { screen: route, params, initial: false } as TabParams)
  else navigate(route, params)
}
