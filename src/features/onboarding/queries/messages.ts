import { queryOptions, useQuery } from '@tanstack/react-query'
import { quietDataOrThrow } from '@/core/http/results'
import { useSignedInId } from '@/core/session/currentUser'
import { keptOfUser } from '@/core/session/userQuery'
import { apiGetFloatingMessage } from '../api/messages'

const messagesOf = (userId: string) =>
  queryOptions({
    queryKey: ['floatingMessage', userId],
    ...keptOfUser(userId, async () => (await quietDataOrThrow(apiGetFloatingMessage())) ?? []),
  })

/** The service's messages to the signed-in user: nobody waits for them, and once is enough. */
export const useCacheGetFloatingMessage = () => useQuery(messagesOf(useSignedInId()))
