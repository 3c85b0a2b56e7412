import { appleAuthAndroid } from '@invertase/react-native-apple-authentication'
import { uuid } from '../randomId'
import type { SocialSignIn } from './signIn'

const isClosed = (error: unknown) =>
  Object(error).code === appleAuthAndroid.Error.SIGNIN_CANCELLED ||
  Object(error).message === appleAuthAndroid.Error.SIGNIN_CANCELLED

export const apple: SocialSignIn = {
  // Apple's page asks who signs in each time.
  endSession: async () => {},
  async signIn() {
    appleAuthAndroid.configure({
      clientId: process.env.EXPO_PUBLIC_APPLE_SERVICE_ID ?? '',
      redirectUri: process.env.EXPO_PUBLIC_APPLE_REDIRECT_URL ?? '',
      responseType: appleAuthAndroid.ResponseType.ALL,
      scope: appleAuthAndroid.Scope.ALL,
      nonce: uuid(),
      state: uuid(),
    })
    try {
      const { id_token: token, code } = await appleAuthAndroid.signIn()
      return { token, code }
    } catch (error) {
      if (isClosed(error)) return undefined
      throw error
    }
  },
}
