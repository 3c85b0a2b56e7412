import type { LanguageCode } from '../../src/i18n/languages'
import { nameIn, type User } from './users'
import { daysAgo, part, type World } from './world'

export type Post = {
  id: string
  userId: string
  title: string
  content: string
  images: string[]
  channel: LanguageCode
  createdAt: number
  views: number
  likes: number
  comments: number
}

const service = '4'

const news = [
  ['A new league begins on Monday', 'Join until Sunday night. Every connected exchange counts.'],
  ['Maintenance tonight', 'Portfolios may be late by some minutes between 02:00 and 03:00 UTC.'],
  ['PRO IPs have changed', 'Please allow the new addresses for your exchange keys this week.'],
  ['', 'Thank you for 100,000 traders. We read every message that you send us.'],
  ['How we reckon profit', 'Deposits and withdrawals never count as a gain or a loss.'],
]

/** What the service itself has told its users. */
export const posts = part('posts', (world, random) =>
  Array.from({ length: 32 }, (_, index): Post => {
    const [title = '', content = ''] = news[index % news.length]!
    return {
      id: `p${service}-${32 - index}`,
      userId: service,
      title,
      content,
      images: index % 6 === 2 ? [`${world.origin}/images/event-cards/suggested.svg`] : [],
      channel: 'en',
      createdAt: daysAgo(world, 0.3 + index * 4.5),
      views: random.whole(300, 40_000),
      likes: random.whole(0, 900),
      comments: random.whole(0, 60),
    }
  }),
)

/** The latest first. */
export const postsOf = (world: World, userId: string) =>
  posts(world).filter(post => post.userId === userId)

export const postRecord = (post: Post, writer: User, language: LanguageCode) => ({
  id: post.id,
  user_id: writer.id,
  user: {
    id: writer.id,
    name: nameIn(language, writer),
    thumbnail: writer.thumbnail,
    is_official: writer.type === 1,
  },
  title: post.title || undefined,
  content: post.content,
  images: post.images,
  visibility: 1,
  channel: post.channel,
  created_at: post.createdAt,
  views: post.views,
  likes_count: post.likes,
  comments_count: post.comments,
  is_liked: false,
})
