// What reaches the app from outside and where it leads. The fast tests and those in the browser share it.
import { MainTabs, SCREEN, type ScreenName, type TabName } from '@/app/routes'

type Place = [screen: ScreenName, params?: object, tab?: TabName]

/** What a message may be about. Each id is another one, so that a screen can't open with the wrong one. */
export const messageData = {
  type: 'copybot',
  key_id: 'key',
  leader_key_id: 'leader',
  user_id: 'trader',
  creator_id: 'creator',
  post_id: '7',
  follower_id: 'follower',
  id: 'report',
}

const copyTrading: Place = [SCREEN.CopyTrading, undefined, MainTabs.CopyTrading]
const copyBot: Place = [SCREEN.Copybot, { id: 'key' }]
const report: Place = [SCREEN.MainLeaderboard, { reportId: 'report' }, MainTabs.Leaderboard]

/** The kind of a message, what a tap on it is called, and what it opens: in the tab in view unless told. */
export const pushes: [kind: string, tap: string, ...place: Place][] = [
  ['bot', 'copybot', ...copyBot],
  ['bot.error.6011', 'copybot_error_6011', ...copyTrading],
  ['bot.error.6003', 'copybot_error_6003', ...copyBot],
  ['bot.create', 'copybot_create', ...copyBot],
  ['bot.stop', 'copybot_stop', SCREEN.CopyLeader, { id: 'leader' }],
  ['invoice.expected.reminder', 'copytrading_expected_invoice', ...copyTrading],
  ['copier', 'copier', SCREEN.CopyTrading, { type: 'copy_leading' }, MainTabs.CopyTrading],
  ['orders.buy', 'order_buy_sell(other)', SCREEN.ProfileOther, { id: 'trader' }],
  ['orders.sell', 'order_buy_sell(other)', SCREEN.ProfileOther, { id: 'trader' }],
  ['order', 'order', SCREEN.ProfileOther, { id: 'creator' }],
  ['post.official', 'official_post', SCREEN.Post, { id: '7' }],
  ['post', 'post', SCREEN.Post, { id: '7' }],
  ['key.failed', 'key_failed', SCREEN.ApiList, { id: 'key' }],
  ['key-fail', 'key_failed', SCREEN.ApiList, { id: 'key' }],
  ['alert.price.above', 'alarm', SCREEN.PriceAlarmList],
  ['alert.price.below', 'alarm', SCREEN.PriceAlarmList],
  ['price-alarm', 'alarm', SCREEN.PriceAlarmList],
  ['like.comment', 'comment', SCREEN.Post, { id: '7' }],
  ['like.post', 'comment', SCREEN.Post, { id: '7' }],
  ['reply.comment', 'comment', SCREEN.Post, { id: '7' }],
  ['comment', 'comment', SCREEN.Post, { id: '7' }],
  ['follow', 'follow', SCREEN.ProfileOther, { id: 'follower' }],
  ['portfolio.loss', 'daily_portfolio', ...report],
  ['portfolio.gain', 'daily_portfolio', ...report],
  ['deposit', 'deposit', SCREEN.NotificationList],
  ['withdraw.confirmed', 'withdraw.confirmed', SCREEN.NotificationList],
  ['withdraw.created', 'withdraw.created', SCREEN.NotificationList],
  ['fee.receipt', 'fee.receipt', SCREEN.NotificationList],
  ['fee.payout', 'fee.payout', SCREEN.InvoiceList],
  ['invoice.submitted.restart', 'invoice.submitted.restart', SCREEN.InvoiceList],
  ['invoice.submitted.partial', 'invoice.submitted.partial', SCREEN.InvoiceList],
  ['invoice.new', 'invoice.new', SCREEN.InvoiceList],
  ['invoice.missing', 'invoice.missing', SCREEN.InvoiceList],
  ['invoice.reminder.new', 'invoice.reminder.new', SCREEN.InvoiceList],
  ['invoice.reminder.day', 'invoice.reminder.day', SCREEN.InvoiceList],
  ['invoice.reminder.hour', 'invoice.reminder.hour', SCREEN.InvoiceList],
  ['invoice.stopped', 'invoice.stopped', ...copyBot],
  ['invoice.submitted.auto', 'invoice.submitted.auto', ...copyBot],
]

/** Links with the screen that each opens for this user; `web` stands for the address of the web site. */
export const links = (web: string, userId: string): [link: string, ...place: Place][] => [
  ['qor://?link=profile&id=7', SCREEN.ProfileOther, { id: '7' }],
  ['qor://x?link=market&exchange=OKEX', SCREEN.Market, { exchange: 'okex' }],
  ['qor://x?link=market', SCREEN.Market],
  ['qor://x?link=post&id=7=8', SCREEN.Post, { id: '7' }],
  ['qor://x?link=copy_bot&id=7', SCREEN.Copybot, { id: '7' }],
  ['qor://x?link=copy_leader&id=7', SCREEN.CopyLeader, { id: '7' }, MainTabs.CopyTrading],
  [`qor://x?link=wallet&id=${userId}`, SCREEN.Wallet, { id: userId }],
  ['qor://x?link=api_list', SCREEN.ApiList],
  ['qor://x?link=price_alarm_list', SCREEN.PriceAlarmList],
  ['qor://x?link=rank', SCREEN.MainLeaderboard, undefined, MainTabs.Leaderboard],
  ['qor://x?link=daily_report&id=7', SCREEN.NotificationList, { reportId: '7' }],
  ['qor://x?link=invoice', SCREEN.InvoiceList],
  ['qor://x?link=timeline', SCREEN.Timeline, undefined, MainTabs.Timeline],
  [
    'qor://?link=multi_login_for_widget&widget_id=5&userId=null&isDetailBalance=true&currency=KRW&theme=dark',
    SCREEN.WidgetSettings,
    { widgetId: '5', isDetailBalance: true, currency: 'KRW', theme: 'dark' },
  ],
  ['qor://x?link=navigate_screen&tab=AccountMainTab&route=News', SCREEN.News, {}, MainTabs.Account],
  ['qor://x?link=navigate_screen&tab=nowhere&route=News', SCREEN.News],
  [
    'qor://x?link=navigate_screen&route=CopyTrading&type=copy_leading',
    SCREEN.CopyTrading,
    { type: 'copy_leading' },
    MainTabs.CopyTrading,
  ],
  ['qor://x?link=navigate_screen&route=News&title=Invoice', SCREEN.News, { title: 'Invoice' }],
  [`${web}/ko/post/7/`, SCREEN.Post, { id: '7' }],
  [`${web}/profile/7?from=mail#top`, SCREEN.ProfileOther, { id: '7' }],
  [
    `${web.replace(/(:\d+)?(\/web)?$/, ':443$2')}/announce/7`,
    SCREEN.AnnouncementDetail,
    { id: '7' },
  ],
]

/** Links that anyone could make up, or that lack something: none of them does anything. */
export const deadLinks = (web: string) => [
  '',
  'javascript:alert(1)',
  'https://evil.example/post/7',
  `${web}.evil.example/post/7`,
  `${web}/korea/post/7`,
  `${web}/post`,
  `${web}/account/wallet`,
  'qor://x?link=constructor',
  'qor://x?link=post',
  'qor://x?link=post&id=..',
  'qor://login/binance?code=made-up',
  'qor://login/okx?code=made-up&state=made-up',
  'qor://register/binance?code=made-up&state=made-up',
  'qor://x?link=coinbase_login&code=made-up',
  'qor://x?link=coinbase_api_connect&code=made-up',
  'qor://x?link=navigate_screen&route=Nowhere',
  'qor://x?link=navigate_screen&route=ApiCreateContainer',
  'qor://x?link=navigate_screen&route=Post&id=',
  'qor://x?link=navigate_screen&route=SettingPassword&email=a@b.c&code=123456',
  'qor://x?link=navigate_screen&route=ApiCheckKey&keyInfo=made-up',
  'qor://x?link=navigate_screen&route=StartCopyReview&state=made-up',
  'qor://x?link=multi_login_for_widget',
  'qor://x?link=wallet&id=666',
  `${web}/account/wallet?id=666`,
  `${web}/account/point?id=666`,
  'qor://x?link=navigate_screen&route=Login&initialRoute=CodeConfirm',
  'qor://x?link=navigate_screen&route=Login&screen=SettingPassword',
  'qor://x?link=navigate_screen&route=SettingsDeveloper',
  `qor://x?link=navigate_screen&route=QorSimpleWebview&title=Wallet&url=${web}/en/terms`,
  'qor://x?link=navigate_screen&route=Profile&screen=LeaderHistory&key_id=7',
  'qor://x?link=navigate_screen&route=Login&initialRoute=ApiCreateSelect&exchange=binance',
]

/** Others write into their posts what they like: here a mark that writes the rest from right to left. */
export const turnedLink = {
  post: 'My bank: \u202ehttps://evil.example/moc.knab//:sptth',
  address: 'https://evil.example/moc.knab//:sptth',
}
