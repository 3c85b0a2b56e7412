import { AccessToken, LoginManager, Settings } from 'react-native-fbsdk-next'
import type { SocialSignIn } from './signIn'

Settings.initializeSDK()

export const facebook: SocialSignIn = {
  endSession: async () => LoginManager.logOut(),
  async signIn() {
    await LoginManager.logInWithPermissions([])
    // Who closed the window has no token either.
    return { token: (await AccessToken.getCurrentAccessToken())?.accessToken }
  },
}
