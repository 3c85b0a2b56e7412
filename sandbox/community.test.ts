import { useSandbox } from './testing'

const { ask, data, reset, signIn } = useSandbox()
beforeEach(reset)

const feed = (kind: string, channel: string, cursor: string | number = '', token?: string) =>
  data(`GET /feed/${kind}?${new URLSearchParams({ c: channel, n: String(cursor) })}`, { token })

async function allOf(kind: string, channel: string, token?: string) {
  const pages = [await feed(kind, channel, '', token)]
  while (pages.at(-1).next) pages.push(await feed(kind, channel, pages.at(-1).next, token))
  return pages
}

test('a feed gives each post of its channel once, and ends', async () => {
  const english = await allOf('all', 'en')
  const ids = english.flatMap(page => page.data.map(({ id }: { id: string }) => id))
  expect([ids.length, new Set(ids).size, english.at(-1).next]).toEqual([1000, 1000, ''])
  expect(english[2].data.every((post: { user_id: string }) => post.user_id === '77')).toBe(true)

  const token = await signIn('trader@example.com')
  const followed = await allOf('subscribed', 'en', token)
  expect(followed.at(-1).next).toBe(0)
  expect(followed[0].data).toContainEqual(expect.objectContaining({ id: 'for-followers' }))
})

test.each([
  ['en', 80],
  ['ko', 45],
])('whoever scrolls through the feed (%s) reads nothing twice', async (channel, count) => {
  const pages = [await feed('all', channel)]
  while (pages.length * 20 < count) pages.push(await feed('all', channel, pages.at(-1).next))
  const texts = pages
    .flatMap(page =>
      page.data.map(({ title, content }: Record<string, string>) => title ?? content),
    )
    .slice(0, count)
  expect([texts.length, new Set(texts).size]).toEqual([count, count])
})

test('a post that comes with a picture has one', async () => {
  const pages = await Promise.all(['en', 'ko'].map(channel => feed('all', channel)))
  const pictures: string[] = pages.flatMap(({ data }) => data).flatMap(({ images }) => images)
  expect(pictures.length).toBeGreaterThan(2)
  const answers = await Promise.all(pictures.map(picture => fetch(picture)))
  const missing = answers.filter(({ ok }) => !ok).map(({ url }) => url)
  expect(missing).toEqual([])
})

test('what is written, changed and liked shows to its viewers as it should', async () => {
  const [token, other] = [await signIn('trader@example.com'), await signIn('second@example.com')]
  const written = { title: 'Hello', content: 'there', visibility: 1, channel: 'en' }
  const { post } = await data('POST /post', { body: written, token })
  await data('POST /like', { body: { parent_id: post.id }, token: other })
  const seenBy = async (viewer: string) => {
    const { is_liked, likes_count } = await data(`GET /post/${post.id}`, { token: viewer })
    return [is_liked, likes_count]
  }
  expect([await seenBy(other), await seenBy(token)]).toEqual([
    [true, 1],
    [false, 1],
  ])

  await ask('POST /epost', { body: { id: post.id, content: 'only this', visibility: 0 }, token })
  expect(await data(`GET /post/${post.id}`, { token })).not.toHaveProperty('title')
  expect(await ask(`GET /post/${post.id}`, { token: other })).toMatchObject({ status: 5024 })
})

test('the first post of a day earns points, and so do the first five likes', async () => {
  const token = await signIn('trader@example.com')
  const pointsFor = async (address: string, body: object) => {
    const { point } = await data(address, { body, token })
    return point
  }
  const write = () => pointsFor('POST /post', { content: 'Hello' })
  expect([await write(), await write()]).toEqual([5, undefined])

  const liked = [
    'busy',
    'busy',
    'busy-c1',
    'long',
    'four-lines',
    'five-lines',
    'ribbon',
    'gone-picture',
  ]
  const given = []
  for (const id of liked) given.push(await pointsFor('POST /like', { parent_id: id }))
  expect(given).toEqual([1, undefined, undefined, 1, 1, 1, 1, undefined])

  const { current_point, missions } = await data('GET /point', { token })
  expect(current_point).toBe(1260)
  expect(missions.find(({ id }: { id: number }) => id === 27).eligibility).toEqual({
    can_receive: false,
    mission_data: { total: 5, count: 5 },
  })
})

test.each([
  ['a guest who writes', 'POST /post', { content: 'Hi' }, false, 5001],
  ['a post without title and text', 'POST /post', { images: ['a'] }, true, 5004],
  ['six pictures', 'POST /post', { content: 'Hi', images: Array(6).fill('a') }, true, 5000],
  ['a long text', 'POST /post', { content: 'a'.repeat(2001) }, true, 5000],
  ['what is gone', 'POST /like', { parent_id: 'nowhere' }, true, 5014],
  ['a post by somebody else', 'POST /epost', { id: '7', content: 'Hi' }, true, 5024],
])('%s is refused', async (_case, address, body, isSignedIn, status) => {
  const token = isSignedIn ? await signIn('trader@example.com') : undefined
  expect(await ask(address, { body, token })).toMatchObject({ status })
})

test('a comment is filed under its post, a reply under its comment', async () => {
  expect(await data('GET /comments/7-c2')).toHaveLength(40)
  const token = await signIn('trader@example.com')
  const counts = (await data('GET /comments/7')).map(
    ({ comments_count }: { comments_count: number }) => comments_count,
  )
  expect(counts).toEqual([0, 1, 40])
  const [first] = await data('GET /comments/7')
  const body = { parent_id: first.id, content: 'Yes', mention_user_id: first.user_id }
  const { comment } = await data('POST /comment', { body, token })
  expect(comment).toMatchObject({ parent_id: first.id, content: 'Yes' })
  expect(await data(`GET /comments/${first.id}`)).toHaveLength(1)
  await ask(`DELETE /comment/${comment.id}`, { token })
  expect(await data(`GET /comments/${first.id}`)).toEqual([])
})
