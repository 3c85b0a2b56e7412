import { useSandbox } from './testing'

const { call, data, ask, origin, reset, signIn } = useSandbox()

test('announcements are paged by the time that orders them, until a page is empty', async () => {
  const lengths = []
  let before = '0'
  for (let page = 0; page < 6; page += 1) {
    const query = new URLSearchParams({ category: 'announcement', before, page_size: '10' })
    const posts: { important_at: string }[] = await data(`GET /official/posts?${query}`)
    lengths.push(posts.length)
    before = posts.at(-1)?.important_at ?? before
  }
  expect(lengths).toEqual([10, 10, 10, 10, 5, 0])
  expect(before).toContain('+09:00')
  expect(await ask(`GET /official/posts?before=${before}`)).toMatchObject({ status: 5000 })
})

test('a headline leads to its article, in the language of who reads it', async () => {
  const answer = await fetch(`${origin()}/v3/hub/live`, { headers: { language: 'ko' } })
  const [{ title, content, link }] = (await answer.json()).data
  const article = await (await fetch(link)).text()
  expect(article).toContain(title)
  for (const paragraph of content.split('\n\n')) expect(article).toContain(paragraph)
})

test('an alarm rings once its price has been set to its target', async () => {
  const token = await signIn('second@example.com')
  const alarm = { exchange: 'okex', symbol: 'BTC-USDT', action: 'below', price: 60_000 }
  await ask('POST /pricealarm', { token, body: alarm })
  const isActive = async () => (await data('GET /pricealarm', { token }))[0].is_active
  const cost = (price: number) => call('POST /__sandbox/prices', { body: { ...alarm, price } })
  await cost(60_001)
  expect(await isActive()).toBe(true)
  await cost(60_000)
  expect(await isActive()).toBe(false)
  await reset()
})
