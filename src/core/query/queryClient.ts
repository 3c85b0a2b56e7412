import { QueryClient } from '@tanstack/react-query'
import { NoAnswerError } from '@/core/http/client'

// What a refusal or a failed server answered, it would answer again at once; only silence is retried.
const isSilence = (error: Error) => error instanceof NoAnswerError

export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: (failures, error) => isSilence(error) && failures < 3,
      // A phone has no window to come back to, so neither does the browser build.
      refetchOnWindowFocus: false,
    },
  },
})

/** For what the whole app leans on: kept without time limit, and asked for until it is there. */
export const longLived = {
  staleTime: Infinity,
  gcTime: Infinity,
  retry: 10_000_000,
  retryDelay: 2000,
} as const

/** The same for lists that are loaded again at an interval: a failed server is given until then. */
export const polled = {
  ...longLived,
  retry: (_failures: number, error: Error) => isSilence(error),
}
