import type { SampleNotification } from './notifications'
import { maintenance } from './texts/maintenance'

type Kind = Omit<SampleNotification, 'age'>

const leader = { leader_name: 'NorthStar' }
const usdt = { symbol: 'USDT', amount: '24.5' }

const announcement: SampleNotification = {
  type: 'announce',
  data: { contents: maintenance },
  icon: 'megaphone',
  age: 0.1,
  isUnread: true,
}

/** Kinds that are there to be looked at, among them one that the app doesn't know. Some numbers are texts. */
const rareKinds: Kind[] = [
  { type: 'like.comment', id: 'refused', icon: 'heart', from: '27', isUnread: true },
  {
    type: 'key.failed',
    data: { key_name: { en: 'Savings', ko: '비상금' } },
    link: 'link=api_list',
    icon: 'key',
    id: 'none',
    isUnread: true,
  },
  {
    type: 'orders',
    data: {
      action: { en: 'Bought', ko: '매수' },
      amount: '0.05',
      symbol: 'BTC',
      price: 87_250.5,
      exchange: 'Binance',
    },
    link: 'link=profileMine&id=2',
    icon: 'arrows-left-right',
    isUnread: true,
  },
  { type: 'reply.comment', icon: 'chat-circle', from: '40' },
  {
    type: 'post.official',
    data: { short_title: { en: 'PRO IPs have changed', ko: 'PRO IP가 변경되었습니다' } },
    icon: 'note',
  },
  { type: 'events', icon: 'megaphone' },
  { type: 'point.daily', icon: 'gift' },
  { type: 'withdraw.confirmed', data: usdt, icon: 'wallet' },
  { type: 'withdraw.processing', data: usdt, icon: 'wallet' },
  { type: 'withdraw.created', data: usdt, icon: 'wallet' },
  { type: 'copy.loss', data: { ...leader, pnl_rate: -1.35 }, icon: 'trend-down' },
  { type: 'activate.stop.loss', data: { ...leader, pnl_rate: -10 }, icon: 'shield' },
  { type: 'activate.take.profit', data: { ...leader, pnl_rate: 25 }, icon: 'shield' },
  { type: 'invoice.missing', data: { ...usdt, ...leader }, icon: 'receipt' },
  { type: 'invoice.reminder', data: { ...usdt, days: 2 }, icon: 'receipt' },
  { type: 'invoice.reminder.new', data: { count: 1 }, link: 'link=invoice', icon: 'receipt' },
  { type: 'invoice.reminder.new', data: { count: '3' }, link: 'link=invoice', icon: 'receipt' },
  { type: 'invoice.reminder.day', data: { ...usdt, ...leader, left_time: 1 }, icon: 'receipt' },
  { type: 'invoice.reminder.hour', data: { ...usdt, ...leader, left_time: 6 }, icon: 'receipt' },
  { type: 'invoice.expected.reminder', data: { days: 1 }, icon: 'receipt' },
  { type: 'invoice.stopped', icon: 'receipt' },
  { type: 'invoice.submitted.restart', icon: 'receipt' },
  { type: 'invoice.submitted.auto', icon: 'receipt' },
  { type: 'invoice.submitted.partial', icon: 'receipt' },
  { type: 'bot.stop', data: leader, icon: 'robot' },
  { type: 'bot.unlink', data: leader, icon: 'robot' },
  { type: 'bot.error.6003', data: leader, icon: 'warning' },
  { type: 'bot.error.6011', icon: 'warning' },
  { type: 'stop.loss', data: { ...leader, pnl_rate: -10 }, icon: 'hand-palm' },
  { type: 'take.profit', data: { ...leader, pnl_rate: 25 }, icon: 'trophy' },
  { type: 'portfolio.gain' },
  { type: 'something.new', data: { name: 'from next year' } },
]

/** What no record tells: all but the first are older than what PolarTrader's own records tell. */
export const otherNotifications: SampleNotification[] = [
  announcement,
  ...rareKinds.map((kind, place) => ({ ...kind, age: 50 + place })),
]

export const unreadFollows = (count: number): SampleNotification[] =>
  Array.from({ length: count }, (_, place) => ({
    type: 'follow',
    link: `link=profile&id=${100 + place}`,
    icon: 'user-plus',
    from: String(100 + place),
    age: place / 10,
    isUnread: true,
  }))
