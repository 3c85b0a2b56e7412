import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import { act, configure } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { queryClient } from '@/core/query/queryClient'

// Answers arrive outside of what a test does itself.
notifyManager.setNotifyFunction(notify => act(notify))
// On a busy machine they take their time.
configure({ asyncUtilTimeout: 30_000 })

/** For `render` and `renderHook`: what reads the server's data needs the app's cache around it. */
export const withQueries = {
  wrapper: ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  ),
}
