import { apiGet, apiPost, type ApiResult } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'
import { ApiFailure, quietDataOrThrow } from '@/core/http/results'
import type { UserKey } from './currentUser'

/** How an account signs in. */
export enum LoginNetwork {
  Facebook = 'facebook',
  Apple = 'apple',
  Gmail = 'gmail',
  Email = 'email',
  KakaoTalk = 'kakaotalk',
  Coinbase = 'coinbase',
  Binance = 'binance',
  OKX = 'okx',
}

export type SignInResult = {
  user_id: string
  access_token: string
  /** A new account, which goes on to choose its nickname. */
  is_first?: boolean
  success?: boolean
}

export type EmailCheckResult = { is_new_user: boolean; has_password: boolean }

/** Whom an answer signs in. Half an answer signs nobody in, and is raised like a failed server. */
export async function signedInUser(
  call: Promise<ApiResult<SignInResult>>,
): Promise<UserKey & { isFirst: boolean }> {
  const {
    user_id: id,
    access_token: accessToken,
    is_first: isFirst = false,
    success,
  } = (await quietDataOrThrow(call)) ?? {}
  if (!id || !accessToken || success === false) throw new ApiFailure()
  return { id, accessToken, isFirst }
}

/** A password signs in, a mailed code signs in too, and a code with a nickname registers. */
export const apiSignInEmail = (email: string, password?: string, code?: string, name?: string) =>
  apiPost<SignInResult>('/signin/email', { email, name, password, code })

export const apiSignInNetwork = (network: LoginNetwork, accessToken: string, code = '') =>
  apiPost<SignInResult>(`/signin/${network}`, { access_token: accessToken, code })

export const apiSignInFastExchange = (
  network: LoginNetwork.Binance | LoginNetwork.OKX,
  code: string,
  redirectUrl: string,
) => apiPost<SignInResult>(`/signin/${network}`, { code, redirect_url: redirectUrl })

export const apiSignInEmailCheck = (email: string) =>
  apiPost<EmailCheckResult>('/signin/email-check', { email })

export const apiSignInSendCode = (email: string) => apiPost('/signin/code', { email })

export const apiGetResetPasswordCode = (email: string) =>
  apiGet(`/password/reset/${pathValue(email)}`)

export const apiResetPasswordCodeCheck = (code: string, email: string) =>
  apiPost<{ success: boolean }>('/password/reset/check', { code, email })

/** Belongs to whoever holds the code, so it never carries the token of the current user. */
export const apiResetPassword = (code: string, email: string, password: string) =>
  apiPost<SignInResult>('/password/reset', { code, email, password }, '-')

export const apiGetUserNameCheck = (nickname: string) =>
  apiGet<{ can_use: boolean }>(`/username/${pathValue(nickname)}`)

export const apiGetReferralCodeCheck = (code: string) =>
  apiGet<{ is_valid: boolean }>(`/user/referral/check/${pathValue(code)}`)
