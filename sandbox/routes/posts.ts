import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn, someone, viewerOf } from '../sessions'
import {
  addComment,
  commentCount,
  commentRecord,
  commentsOf,
  findComment,
  postAbove,
  removeComment,
} from '../world/comments'
import { rewardFor } from '../world/points'
import {
  featuredPosts,
  followedPosts,
  maySee,
  newPost,
  postRecord,
  posts,
  postsOf,
  publicPosts,
  type Post,
} from '../world/posts'
import { now } from '../world/world'

const pageLength = 20
const mostLetters = 2000
const mostPictures = 5

const record = (c: SandboxContext) => (post: Post) =>
  postRecord(c.var.world, post, commentCount(c.var.world, post), languageOf(c), viewerOf(c))

/** A post that the asking person may see. */
function seen(c: SandboxContext, post?: Post) {
  if (!post) refuse(5014)
  return maySee(c.var.world, post, viewerOf(c)) ? post : refuse(5024)
}

const postWith = (c: SandboxContext, id?: string) =>
  seen(
    c,
    posts(c.var.world).find(post => post.id === id),
  )

/** What can be liked, answered and reported: a post, a comment or a reply. */
function thing(c: SandboxContext, id = '') {
  const { world } = c.var
  const post = seen(c, postAbove(world, id))
  return findComment(world, id) ?? post
}

/** A cursor is the service's own business, and may hold any character. */
const cursorAfter = ({ id }: Post) => `${id}+/${'='.repeat(2)}`
const idIn = (cursor = '') => cursor.replace('+/==', '')

function feedPage(c: SandboxContext, all: Post[], end: '' | 0) {
  const from = all.findIndex(({ id }) => id === idIn(c.req.query('n'))) + 1
  const page = all.slice(from, from + pageLength)
  const last = page.at(-1)
  return ok({
    data: page.map(record(c)),
    next: last && last !== all.at(-1) ? cursorAfter(last) : end,
  })
}

type Written = {
  id: string
  channel: string
  visibility: number
  title: string
  content: string
  images: string[]
}

/** A post keeps nothing that the request leaves out. */
function write(
  post: Post,
  { title = '', content = '', images = [], ...written }: Partial<Written>,
) {
  if (!title && !content) refuse(5004)
  if (images.length > mostPictures) refuse(5000, 'A post takes 5 pictures.')
  const before = typeof post.content === 'string' ? post.content.length : 0
  if (content.length > Math.max(mostLetters, before)) refuse(5000, 'A post takes 2,000 characters.')
  const channel = written.channel === 'ko' ? 'ko' : 'en'
  Object.assign(post, { title, content, images, channel, isForFollowers: written.visibility === 0 })
}

export const api = new Hono<SandboxEnv>()
  .get('/timeline/:id', c => {
    const writer = someone(c, c.req.param('id'))
    const offset = Number(c.req.query('o')) || 0
    const page = postsOf(c.var.world, writer.id, viewerOf(c)).slice(offset, offset + pageLength)
    return ok(page.map(record(c)))
  })
  .get('/feed/featured', c => {
    const limit = Number(c.req.query('limit')) || 2
    const featured = featuredPosts(c.var.world, c.req.query('c') ?? '')
    return ok({ data: featured.slice(0, limit).map(record(c)) })
  })
  .get('/feed/all', c => feedPage(c, publicPosts(c.var.world, c.req.query('c') ?? ''), ''))
  .get('/feed/subscribed', c =>
    feedPage(c, followedPosts(c.var.world, c.req.query('c') ?? '', viewerOf(c)), 0),
  )
  .get('/post/:id', c => ok(record(c)(postWith(c, c.req.param('id')))))
  .get('/comments/:id', c => {
    const { world } = c.var
    const { id } = thing(c, c.req.param('id'))
    return ok(
      commentsOf(world, id).map(comment =>
        commentRecord(world, comment, languageOf(c), viewerOf(c)),
      ),
    )
  })
  .post('/post', async c => {
    const writer = signedIn(c)
    const post = newPost(crypto.randomUUID(), writer.id, now())
    write(post, await bodyOf<Written>(c))
    posts(c.var.world).unshift(post)
    const reward = rewardFor(c.var.world, writer.id, 'post', post.id)
    return ok({ success: true, post: record(c)(post), ...reward })
  })
  .post('/epost', async c => {
    const writer = signedIn(c)
    const written = await bodyOf<Written>(c)
    const post = postWith(c, written.id)
    if (post.userId !== writer.id) refuse(5024)
    write(post, written)
    return ok({ success: true })
  })
  .delete('/post/:id', c => {
    const writer = signedIn(c)
    const post = postWith(c, c.req.param('id'))
    if (post.userId !== writer.id) refuse(5024)
    const all = posts(c.var.world)
    all.splice(all.indexOf(post), 1)
    return ok()
  })
  .post('/like', async c => {
    const { id: userId } = signedIn(c)
    const { parent_id } = await bodyOf<{ parent_id: string }>(c)
    const liked = thing(c, parent_id)
    liked.likedBy.add(userId)
    const isComment = 'parentId' in liked
    return ok(isComment ? {} : rewardFor(c.var.world, userId, 'like', liked.id))
  })
  .delete('/like/:id', c => {
    const { id } = signedIn(c)
    thing(c, c.req.param('id')).likedBy.delete(id)
    return ok()
  })
  .post('/comment', async c => {
    const writer = signedIn(c)
    const { world } = c.var
    const body = await bodyOf<{ parent_id: string; content: string; mention_user_id: string }>(c)
    const { id } = thing(c, body.parent_id)
    if (!body.content) refuse(5004)
    const comment = addComment(world, writer, {
      parentId: id,
      content: body.content,
      mentionedId: body.mention_user_id,
    })
    return ok({ comment: commentRecord(world, comment, languageOf(c), writer) })
  })
  .delete('/comment/:id', c => {
    const writer = signedIn(c)
    const comment = findComment(c.var.world, c.req.param('id')) ?? refuse(5014)
    if (comment.userId !== writer.id) refuse(5024)
    removeComment(c.var.world, comment)
    return ok()
  })
  .post('/report', async c => {
    signedIn(c)
    thing(c, (await bodyOf<{ parent_id: string }>(c)).parent_id)
    return ok({ success: true })
  })
