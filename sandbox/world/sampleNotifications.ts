import type { SampleNotification } from './notifications'
import type { SampleReport } from './reports'

type Kind = Omit<SampleNotification, 'age' | 'isUnread'>

const leader = { leader_name: 'OrcaLeader' }
const former = { leader_name: 'NorthStar' }
const grandPrix = { en: 'Grand Prix', ko: '그랑프리' }
const usdt = { symbol: 'USDT', amount: '24.5' }

const follower = (place: number): Kind => ({
  type: 'follow',
  link: `link=profile&id=${place}`,
  icon: 'user-plus',
  from: String(place),
})

/** Every kind of notification, and one that the app doesn't know. Numbers come as texts here and there. */
const kinds: Kind[] = [
  follower(58),
  {
    type: 'portfolio.gain',
    data: { balance: 64_204.83, earning: 412.36, score: 0.65 },
    link: 'link=daily_report&id=r1-0',
    icon: 'chart-line-up',
  },
  { type: 'comment', link: 'link=post&id=mine', from: '26' },
  {
    type: 'orders',
    data: {
      action: { en: 'Bought', ko: '매수' },
      amount: '0.05',
      symbol: 'BTC',
      price: 67_250.5,
      exchange: 'Binance',
    },
    link: 'link=profileMine&id=2',
    icon: 'arrows-left-right',
  },
  {
    type: 'like.post',
    id: 'refused',
    icon: 'heart',
    from: '27',
  },
  {
    type: 'announce',
    data: {
      contents: {
        en: 'Quillorn will be updated on Sunday between 20:00 and 21:00 (UTC). Rankings and copy trading go on meanwhile, but new exchange keys can only be registered afterwards. Thank you for your patience, and have a calm weekend!',
        ko: '월요일 오전 5시부터 6시까지 업데이트가 진행됩니다. 랭킹과 카피 트레이딩은 평소처럼 이용할 수 있으며, 새 API 키는 업데이트가 끝난 뒤 등록할 수 있습니다. 이용에 참고해 주세요. 편안한 주말 보내세요!',
      },
    },
    icon: 'megaphone',
  },
  {
    type: 'deposit',
    data: { symbol: 'USDT', amount: '1234.5' },
    link: 'link=wallet&id=1',
    icon: 'wallet',
  },
  {
    type: 'alert.price',
    data: { symbol: 'BTCUSDT', action: 'above', price: '67000', exchange: 'binance' },
    link: 'link=price_alarm_list',
    icon: 'chart-line',
  },
  {
    type: 'key.failed',
    data: { key_name: { en: 'Savings', ko: '비상금' } },
    link: 'link=api_list',
    icon: 'key',
    id: 'none',
  },
  { type: 'reply.comment', icon: 'chat-circle', from: '40' },
  {
    type: 'portfolio.loss',
    data: { balance: 63_792.47, earning: -1180.2, score: -1.83 },
    link: 'link=daily_report&id=r1-1',
    icon: 'chart-line-down',
  },
  {
    type: 'post',
    data: { short_title: { en: 'BTC at 70k?', ko: '비트코인 7만 달러 갈까요?' } },
    from: '31',
  },
  { type: 'copy.gain', data: { ...leader, pnl_rate: '4.2' }, icon: 'trend-up' },
  { type: 'like.comment', icon: 'heart', from: '52' },
  { type: 'rank', data: { league_name: grandPrix, rank: 10 }, link: 'link=rank', icon: 'medal' },
  {
    type: 'post.official',
    data: { short_title: { en: 'PRO IPs have changed', ko: 'PRO IP가 변경되었습니다' } },
    icon: 'note',
  },
  {
    type: 'league.start',
    data: { league_name: { en: 'Night Owls', ko: '올빼미 리그' }, days: 1 },
    icon: 'trophy',
  },
  { type: 'events', icon: 'megaphone' },
  { type: 'invoice.new', data: leader, link: 'link=invoice', icon: 'receipt' },
  { type: 'point.daily', icon: 'gift' },
  { type: 'fee.receipt', data: usdt, icon: 'coins' },
  { type: 'withdraw.confirmed', data: usdt, icon: 'wallet' },
  { type: 'withdraw.processing', data: usdt, icon: 'wallet' },
  { type: 'withdraw.created', data: usdt, icon: 'wallet' },
  { type: 'copy.loss', data: { ...leader, pnl_rate: -1.35 }, icon: 'trend-down' },
  { type: 'league.end', data: { league_name: grandPrix, days: 3 }, icon: 'trophy' },
  { type: 'activate.stop.loss', data: { ...leader, pnl_rate: -10 }, icon: 'shield' },
  { type: 'activate.take.profit', data: { ...leader, pnl_rate: 25 }, icon: 'shield' },
  { type: 'fee.payout', data: { ...usdt, ...leader }, icon: 'coins' },
  { type: 'bot.create', data: leader, link: 'link=copy_bot&id=b1-1', icon: 'robot' },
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
  { type: 'bot.stop', data: former, icon: 'robot' },
  { type: 'bot.unlink', data: former, icon: 'robot' },
  { type: 'bot.error.6003', data: former, icon: 'warning' },
  { type: 'bot.error.6011', icon: 'warning' },
  { type: 'copier', data: former, icon: 'users' },
  { type: 'stop.loss', data: { ...former, pnl_rate: -10 }, icon: 'hand-palm' },
  { type: 'take.profit', data: { ...former, pnl_rate: 25 }, icon: 'trophy' },
  { type: 'portfolio.gain', data: { balance: 63_972.67, earning: 0.004, score: 0 } },
  { type: 'portfolio.gain' },
  { type: 'something.new', data: { name: 'from next year' } },
]

const isUnreadAt = (place: number) => place < 9 || [20, 45, 70].includes(place)

/** 80 over two months, most of them lately, 12 of them unread. */
export const everyNotification: SampleNotification[] = kinds
  .flatMap((kind, place) => (place < 13 || place > 41 ? [kind] : [kind, follower(87 + place)]))
  .map((kind, place) => ({ ...kind, age: 60 * (place / 79) ** 2, isUnread: isUnreadAt(place) }))

export const unreadFollows = (count: number): SampleNotification[] =>
  Array.from({ length: count }, (_, place) => ({
    ...follower(100 + place),
    age: place / 10,
    isUnread: true,
  }))

/** A gain today, then a loss, nothing, and next to nothing. */
export const sampleReports: SampleReport[] = [
  { earning: 412.36, score: 0.65, emoji: '🚀', message: 'Patience pays. Well traded!' },
  {
    earning: -1180.2,
    score: -1.83,
    deposits: 500,
    withdraws: 1234.5,
    emoji: '🌧️',
    message: 'Not every day is a green one. Stick to your plan.',
  },
  { earning: 0, score: 0, emoji: '😴', message: 'A quiet day.' },
  { earning: 0.004, score: 0, deposits: 0, emoji: '🙂', message: 'Next to nothing.' },
]
