import { queryOptions, useQuery } from '@tanstack/react-query'
import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import { ApiFailure } from '@/core/http/results'
import { apiGetSearchUserAndLeader } from '../api/search'

const SHORTEST_TEXT = 2

const foundBy = (text: string) =>
  queryOptions({
    queryKey: ['searchUser', text],
    async queryFn() {
      const [users = [], refusal, httpStatus] = await apiGetSearchUserAndLeader(text)
      if (httpStatus) throw new ApiFailure(undefined, httpStatus)
      // A refused text has found nothing: it isn't asked for again each time the user comes back to it.
      if (refusal) apiErrorAlert(refusal)
      return users
    },
    enabled: text.length >= SHORTEST_TEXT,
    staleTime: 60_000,
    gcTime: 180_000,
  })

/** Whom the service finds by a text; nobody until it has answered for this very text. */
export function useCacheGetSearch(text: string) {
  const { data: users = [], refetch, isLoading } = useQuery(foundBy(text))
  return { users, refetch, isLoading }
}
