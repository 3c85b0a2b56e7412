/*
 * Checks the Google, Apple, Kakao and Facebook sign-ins with their native packages mocked: what
 * each gives when the person is let in, closes the window or meets a failure. The mocked packages
 * hand their main call on to `mockCall`, where each test puts the answer it needs before it signs
 * in. `mockOrder` gathers the sessions that were ended, and nothing empties it between tests.
 */
import { apple } from './apple'
import { facebook } from './facebook'
import { google } from './google'
import { kakao } from './kakao'
import type { SocialSignIn } from './signIn'

/**
 * Jest lifts `jest.mock` above the imports and lets its factories use outside variables whose
 * names begin with `mock`. The arrow functions there read them only when called, by which time
 * they are set.
 */
const mockCall = {
  googleSignIn: jest.fn(),
  appleSignIn: jest.fn(),
  kakaoLogin: jest.fn(),
  facebookToken: jest.fn(),
}
const mockOrder: string[] = []
let mockHasKakaoTalk = false

jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: {
    configure: () => {},
    hasPlayServices: async () => true,
    hasPreviousSignIn: () => true,
    signOut: async () => void mockOrder.push('sign out'),
    signIn: () => mockCall.googleSignIn(),
  },
}))
jest.mock('@invertase/react-native-apple-authentication', () => ({
  appleAuthAndroid: {
    configure: () => {},
    signIn: () => mockCall.appleSignIn(),
    Error: { SIGNIN_CANCELLED: 'closed' },
    Scope: {},
    ResponseType: {},
  },
}))
jest.mock('@react-native-kakao/core', () => ({ initializeKakaoSDK: async () => {} }))
jest.mock('@react-native-kakao/user', () => ({
  login: (options?: object) => mockCall.kakaoLogin(options),
  isKakaoTalkLoginAvailable: async () => mockHasKakaoTalk,
}))
jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK: () => {} },
  LoginManager: {
    logOut: () => void mockOrder.push('log out'),
    logInWithPermissions: async () => {},
  },
  AccessToken: { getCurrentAccessToken: () => mockCall.facebookToken() },
}))

const gives = (answer: unknown) => async () => answer
const raises = (error: unknown) => () => Promise.reject(error)

// An `Error` in the last place means that `signIn` must reject with that message; anything else is
// compared with what it gives. Apple's 'closed' matches the mocked `SIGNIN_CANCELLED` and gives
// nothing, while 'no' is a failure. Facebook gives an empty grant when closed, not `undefined`.
test.each<[string, SocialSignIn, keyof typeof mockCall, () => unknown, unknown]>([
  [
    'Google lets in',
    google,
    'googleSignIn',
    gives({ type: 'success', data: { idToken: 'a' } }),
    { token: 'a' },
  ],
  ['Google is closed', google, 'googleSignIn', gives({ type: 'cancelled', data: null }), undefined],
  ['Google fails', google, 'googleSignIn', raises(new Error('10')), new Error('10')],
  [
    'Apple lets in',
    apple,
    'appleSignIn',
    gives({ id_token: 'b', code: 'c' }),
    { token: 'b', code: 'c' },
  ],
  ['Apple gives a code alone', apple, 'appleSignIn', gives({ code: 'c' }), { code: 'c' }],
  ['Apple is closed', apple, 'appleSignIn', raises(new Error('closed')), undefined],
  ['Apple fails', apple, 'appleSignIn', raises(new Error('no')), new Error('no')],
  ['Kakao lets in', kakao, 'kakaoLogin', gives({ accessToken: 'd' }), { token: 'd' }],
  ['Kakao fails or is closed', kakao, 'kakaoLogin', raises(new Error('no')), new Error('no')],
  ['Facebook lets in', facebook, 'facebookToken', gives({ accessToken: 'e' }), { token: 'e' }],
  ['Facebook is closed', facebook, 'facebookToken', gives(null), {}],
])('%s', async (_name, provider, call, answer, result) => {
  mockCall[call].mockImplementation(answer)
  const signIn = provider.signIn()
  if (result instanceof Error) await expect(signIn).rejects.toEqual(result)
  else expect(await signIn).toEqual(result)
})

test('an earlier session ends, so that the person may choose another account', async () => {
  await google.endSession()
  await facebook.endSession()
  // The whole list is compared, so this also fails when a sign-in in the table above has ended a
  // session.
  expect(mockOrder).toEqual(['sign out', 'log out'])
})

test.each([
  ['without an account in KakaoTalk', 'NotSupported', true, { token: 'e' }],
  ['who closed KakaoTalk', 'Cancelled', true, undefined],
  ['who allowed nothing there', 'AccessDenied', true, undefined],
  ['without KakaoTalk, whom the page has refused already', 'NotSupported', false, undefined],
])('Kakao’s page comes second for whoever needs it: %s', async (_who, code, hasTalk, grant) => {
  mockHasKakaoTalk = hasTalk
  // Calls made by earlier tests would count in the last check, so they are dropped along with the
  // old answer.
  mockCall.kakaoLogin.mockReset()
  mockCall.kakaoLogin.mockImplementation(async options => {
    // A login without `useKakaoAccountLogin` fails with the row's code. Only 'NotSupported' with
    // KakaoTalk there leads to a second login, which has the option and gives 'e'; the other rows
    // end after one call.
    if (!options?.useKakaoAccountLogin) throw Object.assign(new Error('no'), { code })
    return { accessToken: 'e' }
  })
  expect(await kakao.signIn().catch(() => undefined)).toEqual(grant)
  expect(mockCall.kakaoLogin).toHaveBeenCalledTimes(grant ? 2 : 1)
})
