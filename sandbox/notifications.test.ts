import { useSandbox } from './testing'

const { ask, data, origin, reset, signIn } = useSandbox()
beforeEach(reset)

const dateOf = (time: number) => new Date(time).toISOString().slice(0, 10)

test('the count of unread notifications follows what is marked, one by one and all at once', async () => {
  const token = await signIn('trader@example.com')
  const count = () => data('GET /notifications/count', { token })
  const page: { _id?: string }[] = await data('GET /notification?l=35&s=0', { token })
  expect(page).toHaveLength(35)
  expect(await data('GET /notification?l=35&s=35', { token })).toHaveLength(35)
  expect(await data('GET /notification?l=35&s=700', { token })).toEqual([])
  expect(await count()).toBe(15)
  await ask(`POST /notification/${page[0]!._id}`, { token })
  expect(await count()).toBe(14)
  expect(await ask('POST /notification/n1-2-refused', { token })).toMatchObject({ status: 5000 })
  await ask('POST /notifications', { token })
  expect(await count()).toBe(0)
})

test('a notification tells what stands in the records: a comment, and a trade', async () => {
  const token = await signIn('trader@example.com')
  const page: { type: string; created_at: number; deep_link: string; data: object }[] = await data(
    'GET /notification?l=35&s=0',
    { token },
  )
  const comment = page.find(({ type }) => type === 'comment')!
  const [, postId] = /id=(.+)/.exec(comment.deep_link)!
  expect(await data(`GET /comments/${postId}`, { token })).toContainEqual(
    expect.objectContaining({ created_at: comment.created_at }),
  )
  const trade = page.find(({ type }) => type === 'orders')!
  const history = await data(`GET /history/1?ld=${trade.created_at + 1}&t=`, { token })
  expect(history[0]).toMatchObject({ created_at: trade.created_at })
  expect(trade.data).toMatchObject({
    amount: history[0].amount,
    symbol: history[0].normalized_symbol,
  })
})

test('a notification that is a whole text comes in the language of who reads it', async () => {
  const headers = { 'access-token': await signIn('trader@example.com'), language: 'ko' }
  const answer = await fetch(`${origin()}/v3/notification`, { headers })
  const page: { type: string; data: { contents?: string } }[] = (await answer.json()).data
  expect(page.find(({ type }) => type === 'announce')?.data.contents).toMatch(/점검/)
})

test('a daily report tells what the day before it has brought, the latest of today, and strangers see none', async () => {
  const token = await signIn('trader@example.com')
  const report = await data('GET /report/portfolio?id=', { token })
  expect(dateOf(report.created_at * 1000)).toBe(dateOf(Date.now()))
  expect(await data('GET /report/portfolio?id=r1-0', { token })).toEqual(report)
  expect(await ask('GET /report/portfolio?id=r5-0', { token })).toMatchObject({ status: 5024 })
  const [, yesterday] = await data('GET /user/earn/daily/1?limit=2', { token })
  expect(report.earning).toBe(yesterday.earning)
  const newcomer = await signIn('first-days@example.com')
  expect(await data('GET /report/portfolio?id=', { token: newcomer })).toEqual({})
})
