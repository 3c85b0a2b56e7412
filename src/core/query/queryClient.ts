import { focusManager, QueryClient } from '@tanstack/react-query'
import { MINUTE } from '@/core/config/time'
import { appState } from '@/core/device/appState'
import type { ApiError } from '@/core/http/api'
import { httpClient } from '@/core/http/client'
import { isUnexpected } from '@/core/http/results'
import {
  endLongPauses,
  isFarDown,
  isLongFailed,
  isWorthATry,
  mayPass,
  pauseAfter,
  queryCache,
} from './failedLoads'

export const queryClient = new QueryClient({
  queryCache,
  defaultOptions: {
    queries: {
      retry: (failures, error) => failures < 3 && mayPass(error),
      // Whoever takes up the app again would believe that prices, balances and alarms are those of now.
      refetchOnWindowFocus: query =>
        // The phone's clock may have been put back meanwhile.
        Math.abs(Date.now() - query.state.dataUpdatedAt) > 5 * MINUTE && !isFarDown(query),
      refetchOnReconnect: query => !isFarDown(query),
      // Android stops the timers itself. What was due meanwhile comes at once, perhaps before the news that the
      // app is in front.
      refetchIntervalInBackground: true,
    },
  },
})

// A phone has no window: the whole app comes back.
focusManager.setEventListener(setFocused =>
  appState.listen(state => setFocused(state === 'active')),
)

let answeredAt = 0

// A phone can be connected without reaching anything, a server can fail, and nobody tells when that ends:
// the service's first answer to whatever request does. Then the screens get what they still wait for.
httpClient.intercept(({ response }) => {
  const answer: ApiError = Object(response?.body)
  // The page of a hotspot that wants a log-in answers too, but isn't the service.
  if (!response?.ok || typeof answer.status !== 'number' || isUnexpected(answer)) return
  // What fails for long while others are answered has a reason of its own, and isn't over with the next answer.
  const isBack = Math.abs(Date.now() - answeredAt) > MINUTE
  answeredAt = Date.now()
  // The load that this answer is for has it by then.
  if (isBack) setTimeout(endLongPauses)
  void queryClient.refetchQueries({
    type: 'active',
    predicate: query => isWorthATry(query) && (isBack || !isLongFailed(query)),
  })
})

/** For what the whole app leans on: kept without time limit, and asked for until it is there. */
export const longLived = {
  staleTime: Infinity,
  gcTime: Infinity,
  retry: 10_000_000,
  retryDelay: pauseAfter,
} as const
