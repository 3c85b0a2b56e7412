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
import type { OpenPayment } from './openPayments'

// What was refused stands in its own place; only the history, which keeps its rows, has no room for that.
const walletsOf = (userId: string) =>
  queryOptions({
    queryKey: ['wallets', userId],
    ...ofUser(userId, () => quietRecordOrThrow(apiFetchWallets())),
  })

/** What has arrived in each user's wallet since its history was loaded: nobody can see it there yet. */
const unseen = new Map<string, readonly OpenPayment[]>()
export const unseenOf = (userId: string) => unseen.get(userId) ?? []

const historyOf = (userId: string) =>
  queryOptions({
    queryKey: ['paymentTransaction', userId],
    ...ofUser(userId, async () => {
      const arrived = unseen.get(userId)
      const history = await dataOr(apiFetchPaymentTransactions(), [])
      // What has arrived in the meantime may be missing.
      if (unseen.get(userId) === arrived) unseen.delete(userId)
      return history
    }),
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

/** What shows the wallet loads it again. */
export const reloadWallet = (userId: string) =>
  Promise.all(
    [walletsOf(userId), historyOf(userId)].map(({ queryKey }) =>
      queryClient.invalidateQueries({ queryKey }),
    ),
  )

/** After payments have arrived: a wallet without them would be wrong for as long as the reload fails. */
export function resetWallet(userId: string, arrived: readonly OpenPayment[]) {
  unseen.set(userId, [...unseenOf(userId), ...arrived])
  return Promise.all(
    [walletsOf(userId), historyOf(userId)].map(({ queryKey }) =>
      queryClient.resetQueries({ queryKey }),
    ),
  )
}
