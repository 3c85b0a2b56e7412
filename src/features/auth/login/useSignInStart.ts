import { SCREEN } from '@/app/routes'
import { maskSecrets } from '@/core/device/maskSecrets'
import { socialSignIn } from '@/core/device/socialSignIn'
import { getExchange } from '@/core/exchanges/exchanges'
import { Alert } from '@/core/feedback/Alert'
import { openAuthorizationPage } from '@/core/links/openAuthorizationPage'
import { navigate } from '@/core/navigation/navigation'
import { LoginNetwork } from '@/core/session/signIn'
import { sendEvent, sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { useSignIn } from './useSignIn'

export type SignInMethod =
  'google' | 'binance' | 'okex' | 'email' | 'apple' | 'kakao' | 'coinbase' | 'facebook'

type SocialNetwork =
  LoginNetwork.Gmail | LoginNetwork.Apple | LoginNetwork.KakaoTalk | LoginNetwork.Facebook

/** The exchange's page takes over from here; a link leads back to the app and ends the sign-in. */
function startAtExchange(exchange: 'binance' | 'okex' | 'coinbase') {
  const sns = exchange === 'okex' ? LoginNetwork.OKX : exchange
  sendEvent('login__sns_login', { item: sns })
  const page = getExchange(exchange)?.oauth_login_link
  if (page) {
    const msg = exchange === 'coinbase' ? 'auth_link' : 'oauth_link'
    sendEventProcess('login__sns_login_request_by_oauth_link', { sns, msg })
    void openAuthorizationPage('login', exchange, page)
  } else {
    const msg = 'no_oauth_link'
    sendEventError('login__sns_login_request_fail_by_oauth_link', { sns, msg })
  }
}

function startWithEmail() {
  sendEvent('login__email_login')
  navigate(SCREEN.EmailConfirm)
}

/** What a press on the button of a method does; `social` is the method's name on the button. */
export function useSignInStart(method: SignInMethod, social: string) {
  const { handleNetworkLogin } = useSignIn()

  const startWith = async (network: SocialNetwork, endsSession = false) => {
    sendEvent('login__sns_login', { item: network })
    const provider = socialSignIn[network]
    if (!provider) {
      const message = getMessage('Auth.Login.social.unavailable', { social })
      return Alert.show({ pageName: 'Social Sign-in Unavailable', message })
    }
    try {
      if (endsSession) await provider.endSession()
      const grant = await provider.signIn()
      if (!grant) return
      const { token = '', code } = grant
      if (!token && !code) {
        const msg = 'no_token'
        return sendEventError('login__sns_login_fail_get_token', { sns: network, msg })
      }
      sendEventProcess('login__sns_login_get_token', { item: network })
      await handleNetworkLogin(network, token, code)
    } catch (error) {
      // The provider's own window has told the user why. Whoever set the provider up finds it in the log.
      console.warn(`Signing in with ${social} ended:`, maskSecrets(error))
    }
  }

  const starts: Record<SignInMethod, () => void> = {
    google: () => startWith(LoginNetwork.Gmail, true),
    binance: () => startAtExchange('binance'),
    okex: () => startAtExchange('okex'),
    email: startWithEmail,
    apple: () => startWith(LoginNetwork.Apple),
    kakao: () => startWith(LoginNetwork.KakaoTalk),
    coinbase: () => startAtExchange('coinbase'),
    facebook: () => startWith(LoginNetwork.Facebook, true),
  }
  return starts[method]
}
