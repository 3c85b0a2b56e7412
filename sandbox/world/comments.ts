import type { LanguageCode } from '../../src/i18n/languages'
import type { Text } from '../bothLanguages'
import { countOf, posts, writers, type Post } from './posts'
import type { Thread } from './texts/postText'
import { nameIn, users, type User } from './users'
import { daysAgo, daySeconds, entryOf, now, part, randomFrom, type World } from './world'

export type Comment = {
  id: string
  /** The post, or the comment that a reply belongs to. */
  parentId: string
  userId: string
  content: Text
  createdAt: number
  likes?: number
  likedBy: Set<string>
  /** The replies, as they were before anybody looked at them. */
  replies: string[]
  mentioned?: { id: string; name: string }
}

/** Of this comment the service counts two replies, and finds none. */
const hasLostReplies = 'busy-c0'

const comments = part('comments', () => new Map<string, Comment[]>())

/** What was written under a post or a comment, mostly soon after it. */
function sampleComments(world: World, above: Post | Comment) {
  const isReply = 'parentId' in above
  const texts: Thread[] = isReply ? above.replies.map(text => [text]) : above.threads
  const span = Math.min(daySeconds, daysAgo(world, 0) - above.createdAt)
  const random = randomFrom(`comments of ${above.id}`)
  const post = postAbove(world, above.id)!
  const others = writers(world)[post.channel].filter(id => id !== post.userId)
  const first = random.whole(0, others.length - 1)
  // The post's writer replies, then whoever has commented. In a longer talk others join in.
  const talking = isReply ? [post.userId, above.userId] : []
  const answered = isReply ? users(world).get(above.userId)! : undefined
  return texts.map(([text, ...replies], index): Comment => {
    const mentioned =
      answered && index === 0
        ? { id: answered.id, name: nameIn(post.channel, answered) }
        : undefined
    return {
      id: `${above.id}-${isReply ? 'r' : 'c'}${index}`,
      parentId: above.id,
      // Far apart, so that nobody comes again soon.
      userId: talking[index] ?? others[(first + index * 37) % others.length]!,
      content: mentioned ? `@${mentioned.name} ${text}` : text,
      createdAt: above.createdAt + Math.floor(((index + 1) / (texts.length + 1)) ** 2 * span),
      likes: index === 1 ? undefined : random.whole(0, Math.min(9, (post.likes ?? 0) / 8)),
      likedBy: new Set(),
      replies,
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
    const above = postWith(world, parentId) ?? findComment(world, parentId)
    return above && parentId !== hasLostReplies ? sampleComments(world, above) : []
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
export const commentCount = (world: World, { id, threads }: Post) =>
  (comments(world).get(id) ?? threads).length

const replyCount = (world: World, { id, replies }: Comment) =>
  id === hasLostReplies ? replies.length : (comments(world).get(id) ?? replies).length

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
    replies: [],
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
