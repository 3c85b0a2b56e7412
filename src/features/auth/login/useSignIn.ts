import { SCREEN } from '@/app/routes'
import { reasonOf, tellOfFailure } from '@/core/http/results'
import { isLoginInView, navigate, navigateAfterLogin } from '@/core/navigation/navigation'
import type { UserKey } from '@/core/session/currentUser'
import { apiSignInNetwork, type LoginNetwork, signedInUser } from '@/core/session/signIn'
import { signInUnseen, useLogin } from '@/core/session/signInOut'
import { sendEventError, sendEventProcess } from '@/core/telemetry/events'

export function useSignIn() {
  const { onLogin } = useLogin()

  /** Makes the account current and leaves the log-in; a new one of another service gets its nickname first. */
  const handleSuccessSign = (account: UserKey, isNew = false, network?: LoginNetwork) => {
    if (!isLoginInView()) return signInUnseen(account)
    onLogin(account)
    if (isNew && network) navigate(SCREEN.AddNickname, { isNetwork: true })
    else navigateAfterLogin()
  }

  /** Signs in with what another service vouches for: its token, or a code that the server redeems there. */
  const handleNetworkLogin = async (network: LoginNetwork, accessToken: string, code = '') => {
    try {
      const { isFirst, ...account } = await signedInUser(
        apiSignInNetwork(network, accessToken, code),
      )
      sendEventProcess('login__success_network_login', { network, id: account.id })
      handleSuccessSign(account, isFirst, network)
    } catch (failure) {
      sendEventError('login__fail_network_login', { network, error: reasonOf(failure) })
      tellOfFailure(failure)
    }
  }

  return { handleNetworkLogin, handleSuccessSign }
}
