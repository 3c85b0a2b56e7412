import { linkTo } from '../../e2e/steps/followLink'
import type { Random } from '../../sandbox/world/world'
import { registry } from '../../src/app/registry'
import { SCREEN } from '../../src/app/routes'

/** Ids of the sample data: people, posts, keys, bots, invoices and leagues. */
const goodIds =
  '1 2 5 7 20 22 45 77 2052 2061 busy title-only text-only only-pictures sixty-lines five-pictures gone-picture ribbon uncounted for-followers mine long k2101-1 k2351-1 k2352-1 k2353-1 k2354-1 k2359-1 b2301-1 b2301-2 b2301-4 INV-44846810 grand-prix open-cup night-owls spring-final endless'.split(
    ' ',
  )
/** As they stand in a link. */
const strangeIds = [
  ...['', '0', '-1', '%', '%25', '%E0%A4%A', '..%2F..%2Fme', '%3Ctag%20link=x%3E', '%F0%9F%90%92'],
  ...['__proto__', 'constructor', 'toString', 'x'.repeat(300), '9'.repeat(21), '1,2', '%20', '%00'],
]
const exchanges =
  'binance okex bybit upbit bithumb coinbase korbit coinone kucoin bitmex gateio bitget nowhere __proto__'.split(
    ' ',
  )
const routes = [...new Set([...registry.map(({ route }) => route), ...Object.values(SCREEN)])]

const linksWithId = 'profile profileMine post copy_bot copy_leader wallet daily_report'.split(' ')
const otherLinks =
  'market api_list price_alarm_list rank invoice timeline update_by_ota open_intercom coinbase_login nonsense __proto__'.split(
    ' ',
  )
const brokenLinks = ['qor://', 'qor://open', 'qor://open?%', 'https://example.com/?link=rank', 'x']

export const idFrom = ({ pick, chance }: Random) => pick(chance(0.75) ? goodIds : strangeIds)

/** The link to any screen, with whatever one may want to be told. */
export function screenLinkFrom(random: Random) {
  const { pick, chance } = random
  const id = idFrom(random)
  const details = [
    ['id', id, 0.9],
    ['key_id', chance(0.5) ? id : pick(goodIds), 0.9],
    ['exchange', pick(exchanges), 0.9],
    ['type', pick(['user', 'key', 'copier', 'leader', 'x', '__proto__']), 0.1],
    ['email', 'trader@example.com', 0.1],
    ['title', pick(strangeIds), 0.1],
    ['visibility', '9', 0.05],
    ['images', '1', 0.05],
  ] as const
  return (
    linkTo(pick(routes)) +
    details.map(([name, value, share]) => (chance(share) ? `&${name}=${value}` : '')).join('')
  )
}

export function linkFrom(random: Random) {
  const { pick, chance } = random
  const id = idFrom(random)
  if (chance(0.7)) return screenLinkFrom(random)
  if (chance(0.6)) return `qor://open?link=${pick(linksWithId)}&id=${id}`
  if (chance(0.7)) return `qor://open?link=${pick(otherLinks)}&exchange=${pick(exchanges)}&code=x`
  if (chance(0.5))
    return `qor://open?link=multi_login_for_widget&widget_id=${id}&userId=1&theme=x&currency=usd`
  return pick(brokenLinks)
}

/** What is typed: "⌫" takes a character, "←" moves the caret. */
export const keys = [
  ...['0', '5', '12,5', '12.5', '99999999999999999999', '0.00000001', '-3', '1e5', '.', '1..2,,3'],
  ...['⌫', '⌫⌫⌫', '123⌫⌫4', '12345←←⌫6', '50', '100', 'abc', '한국어 입력', 'ㅎㅏㄴ', '🐒👩‍👩‍👧‍👦'],
  ...[' ', 'Ω漢字 <tag link=x>', 'a@b.c', 'trader@example.com', 'Passw0rd!', 'FRIEND24', '000000'],
  ...['public-1', '\n\n', '%_\\\'"', '٣٤', 'BTC'],
]

const messageKinds =
  'bot bot.error.6011 bot.error.6003 bot.create bot.stop invoice.expected.reminder copier orders.buy orders.sell order post.official post key.failed alert.price.above price-alarm like.comment reply.comment follow portfolio.loss deposit fee.payout invoice.new invoice.stopped point.daily network-log nonsense'.split(
    ' ',
  )

/** What a push message tells, for one of these accounts. */
export function messageFrom(random: Random, accountIds: string[]): Record<string, string> {
  const { pick, chance } = random
  const id = idFrom(random)
  return {
    kind: pick(messageKinds),
    title: 'News',
    type: 'copybot',
    ...(chance(0.9) && { account_id: pick([...accountIds, '99999']) }),
    ...(chance(0.9) && {
      id,
      post_id: id,
      key_id: id,
      leader_key_id: id,
      user_id: id,
      creator_id: id,
    }),
  }
}

const paths =
  '/v3/* /v3/me /v3/rank* /v3/user/* /v3/copier/* /v3/copyleader/* /v3/exchanges /v3/bot/* /v3/key* /v3/leagues* /v3/currency* /v3/post* /v3/timeline* /v3/events*'.split(
    ' ',
  )
const troubles = [
  ...[{ http: 500 }, { http: 502 }, { delayMs: 1000 }, { delayMs: 3000 }],
  ...[{ drop: true }, { loseAnswer: true }, { envelope: { status: 5099, error: 'Not now' } }],
  ...['goneRows', 'textAmounts', 'newStates'].map(odd => ({ odd })),
  ...['<html>gateway</html>', '', '{}', 'null'].map(text => ({ text })),
  ...[
    { success: true, data: null },
    { status: 200, data: {} },
    { status: 200, data: [] },
  ].map(answer => ({ text: JSON.stringify(answer) })),
]

/** What goes wrong at the service for a while, as its stand-in is told. */
export const troubleFrom = ({ pick }: Random) => ({
  path: pick(paths),
  times: pick([1, 3, 10, 0]),
  ...pick(troubles),
})
