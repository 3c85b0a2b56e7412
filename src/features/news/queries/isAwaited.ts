import type { UseQueryResult } from '@tanstack/react-query'

type Load = Pick<UseQueryResult, 'isLoading' | 'failureCount' | 'errorUpdateCount'>

/** Whether to wait for what the user hasn't asked for: its first try that fails ends that. */
export const isAwaited = ({ isLoading, failureCount, errorUpdateCount }: Load) =>
  isLoading && failureCount === 0 && errorUpdateCount === 0
