import { apiPostCheckApiKey } from '@/core/exchanges/apiKeys'
import { httpClient } from '@/core/http/client'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvRemove, kvSetObj } from '@/core/storage/store'
import { fakeService } from '@/testing/fakeService'
import { ann } from '@/testing/people'
import { currentToken } from './currentUser'
import {
  apiGetResetPasswordCode,
  apiResetPassword,
  apiSignInEmail,
  apiSignInNetwork,
  LoginNetwork,
} from './signIn'

test.each([
  [
    'a mailed code signs in without a password',
    () => apiSignInEmail('a@b.c', undefined, '123456'),
    'POST /signin/email',
    { body: { email: 'a@b.c', code: '123456' } },
  ],
  [
    'a network without a code sends an empty one',
    () => apiSignInNetwork(LoginNetwork.Gmail, 'id'),
    'POST /signin/gmail',
    { body: { access_token: 'id', code: '' } },
  ],
  [
    "a password reset never carries the current user's token",
    () => apiResetPassword('1', 'a@b.c', 'new'),
    'POST /password/reset',
    { token: '-' },
  ],
  [
    'a plus in an address stays a plus',
    () => apiGetResetPasswordCode('a+b@c.d'),
    'GET /password/reset/a+b@c.d',
    {},
  ],
  [
    'a key is sent without what was not entered',
    () => apiPostCheckApiKey({ exchange: 'binance', name: '', accessKey: 'a' }),
    'POST /key/check',
    { body: { exchange: 'binance', name: '', access_key: 'a' } },
  ],
])('%s', async (_rule, send, call, request) => {
  const { seen } = fakeService()
  httpClient.setHeader('access-token', currentToken)
  kvSetObj(StorageKeys.UserKey, ann)
  await send()
  kvRemove(StorageKeys.UserKey)
  expect(seen).toMatchObject([{ call, ...request }])
  if ('body' in request) expect(seen[0]?.body).toEqual(request.body)
})
