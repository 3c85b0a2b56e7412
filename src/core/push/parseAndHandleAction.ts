import { MainTabs, SCREEN, type AppParams, type ScreenName } from '@/app/routes'
import { makeWay } from '@/core/feedback/makeWay'
import { isDeveloperMode } from '@/core/http/developerSettings'
import { getRedirectURL } from '@/core/http/redirectUrl'
import { openSignedPage } from '@/core/links/openPage'
import { screenFor } from '@/core/links/openScreenByName'
import { navigate, startAtTab } from '@/core/navigation/navigation'
import { storedAccounts } from '@/core/session/accounts'
import { currentUser } from '@/core/session/currentUser'
import { switchToAccount } from '@/core/session/switchToAccount'
import { sendEvent } from '@/core/telemetry/events'

/** What a push message carries. All values are texts, ids included. */
export type PushMessageData = Partial<
  Record<
    | 'kind'
    /** The account that the message is for. */
    | 'account_id'
    | 'title'
    | 'short_title'
    | 'type'
    /** The user's copy bot, or the exchange key that failed. */
    | 'key_id'
    /** The leader whom a copy bot follows. */
    | 'leader_key_id'
    /** The trader who bought or sold, or whose points these are. */
    | 'user_id'
    /** The trader whose order it is. */
    | 'creator_id'
    | 'post_id'
    | 'follower_id'
    /** The daily report. */
    | 'id',
    string
  >
>

const logTap = (type: string) => sendEvent('push_notification__clicked', { type })

/** A tap that is logged under a name and opens a screen, unless the message lacks what that one is to show. */
const opens =
  <Name extends ScreenName>(
    type: string | undefined,
    screen: Name,
    paramsOf?: (data: PushMessageData) => AppParams[Name],
  ) =>
  (data: PushMessageData) => {
    logTap(type ?? data.kind ?? '')
    const params = paramsOf?.(data)
    if (screenFor(screen, Object(params))) navigate(screen, params)
  }

const copyBot = (type?: string) => opens(type, SCREEN.Copybot, ({ key_id: id }) => ({ id }))
const post = (type: string) => opens(type, SCREEN.Post, ({ post_id: id }) => ({ id }))
const apiList = opens('key_failed', SCREEN.ApiList, ({ key_id: id }) => ({ id }))
const priceAlarms = opens('alarm', SCREEN.PriceAlarmList)
const dailyReport = opens('daily_portfolio', SCREEN.MainLeaderboard, ({ id }) => ({ reportId: id }))
const notificationList = opens(undefined, SCREEN.NotificationList)
const invoiceList = opens(undefined, SCREEN.InvoiceList)

/** What a tap opens, by the kind of its message. */
const taps = {
  bot: data => data.type === 'copybot' && copyBot('copybot')(data),
  'bot.error.6011': opens('copybot_error_6011', SCREEN.CopyTrading),
  'bot.error.6003': copyBot('copybot_error_6003'),
  'bot.create': copyBot('copybot_create'),
  'bot.stop': opens('copybot_stop', SCREEN.CopyLeader, ({ leader_key_id: id }) => ({ id })),
  'invoice.expected.reminder': opens('copytrading_expected_invoice', SCREEN.CopyTrading),
  copier: opens('copier', SCREEN.CopyTrading, () => ({ type: 'copy_leading' })),
  'orders.buy': openTrader,
  'orders.sell': openTrader,
  order: opens('order', SCREEN.ProfileOther, ({ creator_id: id }) => ({ id })),
  'post.official': post('official_post'),
  post: post('post'),
  'key.failed': apiList,
  'key-fail': apiList,
  'alert.price.above': priceAlarms,
  'alert.price.below': priceAlarms,
  'price-alarm': priceAlarms,
  'like.comment': post('comment'),
  'like.post': post('comment'),
  'reply.comment': post('comment'),
  comment: post('comment'),
  follow: opens('follow', SCREEN.ProfileOther, ({ follower_id: id }) => ({ id })),
  'portfolio.loss': dailyReport,
  'portfolio.gain': dailyReport,
  deposit: notificationList,
  'withdraw.confirmed': notificationList,
  'withdraw.created': notificationList,
  'fee.receipt': notificationList,
  'fee.payout': invoiceList,
  'invoice.submitted.restart': invoiceList,
  'invoice.submitted.partial': invoiceList,
  'invoice.new': invoiceList,
  'invoice.missing': invoiceList,
  'invoice.reminder.new': invoiceList,
  'invoice.reminder.day': invoiceList,
  'invoice.reminder.hour': invoiceList,
  'invoice.stopped': copyBot(),
  'invoice.submitted.auto': copyBot(),
  'point.daily': openPoints,
} satisfies Record<string, (data: PushMessageData) => unknown>

const developerScreens = {
  'network-log': SCREEN.NetworkLogViewer,
  'developer-setting': SCREEN.SettingsDeveloper,
} as const

const has = <Table extends object>(table: Table, name: string): name is keyof Table & string =>
  Object.hasOwn(table, name)

function openTrader({ user_id: id }: PushMessageData) {
  // Read again: the tap may have switched accounts.
  const user = currentUser()
  const isMine = Boolean(user?.accessToken) && user?.id === id
  logTap(isMine ? 'order_buy_sell(mine)' : 'order_buy_sell(other)')
  if (isMine) startAtTab(MainTabs.Profile)
  else navigate(SCREEN.ProfileOther, { id })
}

function openPoints({ user_id: userId }: PushMessageData) {
  logTap('point')
  return openSignedPage(userId, id => getRedirectURL('account/point', id))
}

/**
 * Opens what a tapped notification is about, as the account that it is for. A message for an account
 * that isn't signed in here only brings the app to the front.
 */
export async function parseAndHandleAction(data: PushMessageData = {}) {
  makeWay()
  const { kind, account_id: accountId } = data
  if (!kind) return
  if (has(developerScreens, kind)) {
    if (isDeveloperMode()) navigate(developerScreens[kind])
    return
  }
  if (!currentUser() || storedAccounts().length === 0 || !switchToAccount(accountId)) return
  if (has(taps, kind)) await taps[kind](data)
}
