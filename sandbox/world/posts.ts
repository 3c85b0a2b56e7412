import type { LanguageCode } from '../../src/i18n/languages'
import { followedBy } from './follows'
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

const news = [
  ['A new league begins on Monday', 'Join until Sunday night. Every connected exchange counts.'],
  ['Maintenance tonight', 'Portfolios may be late by some minutes between 02:00 and 03:00 UTC.'],
  ['PRO IPs have changed', 'Please allow the new addresses for your exchange keys this week.'],
  ['', 'Thank you for 100,000 traders. We read every message that you send us.'],
  ['How we reckon profit', 'Deposits and withdrawals never count as a gain or a loss.'],
]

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
    [
      'Small size is a strategy',
      'I halved my position size in June. My sleep got better, and so did my results.',
    ],
    ['', 'Quiet day. Sometimes the best trade is a walk.'],
    [
      'Does anybody else trade {coin} only at night?',
      'The spread is fine, the moves are cleaner, and nobody writes to me.',
    ],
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
    ['', '오늘은 관망합니다. 쉬는 것도 매매입니다.'],
  ],
}

const someCoins = ['SOL', 'XRP', 'DOGE', 'ADA', 'AVAX', 'LINK', 'SUI']

function officialPosts(world: World, random: Random) {
  return Array.from({ length: 31 }, (_, index): Post => {
    const [title = '', content = ''] = news[index % news.length]!
    return {
      ...newPost(`p${service}-${32 - index}`, service, daysAgo(world, 0.3 + index * 4.5)),
      title,
      content,
      images: index % 6 === 2 ? [`${world.origin}/images/event-cards/suggested.svg`] : [],
      views: random.whole(300, 40_000),
      likes: random.whole(0, 900),
      comments: random.whole(0, 60),
    }
  })
}

function traderPost(world: World, random: Random, channel: LanguageCode, index: number): Post {
  const [title, content] = random.pick(talk[channel])
  const withCoin = (text: string) => text.replace('{coin}', random.pick(someCoins))
  // The newest lie minutes apart, the oldest days.
  const days = index < 100 ? index * 0.0028 : 0.3 + (index - 100) * 0.2
  return {
    ...newPost(`${channel}${index}`, String(random.whole(26, 800)), daysAgo(world, days)),
    title: withCoin(title),
    content: withCoin(content),
    images: random.chance(0.15) ? [chart(world, `${channel}${index}`)] : [],
    channel,
    views: random.whole(0, 900),
    likes: random.whole(0, 40),
    comments: random.whole(0, 5),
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

const strikingPost = (
  world: World,
  { id, by, images = [], ...post }: SamplePost,
  index: number,
) => ({
  ...newPost(id, by, daysAgo(world, 0.0001 + index * 0.0028)),
  views: 12,
  likes: 3,
  ...post,
  images: images.map(size => chart(world, `${id}-${images.indexOf(size)}`, size)),
})

/** All posts, the latest first. */
export const posts = part('posts', (world, random) => {
  const striking = strikingPosts.map((post, index) => strikingPost(world, post, index))
  const official = officialPosts(world, random)
  const rest = englishPosts - official.length - inChannel(striking, 'en').length
  const english = Array.from({ length: rest }, (_, index) =>
    traderPost(world, random, 'en', striking.length + index),
  )
  const korean = Array.from({ length: koreanPosts }, (_, index) =>
    traderPost(world, random, 'ko', index + 1),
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
