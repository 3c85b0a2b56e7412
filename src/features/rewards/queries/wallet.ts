import { queryOptions } from '@tanstack/react-query'
import { dataOr, quietDataOrThrow, quietRecordOrThrow } from '@/core/http/results'
import { queryClient } from '@/core/query/queryClient'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import {
  apiFetchAddresses,
  apiFetchPaymentTransactions,
  apiFetchPointPayMethods,
  apiFetchWallets,
} from '../api/wallet'

// What was refused stands in its own place; only the history, which keeps its rows, has no room for that.
const walletsOf = (userId: string) =>
  queryOptions({
    queryKey: ['wallets', userId],
    ...ofUser(userId, () => quietRecordOrThrow(apiFetchWallets())),
  })

const historyOf = (userId: string) =>
  queryOptions({
    queryKey: ['paymentTransaction', userId],
    ...ofUser(userId, () => dataOr(apiFetchPaymentTransactions(), [])),
  })

/** How much lies in the wallet, and in which coins. */
export const useWallets = () => useLoad(walletsOf(useSignedInId()))

/** What came into the wallet and left it, in the service's order. */
export const useCacheGetPaymentUserTx = () => useLoad(historyOf(useSignedInId()))

/** How the wallet can be filled. */
export function usePayMethods() {
  const userId = useSignedInId()
  return useLoad({
    queryKey: ['payMethods', userId],
    ...ofUser(userId, async () => (await quietDataOrThrow(apiFetchPointPayMethods())) ?? {}),
  })
}

/** Where the user's stablecoins go, for each network. */
export function useDepositAddresses() {
  const userId = useSignedInId()
  return useLoad({
    queryKey: ['depositAddresses', userId],
    ...ofUser(userId, async () => (await quietDataOrThrow(apiFetchAddresses())) ?? []),
  })
}

/** After a payment: what shows the wallet loads it again. */
export const reloadWallet = (userId: string) =>
  Promise.all(
    [walletsOf(userId), historyOf(userId)].map(({ queryKey }) =>
      queryClient.invalidateQueries({ queryKey }),
    ),
  )
