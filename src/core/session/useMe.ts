import { queryOptions, useQuery } from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import { getAPIEndPoint } from '@/core/http/endPoint'
import { quietDataOrThrow, refusalOf } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { reload } from '@/core/query/reload'
import { useLoadOf } from '@/core/query/useLoad'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { signedInId, useSignedInId, useUserKey } from './currentUser'
import { isDeleted, leaveEndedSession } from './endedSession'
import { apiFetchMe, type MeRecord } from './me'
import { keptOfUser } from './userQuery'

export function meOf(userId: string) {
  const queryKey = QueryCacheKeys.mine.getMe(userId)
  const kept = keptOfUser(userId, async () => {
    // By the time of the answer it may be another one.
    const server = getAPIEndPoint()
    try {
      // An empty answer says nothing new.
      return (
        (await quietDataOrThrow(apiFetchMe())) ?? queryClient.getQueryData<MeRecord>(queryKey) ?? {}
      )
    } catch (error) {
      leaveEndedSession(userId, refusalOf(error), server)
      throw error
    }
  })
  return queryOptions({
    queryKey,
    ...kept,
    retry: (failures, error) => !isDeleted(refusalOf(error)) && kept.retry(failures, error),
    refetchInterval: 3 * MINUTE,
  })
}

/** Loads the current user again; worth waiting for, since it always settles. */
export const reloadMe = () => reload(meOf(signedInId()))

/** Shows what the server has changed of a user, if they have been loaded. */
export const patchMe = (userId: string, change: MeRecord) =>
  patch<MeRecord>(QueryCacheKeys.mine.getMe(userId), me => me && { ...me, ...change })

/** How a user is called in the language of the app. */
export function nameOf({ nicknames, name }: MeRecord) {
  const language = currentLanguageCode()
  return nicknames?.find(entry => entry.language === language)?.nickname ?? name
}

/** The signed-in user. Screens that show changes as they happen ask for them faster. */
export function useMe(fast = false, faster = false) {
  const { isLogin, isMe } = useUserKey()
  const options = meOf(useSignedInId())
  const query = useQuery({
    ...options,
    refetchInterval: fast ? (faster ? 30 * SECOND : MINUTE) : options.refetchInterval,
  })
  const { data: me, isLoading, isFetching } = query
  const may = (...permissions: string[]) =>
    permissions.some(permission => me?.permissions?.includes(permission))
  return {
    ...useLoadOf(options, query),
    me,
    isLoading,
    isFetching,
    isLogin,
    isMe,
    isManager: () => may('god_mode'),
    isDeveloper: () => may('god_mode', 'dev'),
    getName: () => nameOf(me ?? {}),
  }
}
