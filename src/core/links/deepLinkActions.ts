/*
 * Turns the query of a link into an action: the value of `link` picks an entry of one table, and
 * that entry gets the whole query. An entry returns false when it can't use the link; whatever
 * else it returns, undefined included, counts as done. Entries that can't work without a certain
 * value are wrapped in `needs`, which answers false before they run. The handlers for widgets, the
 * own profile and the own wallet first look at who is signed in or which accounts are stored.
 */
import { MainTabs, SCREEN } from '@/app/routes'
import { KEY_RECENT_VERSION, KEY_STORE_VERSION } from '@/core/config/constants'
import { inAppBrowser } from '@/core/device/inAppBrowser'
import { supportMessenger } from '@/core/device/supportMessenger'
import { navigate, startAtTab } from '@/core/navigation/navigation'
import { storedAccounts } from '@/core/session/accounts'
import { currentUser, signedInId } from '@/core/session/currentUser'
import { LoginNetwork } from '@/core/session/signIn'
import { switchToAccount } from '@/core/session/switchToAccount'
import { kvGetString } from '@/core/storage/store'
import { sendEvent } from '@/core/telemetry/events'
import { moveToStore } from '@/core/versions/playStore'
import { UpdateModal } from '@/core/versions/UpdateModal'
import { takeExchangeReturn } from './exchangeReturns'
import { openScreenByName } from './openScreenByName'
import type { LinkQuery } from './parseDeeplink'

/** False tells that the link wasn't understood. */
type Action = (query: LinkQuery) => boolean | void

/** An action that needs a value of the link, most often the id of what it opens. */
const needs =
  (name: string, act: (value: string, query: LinkQuery) => boolean | void): Action =>
  query => {
    // An empty value counts as missing: both "?link=post" and "?link=post&id=" end in false.
    const value = query.get(name)
    return value ? act(value, query) : false
  }

/** What the app's own links do, by their `link`. */
const actions: Record<string, Action> = {
  // Not wrapped in `needs`: a return without a code still has to end the flow that it answers and
  // be reported as "no_token".
  coinbase_login(query) {
    inAppBrowser.close()
    return takeExchangeReturn('login', LoginNetwork.Coinbase, query)
  },
  coinbase_api_connect: needs('code', (_code, query) =>
    takeExchangeReturn('register', LoginNetwork.Coinbase, query),
  ),
  multi_login_for_widget: needs('widget_id', openWidgetSettings),
  profile: needs('id', id => navigate(SCREEN.ProfileOther, { id })),
  profileMine: needs('id', openOwnProfile),
  // The exchange may be left out, and the market then opens with undefined. "exchange=OKX" arrives
  // there as "okx".
  market: query => navigate(SCREEN.Market, { exchange: query.get('exchange')?.toLowerCase() }),
  post: needs('id', id => navigate(SCREEN.Post, { id })),
  copy_bot: needs('id', id => navigate(SCREEN.Copybot, { id })),
  copy_leader: needs('id', id =>
    navigate(MainTabs.CopyTrading, {
      screen: SCREEN.CopyLeader,
      params: { id },
      initial: false,
    }),
  ),
  wallet: needs('id', openOwnWallet),
  api_list: () => navigate(SCREEN.ApiList),
  price_alarm_list: () => navigate(SCREEN.PriceAlarmList),
  rank: () => startAtTab(MainTabs.Leaderboard),
  daily_report: needs('id', reportId => navigate(SCREEN.NotificationList, { reportId })),
  invoice: () => navigate(SCREEN.InvoiceList),
  timeline: () => startAtTab(MainTabs.Timeline),
  navigate_screen: openScreenByName,
  update_by_ota() {
    sendEvent('common__update_by_ota')
    // The link may be what starts the app.
    void UpdateModal.isMounted.then(() => UpdateModal.show({}))
  },
  update_store() {
    sendEvent('common__update_store', {
      storeVersion: kvGetString(KEY_STORE_VERSION),
      recentVersion: kvGetString(KEY_RECENT_VERSION),
    })
    moveToStore()
  },
  open_intercom() {
    sendEvent('common__intercom')
    supportMessenger.present()
  },
}

export function runDeepLinkAction(query: LinkQuery) {
  const name = query.get('link') ?? ''
  // Without the check for an own key, "link=toString" would find the function that each object
  // inherits and pass for a link that was understood.
  return Object.hasOwn(actions, name) && actions[name]?.(query) !== false
}

function openWidgetSettings(widgetId: string, query: LinkQuery) {
  if (storedAccounts().length === 0) return navigate(SCREEN.Login)
  // The id can come as the text "null", which must not reach the screen as if it were an account.
  // Empty texts for currency and theme fall back to the defaults as well, because `||` is used and
  // not `??`.
  const userId = query.get('userId')
  navigate(SCREEN.WidgetSettings, {
    widgetId,
    userId: userId === 'null' ? undefined : userId,
    isDetailBalance: query.get('isDetailBalance') === 'true',
    currency: query.get('currency') || 'usd',
    theme: query.get('theme') || 'system',
  })
}

function openOwnProfile(id: string) {
  const user = currentUser()
  if (!user) return
  // A foreign id is worth a try only if accounts are stored here. The tab then opens only after
  // the switch has succeeded, so that one account's link never shows the profile of another.
  if (id !== user.id && storedAccounts().length === 0) return false
  if (switchToAccount(id)) startAtTab(MainTabs.Profile)
}

/** Whoever isn't signed in finds the log-in there. */
function openOwnWallet(id: string) {
  if (signedInId() && id !== signedInId()) return false
  navigate(SCREEN.Wallet, { id })
}
