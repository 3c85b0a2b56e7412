import { queryOptions } from '@tanstack/react-query'
import { useEffect } from 'react'
import { MINUTE } from '@/core/config/time'
import { apiFetchCurrency, isWhole } from '@/core/display/currencies'
import { apiGet } from '@/core/http/api'
import { quietDataOr, recordOrThrow } from '@/core/http/results'
import { longLived } from '@/core/query/queryClient'
import { useLoad } from '@/core/query/useLoad'
import { useAccounts, type LoginAccount } from '@/core/session/accounts'
import type { WidgetProfile } from '@/features/profile/shared/WidgetCard'

const apiGetWidgetProfile = (accessToken: string) =>
  apiGet<WidgetProfile>('/widget/me', accessToken)

// The token stays out of the key: whatever holds keys could tell it.
const widgetProfileOf = ({ id = '', accessToken = '' }: Partial<LoginAccount>) =>
  queryOptions({
    queryKey: ['widget', id],
    enabled: accessToken !== '',
    queryFn: async () => ({
      ...(await recordOrThrow(apiGetWidgetProfile(accessToken))),
      loadedAt: new Date(),
    }),
  })

/** The figures of an account, which needn't be the current one; loaded anew when it has changed. */
export function useWidgetProfile(account: Partial<LoginAccount> = {}) {
  const load = useLoad(widgetProfileOf(account))
  const { refetch } = load
  const { accounts } = useAccounts()
  const { accessToken } = account
  useEffect(() => {
    if (accessToken) void refetch()
  }, [accounts, accessToken, refetch])
  return load
}

/** The currency that a widget shows; null for one that the service doesn't know. */
export const useWidgetCurrency = (symbol = 'usd') =>
  useLoad(
    queryOptions({
      ...longLived,
      queryKey: ['widget-currency', symbol],
      queryFn: async () => {
        const record = await quietDataOr(apiFetchCurrency(symbol), null)
        return isWhole(record) ? record : null
      },
      staleTime: 15 * MINUTE,
    }),
  )
