import type { analyticsAt as Analytics } from './analytics'

type Sent = {
  api_key?: string
  events: { event_type: string; insert_id: string; user_id?: string }[]
}

const sent: Sent[] = []
let status = 200
let headers: unknown[] = []

const start = async () => {
  let started: typeof Analytics | undefined
  await jest.isolateModulesAsync(async () => {
    started = (await import('./analytics')).analyticsAt
  })
  // The platform's own comes with the first module.
  globalThis.fetch = jest.fn(async (_url, { body, headers: own }) => {
    sent.push(JSON.parse(body))
    headers.push(own)
    return { status }
  }) as unknown as typeof fetch
  return started!
}

beforeEach(() => {
  jest.useFakeTimers()
  sent.length = 0
  headers = []
  status = 200
})
afterEach(() => jest.useRealTimers())

const later = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)
const namesOf = ({ events }: Sent) => events.map(({ event_type }) => event_type)

test.each([
  ['a busy service', 429, 2],
  ['a failed one', 503, 2],
  ['a refusal', 400, 1],
])('after %s (%i) the same events are sent %i times in all', async (_name, failure, times) => {
  const at = await start()
  at(1).setUserId('7')
  at(2).track('first')
  at(3).track('second')
  status = failure
  await later(11)
  status = 200
  await later(60)
  expect(sent).toHaveLength(times)
  expect(new Set(sent.map(batch => JSON.stringify(batch))).size).toBe(1)
  expect(sent[0]!.events).toMatchObject([
    { event_type: 'first', time: 2, user_id: '7' },
    { event_type: 'second', time: 3, user_id: '7' },
  ])
  expect(JSON.stringify(headers)).not.toMatch(/token/i)
})

test('who leaves is cleared under the old id, and what follows is nobody’s', async () => {
  const at = await start()
  at(1).setUserId('7')
  at(2).clear()
  at(3).track('after')
  await later(11)
  expect(namesOf(sent[0]!)).toEqual(['$identify', 'after'])
  expect(sent[0]!.events.map(({ user_id }) => user_id)).toEqual(['7', undefined])
})
