import { initializeKakaoSDK } from '@react-native-kakao/core'
import { login } from '@react-native-kakao/user'
import type { SocialSignIn } from './signIn'

const ready = initializeKakaoSDK(process.env.EXPO_PUBLIC_KAKAO_APP_KEY ?? '')

export const kakao: SocialSignIn = {
  endSession: async () => {},
  async signIn() {
    await ready
    const { accessToken } = await login()
    return { token: accessToken }
  },
}
