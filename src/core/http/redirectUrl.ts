import { PUBLIC_WEB_URL } from '@/core/config/constants'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { apiPostRefreshToken } from './api'
import { apiErrorAlert } from './apiErrorAlert'

/** The address of a page of the web site, in the app's language. */
export const webPage = (path: string) => `${PUBLIC_WEB_URL}/${currentLanguageCode()}${path}`

async function freshToken() {
  const [data, error] = await apiPostRefreshToken()
  const token = data?.refresh_token
  // The page will ask who the user is, which needs a reason: a failed server has no words for it.
  if (!token) apiErrorAlert(error ?? {})
  return token
}

// The answers below sign their holder in: they are opened at once, never kept and never logged.

/** The address of a page of the web site that knows the current user; the plain page without a token. */
export async function getRedirectURL(path: string, id = '') {
  const page = webPage(`/middleware/${path}/`)
  const token = path && (await freshToken())
  return token ? `${page}${encodeURIComponent(token)}?id=${encodeURIComponent(id)}` : page
}

export async function getPointRedirectURL(userId = '') {
  const page = webPage('/account/point')
  const token = await freshToken()
  return token
    ? `${page}?id=${encodeURIComponent(token)}&user_id=${encodeURIComponent(userId)}`
    : page
}
