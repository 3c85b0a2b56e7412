import { NoAnswerError } from '@/core/http/client'
import { setCurrentUser } from './currentUser'
import { keptOfUser } from './userQuery'

test("what belongs to one user is never asked for with another's token", async () => {
  const load = jest.fn(async () => 'data')
  const { queryFn, retry } = keptOfUser('ann', load)
  setCurrentUser({ id: 'ben', accessToken: 'ben-1' })
  const failure = await queryFn().catch((error: Error) => error)
  expect(load).not.toHaveBeenCalled()
  expect(retry(0, failure as Error)).toBe(false)
  expect(retry(1000, new NoAnswerError())).toBe(true)

  setCurrentUser({ id: 'ann', accessToken: 'ann-1' })
  expect(await queryFn()).toBe('data')
})
