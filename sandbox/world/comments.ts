import type { LanguageCode } from '../../src/i18n/languages'
import { countOf, posts, writers, type Post } from './posts'
import { nameIn, users, type User } from './users'
import { daysAgo, daySeconds, entryOf, now, part, randomFrom, type World } from './world'

export type Comment = {
  id: string
  /** The post, or the comment that a reply belongs to. */
  parentId: string
  userId: string
  content: string
  createdAt: number
  likes?: number
  likedBy: Set<string>
  /** How many replies there are until somebody looks at them. */
  replies: number
  mentioned?: { id: string; name: string }
}

const remarks: Record<LanguageCode, string[]> = {
  en: [
    'Thank you for writing this down.',
    'Same here. I closed mine yesterday.',
    'What size do you trade?',
    'I would wait for the weekly close.',
    'Not sure that I agree, but it is well explained.',
    'Needed to read that today.',
    'How long have you been doing it this way?',
    'Bold. Good luck!',
    'I made the same mistake in May and it cost me a month.',
    'Saved. Please tell us how it went.',
    'And where is your stop?',
    'Been there.',
    'This is why I follow you.',
    'Does that work on small coins too?',
    'Ha, same time, same mistake.',
    'I see it the other way round, but let us meet here in a week.',
    'Which exchange is that on?',
    'Good point about the size.',
    'That took me two years to learn.',
    'Followed. More of this, please.',
    'Would you do it again?',
    'My results got better when I stopped asking that.',
    'Agreed, and fees make it worse.',
    'Not today for me, but I like the idea.',
    'You are braver than I am.',
    'Numbers, please!',
    'Sent this to a friend who needs it.',
    'Funny, my bot did exactly the opposite.',
    'And if it goes against you?',
  ],
  ko: [
    '좋은 글 감사합니다.',
    '저도 어제 정리했습니다.',
    '비중은 어느 정도로 가져가시나요?',
    '저라면 주봉 마감까지 기다리겠습니다.',
    '공감합니다.',
    '손절은 어디에 두셨나요?',
    '저도 5월에 같은 실수를 했습니다.',
    '응원합니다! 후기도 부탁드려요.',
  ],
}

/** The replies of a post's comments, where they aren't left to chance. */
const knownReplies: Record<string, number[]> = { '7': [0, 1, 40], busy: [2] }

/** Of this comment the service counts two replies, and finds none. */
const hasLostReplies = 'busy-c0'

const comments = part('comments', () => new Map<string, Comment[]>())

/** Most comments come soon after what they answer. */
function someComments(world: World, count: number, above: Post | Comment) {
  const start = daysAgo(world, 0)
  const span = Math.min(daySeconds, start - above.createdAt)
  const random = randomFrom(`comments of ${above.id}`)
  const post = postAbove(world, above.id)
  const channel = post?.channel ?? 'en'
  const first = random.whole(0, 99)
  const answered = 'parentId' in above ? users(world).get(above.userId) : undefined
  return Array.from({ length: count }, (_, index): Comment => {
    const mentioned =
      answered && index === 0 ? { id: answered.id, name: nameIn(channel, answered) } : undefined
    const text = remarks[channel][(first + index) % remarks[channel].length]!
    return {
      id: `${above.id}-${answered ? 'r' : 'c'}${index}`,
      parentId: above.id,
      userId: random.pick(writers(world)[channel]),
      content: mentioned ? `@${mentioned.name} ${text}` : text,
      createdAt: above.createdAt + Math.floor(((index + 1) / (count + 1)) ** 2 * span),
      likes: index === 1 ? undefined : random.whole(0, Math.min(9, (post?.likes ?? 0) / 8)),
      likedBy: new Set(),
      replies: answered ? 0 : (knownReplies[above.id]?.[index] ?? (random.chance(0.2) ? 2 : 0)),
      mentioned,
    }
  })
}

const postWith = (world: World, id: string) => posts(world).find(post => post.id === id)

/** Any comment or reply. The sample ones come into the world when somebody first asks for them. */
export function findComment(world: World, id: string): Comment | undefined {
  const parentId = /^(.+)-[cr]\d+$/.exec(id)?.[1]
  if (parentId && (postWith(world, parentId) ?? findComment(world, parentId)))
    commentsOf(world, parentId)
  return [...comments(world).values()].flat().find(comment => comment.id === id)
}

/** What stands below a post or a comment, the oldest first. */
export const commentsOf = (world: World, parentId: string) =>
  entryOf(comments(world), parentId, () => {
    const post = postWith(world, parentId)
    if (post) return someComments(world, post.comments, post)
    const comment = findComment(world, parentId)
    return comment && parentId !== hasLostReplies
      ? someComments(world, comment.replies, comment)
      : []
  })

/** The post under which a comment or a reply stands. */
export function postAbove(world: World, id: string): Post | undefined {
  const comment = findComment(world, id)
  return (
    postWith(world, comment ? comment.parentId : id) ??
    (comment && postAbove(world, comment.parentId))
  )
}

/** Nobody has to see the comments for them to be counted. */
export const commentCount = (world: World, { id, comments: before }: Post) =>
  comments(world).get(id)?.length ?? before

const replyCount = (world: World, { id, replies }: Comment) =>
  id === hasLostReplies ? replies : (comments(world).get(id)?.length ?? replies)

/** Whom a text mentions, by whichever of their names it holds. */
function mentionIn(world: World, content: string, userId = '') {
  const user = users(world).get(userId)
  const names = user ? [user.name, user.koreanName].filter(Boolean) : []
  const name = names.find(known => content.includes(`@${known}`)) ?? names[0]
  return name === undefined ? undefined : { id: userId, name }
}

export function addComment(
  world: World,
  writer: User,
  { parentId, content, mentionedId }: { parentId: string; content: string; mentionedId?: string },
) {
  const comment: Comment = {
    id: crypto.randomUUID(),
    parentId,
    userId: writer.id,
    content,
    createdAt: now(),
    likes: 0,
    likedBy: new Set(),
    replies: 0,
    mentioned: mentionIn(world, content, mentionedId),
  }
  commentsOf(world, parentId).push(comment)
  return comment
}

export function removeComment(world: World, { id, parentId }: Comment) {
  const siblings = commentsOf(world, parentId)
  siblings.splice(
    siblings.findIndex(comment => comment.id === id),
    1,
  )
}

export function commentRecord(
  world: World,
  comment: Comment,
  language: LanguageCode,
  viewer?: User,
) {
  const writer = users(world).get(comment.userId)!
  return {
    id: comment.id,
    parent_id: comment.parentId,
    user_id: writer.id,
    user: { name: nameIn(language, writer), thumbnail: writer.thumbnail },
    content: comment.content,
    created_at: comment.createdAt,
    likes_count: countOf(comment.likes, comment.likedBy),
    comments_count: replyCount(world, comment),
    is_liked: viewer !== undefined && comment.likedBy.has(viewer.id),
    mentioned_username: comment.mentioned?.name,
    mention_user_id: comment.mentioned?.id,
  }
}
