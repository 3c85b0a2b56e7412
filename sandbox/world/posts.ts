import type { LanguageCode } from '../../src/i18n/languages'
import type { Text } from '../bothLanguages'
import { fame, followedBy } from './follows'
import { quillornManager } from './samplePeople'
import { strikingPosts, type SamplePost } from './strikingPosts'
import { englishPosts } from './texts/englishPosts'
import { koreanPosts } from './texts/koreanPosts'
import { officialPosts } from './texts/officialPosts'
import { chartCoins, type PostText, type Thread } from './texts/postText'
import { nameIn, users, type User } from './users'
import { daysAgo, part, randomFrom, type World } from './world'

export type Post = {
  id: string
  userId: string
  title: Text
  content: Text
  images: string[]
  channel: LanguageCode
  /** Whoever doesn't follow the writer can't see it. */
  isForFollowers: boolean
  createdAt: number
  views?: number
  /** Those of `likedBy` come on top. */
  likes?: number
  likedBy: Set<string>
  /** The comments, as they were before anybody looked at them. */
  threads: Thread[]
}

const blockedWriter = '77'
/** PolarTrader has blocked the writer of these, which fill a page. */
const blockedPage = { from: 40, to: 60 }
const postsInEnglish = 1000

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

/** The better known the writer, and the older the post, the more have read it, and a few of them like it. */
function postOfAge(world: World, id: string, userId: string, age: number): Post {
  const random = randomFrom(`readers of ${id}`)
  const readers = userId === quillornManager ? 6000 : 200 + (fame(world).get(userId) ?? 0) * 6
  const views = Math.round(readers * (1 - Math.exp(-age * 12)) * random.between(0.6, 1.4))
  const likes = Math.floor(views * random.between(0.01, 0.06))
  return { ...newPost(id, userId, daysAgo(world, age)), views, likes }
}

function officialPost(
  world: World,
  { hasCard, ...text }: (typeof officialPosts)[number],
  index: number,
): Post {
  const id = `p${quillornManager}-${officialPosts.length + 1 - index}`
  const card = `${world.origin}/images/event-cards/suggested-${text.channel}.svg`
  return {
    ...postOfAge(world, id, quillornManager, 0.3 + index * 4.5),
    ...text,
    images: hasCard ? [card] : [],
  }
}

/** The newest lie minutes apart, the oldest hours. */
const ageOf = (index: number) => 0.03 + index * 0.0028 + (index / postsInEnglish) ** 2 * (span - 5)

function traderPost(
  world: World,
  channel: LanguageCode,
  { title = '', content, chart: shape, coin: named, threads = [] }: PostText,
  index: number,
): Post {
  const id = `${channel}${index}`
  const random = randomFrom(id)
  const coin = named ?? random.pick(shape ? chartCoins[shape] : someCoins)
  const withCoin = (text: string) => text.replace('{coin}', coin)
  // Fewer people write in Korean.
  const age = ageOf(channel === 'ko' ? index * 8 : index)
  return {
    ...postOfAge(world, id, random.pick(writers(world)[channel]), age),
    title: withCoin(title),
    content: withCoin(content),
    images: shape ? [chart(world, `${id}-${coin}-${shape}`)] : [],
    channel,
    threads,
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
  threads: [],
})

const strikingPost = (world: World, { id, by, images = [], age, ...post }: SamplePost): Post => ({
  ...postOfAge(world, id, by, age),
  ...post,
  images: images.map((size, index) => chart(world, `${id}-${index}`, size)),
})

/** All posts, the latest first. Each is drawn for itself: one more in `strikingPosts` leaves the others as they are. */
export const posts = part('posts', world => {
  const striking = strikingPosts.map(post => strikingPost(world, post))
  const official = officialPosts.map((text, index) => officialPost(world, text, index))
  const rest = postsInEnglish - inChannel([...striking, ...official], 'en').length
  // One text after the other, so that none comes again soon.
  const english = Array.from({ length: rest }, (_, index) =>
    traderPost(world, 'en', englishPosts[index % englishPosts.length]!, index),
  )
  const korean = koreanPosts.map((text, index) => traderPost(world, 'ko', text, index))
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
    .filter(post => post.userId === quillornManager && post.title !== '')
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
