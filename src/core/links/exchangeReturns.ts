import { SCREEN } from '@/app/routes'
import { tellOfNewKey } from '@/core/exchanges/aboutKey'
import { apiPostRegisterApiKey } from '@/core/exchanges/apiKeys'
import { registerMadeKey } from '@/core/exchanges/registerKey'
import { Alert } from '@/core/feedback/Alert'
import { infoAlert } from '@/core/feedback/infoAlert'
import { showLastingToast, showToast } from '@/core/feedback/showToast'
import { reasonOf, tellOfFailure } from '@/core/http/results'
import { leaveKeyRegistration } from '@/core/navigation/leaveKeyRegistration'
import {
  isLoginInView,
  navigate,
  navigateAfterLogin,
  navigationRef,
  rememberPlace,
} from '@/core/navigation/navigation'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import {
  apiSignInFastExchange,
  apiSignInNetwork,
  LoginNetwork,
  signedInUser,
} from '@/core/session/signIn'
import {
  addAccountListForOutsideComponent,
  loginForOutsideComponent,
  signInUnseen,
} from '@/core/session/signInOut'
import { switchToAccount } from '@/core/session/switchToAccount'
import { sendEventError, sendEventProcess } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { endExchangeFlow, type ExchangePurpose } from './exchangeFlows'
import type { LinkQuery } from './parseDeeplink'

const signInCalls = {
  [LoginNetwork.Binance]: (code: string) =>
    apiSignInFastExchange(LoginNetwork.Binance, code, 'qor://login/binance'),
  [LoginNetwork.OKX]: (code: string) =>
    apiSignInFastExchange(LoginNetwork.OKX, code, 'qor://login/okx'),
  [LoginNetwork.Coinbase]: (code: string) => apiSignInNetwork(LoginNetwork.Coinbase, '', code),
}

type ExchangeNetwork = keyof typeof signInCalls

const failureEvents = {
  login: 'login__sns_login_fail_get_token',
  register: 'api_create__register_fail',
}

/**
 * Takes the code with which an exchange sends the user back. Anyone can make such a link, and with it
 * sign the user in as somebody else: so only the answer to a page that was opened here counts.
 */
export function takeExchangeReturn(
  purpose: ExchangePurpose,
  network: ExchangeNetwork,
  query: LinkQuery,
) {
  const exchange = network === LoginNetwork.OKX ? 'okex' : network
  const flow = endExchangeFlow(purpose, exchange, query.get('state'))
  const code = query.get('code')
  const isLate = flow?.hasRunOut
  if (!code || !flow || isLate || (purpose === 'register' && !isCurrentAgain(flow.userId))) {
    if (code && isLate) tellOfLateReturn()
    const msg = code ? 'unknown_state' : 'no_token'
    sendEventError(failureEvents[purpose], { sns: network, msg })
    return false
  }
  if (purpose === 'login') void signIn(network, code)
  else if (network === LoginNetwork.Coinbase) void handleCoinbaseApiConnect(code)
  else navigate(SCREEN.ApiCreateContainer, { exchange, code })
  return true
}

/** The app may have ended meanwhile, and has only begun to be drawn. */
const tellOfLateReturn = () =>
  void Alert.isMounted.then(() => infoAlert('exchange_return_late', getMessage('Auth.Login.late')))

/** A key is for the account that asked for it, though a notification may have switched to another since. */
const isCurrentAgain = (userId: string) => userId === signedInId() || switchToAccount(userId)

async function signIn(network: ExchangeNetwork, code: string) {
  const isSameUser = rememberUser()
  const isSamePlace = rememberPlace()
  const endToast = showLastingToast(getMessage('Auth.Login.loading'))
  try {
    const { id, accessToken, isFirst } = await signedInUser(signInCalls[network](code))
    sendEventProcess('login__success_network_login', { network, id })
    // Another account may have signed in there meanwhile, and be about to choose its name.
    const isAwaited = isSamePlace() || (isSameUser() && isLoginInView())
    if (!isAwaited) return signInUnseen({ id, accessToken })
    addAccountListForOutsideComponent({ id, accessToken })
    loginForOutsideComponent({ id, accessToken })
    if (isFirst) navigate(SCREEN.AddNickname, { isNetwork: true })
    else navigateAfterLogin()
  } catch (failure) {
    sendEventError('login__fail_network_login', { network, error: reasonOf(failure) })
    tellOfFailure(failure)
  } finally {
    endToast()
  }
}

async function handleCoinbaseApiConnect(code: string) {
  const exchange = 'coinbase'
  const isSameUser = rememberUser()
  const isSamePlace = rememberPlace()
  // The page that led to the exchange says so by itself.
  if (navigationRef.getCurrentRoute()?.name !== SCREEN.ApiCreateSelect) {
    showToast({ text: getMessage('ApiList.ApiCheck.loading.desc') })
  }
  const answer = await registerMadeKey(exchange, () =>
    apiPostRegisterApiKey({ exchange, accessKey: code }),
  )
  if (!answer) return
  // Whoever has gone elsewhere meanwhile stays there, and hears of it.
  if (!isSamePlace() || !isSameUser()) return tellOfNewKey({ exchange })
  leaveKeyRegistration(true)
  navigate(SCREEN.ApiList)
}
