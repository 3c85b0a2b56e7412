import type { LanguageCode } from '../../src/i18n/languages'
import { coins } from './coins'
import { newsStories } from './texts/newsStories'
import { daysAgo, part, type Random, type World } from './world'

type Text = Record<LanguageCode, string>

type HubPost = {
  id: string
  title?: Text
  content: Text
  owner?: Text
  /** Its article on the web site, unless told. */
  link?: string
  thumbnail?: string
  type: string
  createdAt: number
  priority?: number
}

const sources = [
  { type: 'twitter', owner: { en: 'chainwatch', ko: 'chainwatch' } },
  { type: 'youtube', owner: { en: 'Morning Markets', ko: '모닝마켓' } },
  { type: 'article', owner: { en: 'The Ledger', ko: '코인경제' } },
]

/** Just before and after the last midnight of this machine: two days, and minutes between them. */
function aroundMidnight(random: Random) {
  const midnight = new Date().setHours(0, 0, 0, 0) / 1000
  return [midnight + 60 * random.whole(1, 3), midnight - 60 * random.whole(1, 15)] as const
}

/** The newest is minutes old. Some follow each other within minutes, others after hours. */
function newsTime(world: World, random: Random, place: number) {
  const hours = place === 0 ? random.between(0.1, 0.7) : 4 * (place + random.between(-0.8, 0.9))
  return daysAgo(world, hours / 24)
}

const strikingOnes: Record<number, Partial<HubPost>> = {
  15: { priority: undefined },
  // Their text stands in for the headline: on the first page that would look like a mistake.
  23: {
    title: undefined,
    content: {
      en: 'Open interest in bitcoin futures is back where it was a month ago.',
      ko: '비트코인 선물 미결제약정이 한 달 전 수준으로 돌아왔다.',
    },
  },
  25: { owner: undefined, thumbnail: undefined },
  27: { link: 'qor://x?link=market' },
  29: {
    title: undefined,
    content: {
      en: 'Funding rates on all major coins are close to zero.',
      ko: '주요 코인의 펀딩비가 모두 0에 가깝다.',
    },
    owner: undefined,
    thumbnail: undefined,
    type: 'article',
  },
}

/** Puts the price of a coin where its symbol stands in braces. */
function withPrices(world: World, { en, ko }: Text): Text {
  const fill = (text: string, written: (price: string) => string) =>
    text.replace(/\{([A-Z]+)\}/g, (_, symbol) => {
      const { price } = coins(world).find(coin => coin.symbol === symbol)!
      return written(price.toLocaleString('en', { maximumSignificantDigits: 3 }))
    })
  return { en: fill(en, price => `$${price}`), ko: fill(ko, price => `${price}달러`) }
}

function feed(world: World, random: Random, kind: keyof typeof newsStories): HubPost[] {
  const { atMidnight } = newsStories[kind]
  // The other feed's follow, so that none comes again soon.
  const byDay = ([kind, kind === 'live' ? 'trending' : 'live'] as const).flatMap(
    from => newsStories[from].byDay,
  )
  const picture = (id: string) => `${world.origin}/images/news/${id}.svg`
  const posts = Array.from({ length: 58 }, (_, place): HubPost => {
    const { type, owner } = sources[place % sources.length]!
    const createdAt = newsTime(world, random, place)
    const id = `${kind}-${place + 1}`
    return {
      id,
      ...byDay[place % byDay.length]!,
      owner,
      thumbnail: picture(id),
      type,
      createdAt,
      priority: createdAt,
      ...strikingOnes[place],
    }
  })
  const nightly = aroundMidnight(random).map((time, index): HubPost => {
    const id = `${kind}-night-${index}`
    const own = { id, thumbnail: picture(id), createdAt: time, priority: time }
    return { ...posts[5]!, ...atMidnight[index]!, ...own }
  })
  return [...posts, ...nightly]
    .map(post => ({ ...post, content: withPrices(world, post.content) }))
    .toSorted((a, b) => b.createdAt - a.createdAt)
}

/** What the service has gathered from elsewhere, three pages of each, the newest first. */
export const hubPosts = part('hub posts', (world, random) => ({
  trending: feed(world, random, 'trending'),
  live: feed(world, random, 'live'),
}))

export const hubPostRecord = ({ origin }: World, post: HubPost, language: LanguageCode) => ({
  id: post.id,
  title: post.title?.[language] ?? '',
  content: post.content[language],
  owner: { name: post.owner?.[language] ?? '' },
  link: post.link ?? `${origin}/web/${language}/news/${post.id}`,
  thumbnail: post.thumbnail,
  type: post.type,
  created_at: post.createdAt,
  priority: post.priority,
})
