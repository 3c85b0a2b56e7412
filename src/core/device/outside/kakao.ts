import { initializeKakaoSDK } from '@react-native-kakao/core'
import { isKakaoTalkLoginAvailable, login } from '@react-native-kakao/user'
import { rememberPlace } from '@/core/navigation/navigation'
import type { SocialSignIn } from './signIn'

const ready = initializeKakaoSDK(process.env.EXPO_PUBLIC_KAKAO_APP_KEY ?? '')

/** The user's own answer, in KakaoTalk or on Kakao's page. */
const isRefused = (error: unknown) => ['Cancelled', 'AccessDenied'].includes(Object(error).code)

/** KakaoTalk can't let in whoever has no account in it. Kakao's page asks for one. */
async function logIn() {
  const isSamePlace = rememberPlace()
  try {
    return await login()
  } catch (error) {
    if (isRefused(error) || !(await isKakaoTalkLoginAvailable()) || !isSamePlace()) throw error
    return login({ useKakaoAccountLogin: true })
  }
}

export const kakao: SocialSignIn = {
  endSession: async () => {},
  async signIn() {
    await ready
    const { accessToken } = await logIn()
    return { token: accessToken }
  },
}
