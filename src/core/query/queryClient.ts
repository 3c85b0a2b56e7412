import { QueryClient } from '@tanstack/react-query'
import { httpClient, NoAnswerError } from '@/core/http/client'
import { ApiFailure } from '@/core/http/results'

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      // A refusal would come again; silence and a failing server may be over in a few seconds.
      retry: (failures, error) =>
        failures < 3 &&
        (error instanceof NoAnswerError || (error instanceof ApiFailure && !error.refusal)),
      // A phone has no window to come back to, so neither does the browser build.
      refetchOnWindowFocus: false,
    },
  },
})

// A phone can be connected without reaching anything, and nobody tells when that ends: the first answer
// to whatever request does. Then the screens get what they still wait for.
httpClient.intercept(({ response }) => {
  if (!response) return
  void queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.data === undefined && state.error instanceof NoAnswerError,
  })
})

/** For what the whole app leans on: kept without time limit, and asked for until it is there. */
export const longLived = {
  staleTime: Infinity,
  gcTime: Infinity,
  retry: 10_000_000,
  retryDelay: 2000,
} as const
