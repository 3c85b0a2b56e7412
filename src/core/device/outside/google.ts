import { GoogleSignin } from '@react-native-google-signin/google-signin'
import type { SocialSignIn } from './signIn'

GoogleSignin.configure({ webClientId: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID })

export const google: SocialSignIn = {
  async endSession() {
    await GoogleSignin.hasPlayServices()
    if (GoogleSignin.hasPreviousSignIn()) await GoogleSignin.signOut()
  },
  async signIn() {
    const { type, data } = await GoogleSignin.signIn()
    return type === 'success' ? { token: data.idToken ?? undefined } : undefined
  },
}
