import { queryClient } from '@/core/query/queryClient'
import { setCurrentUser } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { fakeService } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { saveEmail, savePhone } from './contact'
import { changePassword } from './password'

const silence = () => Promise.reject(new Error('no network'))
const told = jest.fn()
afterEach(() => queryClient.clear())

// Each of these would be refused if it were sent a second time.
test.each<[string, () => Promise<unknown>, MeRecord, boolean]>([
  [
    'an address',
    () => saveEmail('a@b.c', 'X', told),
    { email: 'a@b.c', email_confirmed: true },
    true,
  ],
  [
    'an address',
    () => saveEmail('a@b.c', 'X', told),
    { email: 'old@b.c', email_confirmed: true },
    false,
  ],
  [
    'a number',
    () => savePhone('+1555', '1', told),
    { phone: '+1555', phone_confirmed: true },
    true,
  ],
  ['a first password', () => changePassword('', 'Passw0rd', told), { has_password: true }, true],
  ['a first password', () => changePassword('', 'Passw0rd', told), { has_password: false }, false],
  [
    'another password',
    () => changePassword('old', 'Passw0rd', told),
    { has_password: true },
    false,
  ],
])('%s whose saving got no answer is looked for', async (_what, save, me, isSaved) => {
  told.mockClear()
  setCurrentUser(ann)
  fakeService({ 'POST /edit': silence, 'POST /edit/password': silence, 'GET /me': () => me })
  jest.useFakeTimers()
  const end = save()
  // Until nobody looks any more.
  await jest.advanceTimersByTimeAsync(15_000)
  jest.useRealTimers()
  expect(Boolean(await end)).toBe(isSaved)
  expect(told).toHaveBeenCalledTimes(isSaved ? 0 : 1)
})

test('after silence nobody waits for a look that can’t tell of their password', async () => {
  told.mockClear()
  setCurrentUser(ann)
  fakeService({ 'POST /edit/password': silence, 'GET /me': () => ({ has_password: true }) })
  jest.useFakeTimers()
  // The second press is for a first password, which the one before it may have set.
  for (const old of ['old', '']) {
    void changePassword(old, 'Passw0rd', told)
    await jest.advanceTimersByTimeAsync(1000)
  }
  jest.useRealTimers()
  expect(told).toHaveBeenCalledTimes(2)
})
