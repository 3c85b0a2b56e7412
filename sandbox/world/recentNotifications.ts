import { alarmsOf } from './alarms'
import { commentsOf } from './comments'
import { bots } from './copyBots'
import { daysOfBot } from './earnings'
import { followersOf } from './follows'
import { ordersBefore } from './history'
import { invoiceRecord, invoicesFor } from './invoices'
import { keysOf } from './keys'
import { leaguePlans } from './leaguePlans'
import type { Dated, Told } from './notifications'
import { followedPosts, postsOf } from './posts'
import { reportsOf } from './reports'
import { polarTrader } from './samplePeople'
import { users } from './users'
import { secondsOf, walletOf } from './wallets'
import { daysAgo, round, type World } from './world'

const followings = (world: World): Dated[] =>
  followersOf(world, polarTrader)
    .filter((_, place) => place % 7 === 0)
    .slice(0, 12)
    .map(({ id }, place) => ({
      type: 'follow',
      link: `link=profile&id=${id}`,
      icon: 'user-plus',
      from: id,
      at: daysAgo(world, (place * 0.62) ** 2),
      isUnread: place === 0,
    }))

const reports = (world: World): Dated[] =>
  reportsOf(world, polarTrader).map(
    ({ id, record: { balance, earning, score, created_at } }, age) => ({
      type: earning < 0 ? 'portfolio.loss' : 'portfolio.gain',
      data: { balance, earning, score },
      link: `link=daily_report&id=${id}`,
      icon: earning < 0 ? 'chart-line-down' : 'chart-line-up',
      at: created_at,
      isUnread: age === 0,
    }),
  )

/** What others made of PolarTrader's posts. */
const echoes = (world: World): Dated[] =>
  postsOf(world, polarTrader, users(world).get(polarTrader)).flatMap(post => {
    const about = { link: `link=post&id=${post.id}`, isUnread: post.createdAt > daysAgo(world, 1) }
    const comments = commentsOf(world, post.id).map(({ userId, createdAt }): Dated => ({
      ...about,
      type: 'comment',
      icon: 'chat-circle',
      from: userId,
      at: createdAt,
    }))
    const fans = followersOf(world, polarTrader).toReversed().slice(0, post.likes)
    const likes = fans.map(({ id }, place): Dated => {
      const share = ((place + 1) / (fans.length + 1)) ** 2
      const at = Math.floor(post.createdAt + (daysAgo(world, 0) - post.createdAt) * share)
      return { ...about, type: 'like.post', icon: 'heart', from: id, at }
    })
    return [...comments, ...likes]
  })

const someOrders = 12
const actions: Record<string, { en: string; ko: string }> = {
  buy: { en: 'Bought', ko: '매수' },
  sell: { en: 'Sold', ko: '매도' },
}

const orders = (world: World): Dated[] =>
  ordersBefore(world, keysOf(world, polarTrader), daysAgo(world, 0), '')
    .filter(({ type }) => type in actions)
    .slice(0, someOrders)
    .map(({ type, amount, normalized_symbol, price_in_base: price, exchange, created_at }) => ({
      type: 'orders',
      data: {
        action: actions[type]!,
        amount: round(amount, 8),
        symbol: normalized_symbol,
        price,
        exchange,
      },
      link: `link=navigate_screen&route=HistoryList&id=${polarTrader}&type=user`,
      icon: 'arrows-left-right',
      at: created_at,
    }))

const deposits = (world: World): Dated[] =>
  walletOf(world, polarTrader)
    .history.filter(({ action }) => action === 'deposit')
    .slice(0, 2)
    .map(({ amount, coin, created_at }, place) => ({
      type: 'deposit',
      data: { symbol: coin, amount },
      link: `link=wallet&id=${polarTrader}`,
      icon: 'wallet',
      at: secondsOf(created_at),
      isUnread: place === 0,
    }))

const alarms = (world: World): Dated[] =>
  alarmsOf(world, polarTrader)
    .filter(({ triggered_at }) => triggered_at)
    .map(({ symbol, action, price, exchange, triggered_at }) => ({
      type: 'alert.price',
      data: { symbol, action, price, exchange },
      link: 'link=price_alarm_list',
      icon: 'chart-line',
      at: triggered_at!,
    }))

const invoices = (world: World): Dated[] =>
  invoicesFor(world, polarTrader).flatMap(invoice => {
    const { leader_name, amount, created_at, paid_at } = invoiceRecord(world, invoice)
    const about = { link: 'link=invoice', icon: 'receipt' }
    const data = { leader_name, amount, symbol: 'USDC' }
    return [
      { ...about, type: 'invoice.new', data, at: secondsOf(created_at) },
      ...(paid_at ? [{ ...about, type: 'fee.payout', data, at: secondsOf(paid_at) }] : []),
    ]
  })

/** The start of the copy that ran when the world began, and how it stood two days before. */
function copies(world: World): Dated[] {
  const bot = bots(world).find(({ id }) => id === 'b1-1')!
  const { profit } = daysOfBot(world, bot).at(-3)!
  const data = { leader_name: bot.leader.name }
  const link = `link=copy_bot&id=${bot.id}`
  return [
    {
      type: profit < 0 ? 'copy.loss' : 'copy.gain',
      data: { ...data, pnl_rate: profit },
      link,
      icon: 'trend-up',
      at: daysAgo(world, 2),
    },
    { type: 'bot.create', data, link, icon: 'robot', at: bot.startedAt },
  ]
}

/** Of leagues with a board of their own, to which they lead. */
function leagues(world: World): Dated[] {
  const told = (id: string, type: string, data: Told['data'], age: number): Dated => {
    const { en, ko } = leaguePlans.find(plan => plan.id === id)!
    return {
      type,
      data: { league_name: { en, ko }, ...data },
      link: `link=navigate_screen&tab=LeaderboardMainTab&route=MainLeaderboard2&leagueId=${id}`,
      icon: 'trophy',
      at: daysAgo(world, age),
      isUnread: age < 1,
    }
  }
  return [
    told('bybit-sprint', 'league.end', { days: 1 }, 0.2),
    told('open-cup', 'league.start', { days: 1 }, 5),
    told('small-circle', 'rank', { rank: 3 }, 6),
  ]
}

const othersPosts = (world: World): Dated[] =>
  followedPosts(world, 'en', users(world).get(polarTrader))
    .filter(({ userId, title }) => userId !== polarTrader && title !== '')
    .slice(0, 4)
    .map(({ id, userId, title, createdAt }) => ({
      type: 'post',
      data: { short_title: title },
      link: `link=post&id=${id}`,
      icon: 'note',
      from: userId,
      at: createdAt,
    }))

/** What PolarTrader was told of late, as it stands in the records that it speaks of. Today's report is the first. */
export const recentNotifications = (world: World): Dated[] =>
  [
    reports,
    followings,
    echoes,
    orders,
    deposits,
    alarms,
    invoices,
    copies,
    leagues,
    othersPosts,
  ].flatMap(part => part(world))
