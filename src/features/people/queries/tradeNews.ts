import { queryOptions } from '@tanstack/react-query'
import { dataOr, successOnly, type About } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { sendOnce, useIsAnyUnderWay, useIsUnderWay } from '@/core/session/sendOnce'
import { ofUser } from '@/core/session/userQuery'
import { getMessage } from '@/i18n/getMessage'
import {
  apiEditNotification,
  apiGetMyfollowing,
  type FollowingNotificationRecord,
} from '../api/tradeNews'
import { patchProfileOther } from './profileOther'

const newsListOf = (userId: string) =>
  queryOptions({
    queryKey: ['tradeNews', userId],
    ...ofUser(userId, () => dataOr(apiGetMyfollowing(), [])),
    // Each opening loads it anew; until then it only changes by what the user does.
    staleTime: Infinity,
    gcTime: 0,
  })

/** Everybody whom the user follows, each with whether the user hears of their trades. */
export const useNewsList = () => useLoad(newsListOf(useSignedInId()))

/** Says in the list of whom the user hears from now on. */
const showNews = (
  userId: string,
  receive_notification: boolean,
  isMeant: (record: FollowingNotificationRecord) => boolean,
) =>
  patch<FollowingNotificationRecord[]>(newsListOf(userId).queryKey, list =>
    list?.map(record => (isMeant(record) ? { ...record, receive_notification } : record)),
  )

const aboutNews = (name?: string): About => ({
  name,
  place: getMessage('SettingsNotification.SettingsNotificationTrading.title'),
})

const NEWS = 'news of '
const EVERYBODY = `${NEWS}everybody`
const newsOf = (id: string) => `${NEWS}${id}`

export const useIsNewsUnderWay = (id: string) => useIsUnderWay(newsOf(id))
export const useIsAllNewsUnderWay = () => useIsUnderWay(EVERYBODY)
/** Whether the news of anybody are being switched, or those of everybody. */
export const useIsAnyNewsUnderWay = () => useIsAnyUnderWay(NEWS)

/** Begins or ends the news of a followed user's trades. */
export const switchNews = (id: string, receive_notification: boolean, name?: string) =>
  sendOnce({
    what: newsOf(id),
    isToggle: true,
    about: aboutNews(name),
    call: () => successOnly(apiEditNotification({ user_id: id, receive_notification })),
    look: async userId =>
      (await askOnce(newsListOf(userId)))?.some(
        record => record.user_id === id && record.receive_notification === receive_notification,
      ),
    apply(userId) {
      patchProfileOther(id, userId, { is_receive_notification: receive_notification })
      showNews(userId, receive_notification, record => record.user_id === id)
    },
  })

/** Ends the news of everybody's trades. */
export const switchAllNewsOff = () =>
  sendOnce({
    what: EVERYBODY,
    about: aboutNews(),
    call: () =>
      successOnly(apiEditNotification({ user_id: '', receive_notification: false, all: true })),
    look: async userId =>
      (await askOnce(newsListOf(userId)))?.every(record => !record.receive_notification),
    apply(userId) {
      showNews(userId, false, () => true)
      void queryClient.invalidateQueries({ queryKey: QueryCacheKeys.profileOther.keyId })
    },
  })
