import { SCREEN } from '@/app/routes'
import { PRODUCTION_API_URL } from '@/core/config/constants'
import { Alert } from '@/core/feedback/Alert'
import { textAbout } from '@/core/feedback/tellOfSuccess'
import { ApiStatus, type ApiError } from '@/core/http/api'
import { httpClient } from '@/core/http/client'
import { isTokenRefused } from '@/core/http/results'
import { navigate } from '@/core/navigation/navigation'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { getMessage } from '@/i18n/getMessage'
import { accountOf } from './accounts'
import { currentToken, signedInId } from './currentUser'
import { logoutEndedUser } from './signInOut'

export const isDeleted = ({ status }: ApiError = {}) => status === ApiStatus.UserDeleted

// A developer's other server doesn't know the token, which is good all the same.
const hasEnded = (refusal?: ApiError, server?: string) =>
  isTokenRefused(refusal) && server === PRODUCTION_API_URL

/** Signs out a user whose own record this server refuses for good, and tells them why. */
export function leaveEndedSession(userId: string, refusal?: ApiError, server?: string) {
  if (!isDeleted(refusal) && !hasEnded(refusal, server)) return
  const isInFront = userId === signedInId()
  const email = accountOf(userId)?.email
  logoutEndedUser(userId, isDeleted(refusal))
  if (!isInFront) return
  if (!isDeleted(refusal)) navigate(SCREEN.Login)
  void Alert.isMounted.then(() =>
    Alert.show({
      pageName: isDeleted(refusal) ? 'session_deleted' : 'session_ended',
      title: getMessage('info.title'),
      message: isDeleted(refusal)
        ? // The next account is in view by now.
          textAbout(getMessage('error.code.5013'), email)
        : getMessage('error.session.ended', { account: email || 'Quillorn' }),
    }),
  )
}

// Whichever call finds out first, the user's own record settles whether the session has ended.
httpClient.intercept(({ request, response }) => {
  const token = currentToken()
  if (!token || request.headers?.['access-token'] !== token) return
  if (request.url.endsWith('/me') || !isTokenRefused(Object(response?.body))) return
  const queryKey = QueryCacheKeys.mine.getMe(signedInId())
  void queryClient.refetchQueries({ queryKey, type: 'active' }, { cancelRefetch: false })
})
