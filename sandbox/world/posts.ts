import type { LanguageCode } from '../../src/i18n/languages'
import { fame, followedBy } from './follows'
import { strikingPosts, type SamplePost } from './strikingPosts'
import { nameIn, users, type User } from './users'
import { daysAgo, part, type Random, type World } from './world'

export type Post = {
  id: string
  userId: string
  title: string
  content: string
  images: string[]
  channel: LanguageCode
  /** Whoever doesn't follow the writer can't see it. */
  isForFollowers: boolean
  createdAt: number
  views?: number
  /** Those of `likedBy` come on top. */
  likes?: number
  likedBy: Set<string>
  /** How many comments there are until somebody looks at them. */
  comments: number
}

const service = '4'
const blockedWriter = '77'
/** PolarTrader has blocked the writer of these, which fill a page. */
const blockedPage = { from: 40, to: 60 }
const englishPosts = 1000
const koreanPosts = 45

const news: Record<LanguageCode, [title: string, content: string][]> = {
  en: [
    ['A new league begins on Monday', 'Join until Sunday night. Every connected exchange counts.'],
    ['Maintenance tonight', 'Portfolios may be late by some minutes between 02:00 and 03:00 UTC.'],
    ['PRO IPs have changed', 'Please allow the new addresses for your exchange keys this week.'],
    ['', 'There are more than 100,000 of you by now, and we read every message that you send us.'],
    ['How we reckon profit', 'Deposits and withdrawals never count as a gain or a loss.'],
    ['Slow portfolios at Bybit', 'Bybit answers late today. Your balances are safe, and catch up.'],
    ['', 'Nobody from Quillorn will ever ask you for a secret key, neither here nor by mail.'],
    ['The league is over', 'Prizes are in the wallets of the first ten. See you in the next one!'],
    ['Copying with less than $300', 'Some leaders can be copied with $200. Look at their minimum.'],
    ['', 'What would you like to see in the daily report? Tell us below.'],
    ['A key that ends soon', 'Some exchanges end keys after 90 days. We remind you a week before.'],
  ],
  ko: [
    [
      '월요일, 새로운 리그가 시작됩니다',
      '일요일 밤까지 참가할 수 있습니다. 연결된 모든 거래소가 집계됩니다.',
    ],
    ['PRO IP가 변경되었습니다', '이번 주 안에 거래소 API 키에 새로운 주소를 등록해 주세요.'],
    ['수익률은 이렇게 계산됩니다', '입금과 출금은 수익이나 손실로 계산되지 않습니다.'],
  ],
}

const talk: Record<LanguageCode, [title: string, content: string][]> = {
  en: [
    [
      '{coin} at the edge of its range',
      'Third touch of the upper edge in two weeks. I take half off here and move the stop to entry. If it breaks with volume, the rest may run.',
    ],
    ['', 'Closed my {coin} short too early again. Writing it down so that I learn something.'],
    [
      'My plan for the week',
      'BTC: buy the retest, not the break.\nETH: nothing until the weekly close.\n{coin}: small size, wide stop.\n\nWhat are you watching?',
    ],
    ['', 'Funding on {coin} is the highest since spring. Careful with longs.'],
    ['', 'Stopped out to the dollar, then it went where I said it would. You know the feeling.'],
    [
      'Small size is a strategy',
      'I halved my position size in June. My sleep got better, and so did my results.',
    ],
    [
      '',
      'Anyone else seeing thin books on {coin} this morning? Got filled 0.3% away from my limit.',
    ],
    [
      'Why I stopped trading the news',
      'By the time I have read the headline, the move is over. I went through 60 trades of mine: the 22 that I opened within ten minutes of some news lost more than the other 38 made.',
    ],
    ['', 'Quiet day. Sometimes the best trade is a walk.'],
    [
      'ETH/BTC finally turned',
      'First higher low on the weekly since March. I am moving a quarter over.',
    ],
    ['', 'Took profit on {coin} at +14%. Was it too early? Probably. Do I care? No.'],
    [
      'Does anybody else trade {coin} only at night?',
      'The spread is fine, the moves are cleaner, and nobody writes to me.',
    ],
    ['', 'Green month, by 0.4%. I will take it.'],
    [
      'Three questions before every trade',
      '1. Where am I wrong?\n2. What do I lose then?\n3. Would I open it again tomorrow?\n\nIf one of them has no answer, I close the app.',
    ],
    ['', 'Moved all my stops up after the US open. Let them come.'],
    ['', 'Can someone explain the {coin} candle at 14:05? One minute, 6%, and back again.'],
    [
      'A year of copying others',
      'Started with $2,000 and four leaders. Two are gone, one is flat, one made up for all of them. Look at the drawdown first, then at the profit.',
    ],
    [
      '',
      'Sold the rest of my {coin}. Nothing wrong with it, I just need the money for a new roof.',
    ],
    [
      'BTC dominance',
      'Back above where it was in autumn. As long as it rises, I leave the small coins alone.',
    ],
    [
      '',
      'Weekend rule: no new positions after Friday evening. It has saved me more than any indicator.',
    ],
    [
      '',
      'My alert for {coin} rang at 3 in the morning. I looked, I did nothing, I slept. Progress.',
    ],
    [
      'Moved to spot for good',
      'Two years of futures: +9% in all, and a lot of grey hair. Since August only spot, with the same ideas and none of the alarms.',
    ],
    [
      '',
      'Open interest on {coin} doubled since Monday and the price did not move. Something has to give.',
    ],
    ['', 'Joined the Grand Prix on day one, was 12th for an hour, now 431st. Great fun.'],
    ['', 'Bought {coin} at support, support left. Small loss, on to the next one.'],
    [
      'How do you size your trades?',
      'I risk half a percent of the account each time. A friend of mine uses the same amount for everything, and sleeps just as well. What do you do?',
    ],
    ['', 'First day with fixed size and no leverage. Strangely relaxing.'],
    ['', 'Whoever just bought that much {coin} at market: I hope you know something.'],
    [
      'Two accounts, two heads',
      'One key for what I hold, one for what I trade. Since they are apart I no longer sell my long term coins because of a bad afternoon.',
    ],
    ['', '{coin} back above the 200 day average. I know, I know. But still.'],
    ['', 'My leader closed everything this morning. Copying a patient person is its own lesson.'],
    [
      'Reading list?',
      'I have finished the usual ones about risk and psychology. What has really changed the way you trade?',
    ],
    ['', 'Limit order on {coin} missed by two ticks. Of course it did.'],
    ['', 'Swapped the one minute chart for the four hour chart. Same coins, different life.'],
    [
      'What a drawdown feels like',
      'On paper 15% is nothing. On a Tuesday, after six losses in a row, it is a lot. I went back to a quarter of my size until I had ten good trades behind me.',
    ],
    ['', 'Set the alert, closed the laptop, went for a run. {coin} can wait.'],
    [
      '',
      'Is there a reason for the volume on {coin}, or is it just one big order cut into slices?',
    ],
    [
      'Fees, again',
      'I added up last month: 212 trades, +3.1% before fees, +0.9% after. Now I place limit orders and trade half as often.',
    ],
    ['', 'Seven green days in a row. This is usually where I do something stupid, so I stop here.'],
    ['', 'Hedged my {coin} over the weekend. Cost me a coffee, saved me a headache.'],
    [
      'To everybody who starts today',
      'Take the smallest size that your exchange allows, for three months. You will make all the mistakes anyway, so buy them cheap.',
    ],
    ['', 'Out of {coin} at breakeven after nine days. Boredom is a cost too.'],
    ['', 'Nice squeeze on {coin} just now. Watched it from the side, with popcorn.'],
    [
      'My stop is my best friend',
      'It left me in a bad mood 31 times this year, and once it kept the other eleven months alive.',
    ],
    ['', 'Rebalanced: half BTC, a quarter ETH, a quarter dry powder. See you next month.'],
  ],
  ko: [
    [
      '{coin} 박스권 상단',
      '2주 동안 상단만 세 번째입니다. 절반은 익절하고 나머지는 본절에 손절을 걸어 두었습니다.',
    ],
    ['', '{coin} 숏을 또 너무 일찍 닫았네요. 다음에는 계획대로 가겠습니다.'],
    [
      '이번 주 계획',
      '비트코인은 눌림목만 봅니다.\n이더리움은 주봉 마감 후에.\n여러분은 무엇을 보고 계신가요?',
    ],
    ['', '김프가 다시 3%를 넘었네요. 당분간 원화 마켓은 조심하려고 합니다.'],
    [
      '비중을 줄였더니',
      '6월부터 포지션 크기를 절반으로 줄였습니다. 잠도 잘 자고 수익률도 오히려 좋아졌습니다.',
    ],
    ['', '오늘은 관망합니다. 쉬는 것도 매매입니다.'],
    ['', '{coin} 펀딩비가 봄 이후 최고치입니다. 롱은 조심하세요.'],
    [
      '진입 전에 스스로 묻는 세 가지',
      '1. 어디서 틀린 것인가?\n2. 그때 얼마를 잃는가?\n3. 내일이라도 다시 진입할 것인가?\n\n하나라도 답이 없으면 앱을 닫습니다.',
    ],
    ['', '손절 나가자마자 반등하는 건 저만 그런가요?'],
    ['', '{coin} 14% 수익 실현했습니다. 더 갈 수도 있지만 욕심은 여기까지.'],
    [
      '카피 트레이딩 1년 후기',
      '리더 네 명으로 시작해서 지금은 한 명만 남았습니다. 수익률보다 MDD를 먼저 보세요.',
    ],
    ['', '새벽 3시에 {coin} 알림이 울렸는데 확인만 하고 다시 잤습니다. 많이 컸네요.'],
    ['', '이번 달 +0.4%. 그래도 플러스니까 만족합니다.'],
    [
      '퇴근하고 매매하시는 분들',
      '주로 몇 시에 차트를 보시나요? 저는 밤 10시부터 한 시간만 봅니다.',
    ],
    ['', '금요일 저녁 이후에는 신규 진입 금지. 어떤 지표보다 도움이 됐습니다.'],
    ['', '그랑프리 첫날 12위였는데 지금은 431위입니다. 그래도 재밌네요.'],
  ],
}

const someCoins = ['SOL', 'XRP', 'DOGE', 'ADA', 'AVAX', 'LINK', 'SUI']

/** How far back the posts reach, in days. */
const span = 180

/**
 * Who writes in a channel: most of those in the rankings, if they were there before the first post. In the Korean one
 * they have a Korean name.
 */
export const writers = part('writers', world => {
  const all = [...users(world).values()].filter(
    ({ id, createdAt }) => Number(id) > 16 && Number(id) <= 800 && createdAt < daysAgo(world, span),
  )
  const idsOf = (some: User[]) => some.map(({ id }) => id)
  return { en: idsOf(all), ko: idsOf(all.filter(({ koreanName }) => koreanName !== '')) }
})

/** The better known the writer, and the older the post, the more have read it. A few of them like it, and fewer answer. */
function echoOf(world: World, random: Random, userId: string, age: number) {
  const readers = userId === service ? 6000 : 200 + (fame(world).get(userId) ?? 0) * 6
  const views = Math.round(readers * (1 - Math.exp(-age * 12)) * random.between(0.6, 1.4))
  const likes = Math.floor(views * random.between(0.01, 0.06))
  return { views, likes, comments: Math.floor(likes * random.between(0, 0.3)) }
}

function officialPosts(world: World, random: Random) {
  return Array.from({ length: 31 }, (_, index): Post => {
    const channel = index % 4 === 1 ? 'ko' : 'en'
    const [title, content] = news[channel][index % news[channel].length]!
    const age = 0.3 + index * 4.5
    return {
      ...newPost(`p${service}-${32 - index}`, service, daysAgo(world, age)),
      title,
      content,
      channel,
      images:
        index % 6 === 2 ? [`${world.origin}/images/event-cards/suggested-${channel}.svg`] : [],
      ...echoOf(world, random, service, age),
    }
  })
}

/** The newest lie minutes apart, the oldest hours. */
const ageOf = (index: number) => 0.012 + index * 0.0028 + (index / englishPosts) ** 2 * (span - 5)

function traderPost(world: World, random: Random, channel: LanguageCode, index: number): Post {
  // One after the other, so that none comes again soon.
  const [title, content] = talk[channel][index % talk[channel].length]!
  const coin = random.pick(someCoins)
  const withCoin = (text: string) => text.replace('{coin}', coin)
  const userId = random.pick(writers(world)[channel])
  // Fewer people write in Korean.
  const age = ageOf(channel === 'ko' ? index * 8 : index)
  return {
    ...newPost(`${channel}${index}`, userId, daysAgo(world, age)),
    title: withCoin(title),
    content: withCoin(content),
    images:
      content.includes('{coin}') && random.chance(0.3) ? [chart(world, `${channel}${index}`)] : [],
    channel,
    ...echoOf(world, random, userId, age),
  }
}

const chart = ({ origin }: World, name: string, size = '1200x800') =>
  `${origin}/images/posts/${name}-${size}.svg`

export const newPost = (id: string, userId: string, createdAt: number): Post => ({
  id,
  userId,
  title: '',
  content: '',
  images: [],
  channel: 'en',
  isForFollowers: false,
  createdAt,
  likedBy: new Set(),
  comments: 0,
})

function strikingPost(
  world: World,
  random: Random,
  { id, by, images = [], age = 0, ...post }: SamplePost,
): Post {
  return {
    ...newPost(id, by, daysAgo(world, age)),
    ...echoOf(world, random, by, age),
    comments: 0,
    ...post,
    images: images.map((size, index) => chart(world, `${id}-${index}`, size)),
  }
}

/** All posts, the latest first. */
export const posts = part('posts', (world, random) => {
  const striking = strikingPosts.map((post, index) =>
    strikingPost(world, random, { age: ageOf(index), ...post }),
  )
  const official = officialPosts(world, random)
  const newest = strikingPosts.filter(({ age }) => age === undefined).length
  const rest = englishPosts - inChannel([...striking, ...official], 'en').length
  const english = Array.from({ length: rest }, (_, index) =>
    traderPost(world, random, 'en', newest + index),
  )
  const korean = Array.from(
    { length: koreanPosts - inChannel(official, 'ko').length },
    (_, index) => traderPost(world, random, 'ko', index + 1),
  )
  const all = [...striking, ...official, ...english, ...korean].sort(
    (one, other) => other.createdAt - one.createdAt,
  )
  for (const post of inChannel(all, 'en').slice(blockedPage.from, blockedPage.to))
    post.userId = blockedWriter
  return all
})

const inChannel = (all: Post[], channel: string) =>
  all.filter(post => post.channel === channel && !post.isForFollowers)

/** The latest first. */
export const postsOf = (world: World, userId: string, viewer?: User) =>
  posts(world).filter(post => post.userId === userId && maySee(world, post, viewer))

/** What a channel shows to everybody. */
export const publicPosts = (world: World, channel: string) => inChannel(posts(world), channel)

/** What those whom the viewer follows have written in a channel, and the viewer's own. */
export function followedPosts(world: World, channel: string, viewer?: User) {
  const followed = viewer && followedBy(world, viewer.id)
  return posts(world).filter(
    post => post.channel === channel && (post.userId === viewer?.id || followed?.has(post.userId)),
  )
}

export const featuredPosts = (world: World, channel: string) =>
  inChannel(posts(world), channel)
    .filter(post => post.userId === service && post.title !== '')
    .slice(0, 3)

export const maySee = (world: World, { isForFollowers, userId }: Post, viewer?: User) =>
  !isForFollowers ||
  userId === viewer?.id ||
  (viewer !== undefined && followedBy(world, viewer.id).has(userId))

/** A count that may be unknown, with those that have come since. */
export const countOf = (before: number | undefined, { size }: Set<string>) =>
  before === undefined && size === 0 ? undefined : (before ?? 0) + size

export function postRecord(
  world: World,
  post: Post,
  comments: number,
  language: LanguageCode,
  viewer?: User,
) {
  const writer = users(world).get(post.userId)!
  return {
    id: post.id,
    user_id: writer.id,
    user: {
      id: writer.id,
      name: nameIn(language, writer),
      thumbnail: writer.thumbnail,
      is_official: writer.type === 1,
    },
    title: post.title || undefined,
    content: post.content || undefined,
    images: post.images,
    visibility: post.isForFollowers ? 0 : 1,
    channel: post.channel,
    created_at: post.createdAt,
    views: post.views,
    likes_count: countOf(post.likes, post.likedBy),
    comments_count: comments,
    is_liked: viewer !== undefined && post.likedBy.has(viewer.id),
  }
}
