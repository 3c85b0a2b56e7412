import { useSandbox } from './testing'

const { ask, data, origin, reset, signIn } = useSandbox()
beforeEach(reset)

const dateOf = (time: number) => new Date(time).toISOString().slice(0, 10)

test('the count of unread notifications follows what is marked, one by one and all at once', async () => {
  const token = await signIn('trader@example.com')
  const count = () => data('GET /notifications/count', { token })
  const page: { _id?: string }[] = await data('GET /notification?l=35&s=0', { token })
  expect(page).toHaveLength(35)
  expect(await data('GET /notification?l=35&s=70', { token })).toHaveLength(10)
  expect(await data('GET /notification?l=35&s=80', { token })).toEqual([])
  expect(await count()).toBe(12)
  await ask(`POST /notification/${page[0]!._id}`, { token })
  expect(await count()).toBe(11)
  expect(await ask('POST /notification/n1-5-refused', { token })).toMatchObject({ status: 5000 })
  await ask('POST /notifications', { token })
  expect(await count()).toBe(0)
})

test('a notification that is a whole text comes in the language of who reads it', async () => {
  const headers = { 'access-token': await signIn('trader@example.com'), language: 'ko' }
  const answer = await fetch(`${origin()}/v3/notification`, { headers })
  const page: { type: string; data: { contents?: string } }[] = (await answer.json()).data
  expect(page.find(({ type }) => type === 'announce')?.data.contents).toMatch(/업데이트/)
})

test('the latest daily report is of today, and those of others are private', async () => {
  const token = await signIn('trader@example.com')
  const report = await data('GET /report/portfolio?id=', { token })
  expect(dateOf(report.created_at * 1000)).toBe(dateOf(Date.now()))
  expect(await data('GET /report/portfolio?id=r1-0', { token })).toEqual(report)
  expect(await ask('GET /report/portfolio?id=r5-0', { token })).toMatchObject({ status: 5024 })
  const newcomer = await signIn('first-days@example.com')
  expect(await data('GET /report/portfolio?id=', { token: newcomer })).toEqual({})
})
