import { QueryClient } from '@tanstack/react-query'
import { ApiFailure } from '@/core/http/results'

// What a refusal or a failed server answered, it would answer again at once; only silence is retried.
const isSilence = (error: Error) => !(error instanceof ApiFailure)
const retry = (failures: number, error: Error) => isSilence(error) && failures < 3

export const queryClient = new QueryClient({ defaultOptions: { queries: { retry } } })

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
