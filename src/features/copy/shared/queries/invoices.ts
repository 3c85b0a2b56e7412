import { queryOptions } from '@tanstack/react-query'
import { dataOr, recordOrThrow } from '@/core/http/results'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { askOnce } from '@/core/query/reload'
import { useLoad } from '@/core/query/useLoad'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { apiGetInvoice, apiGetInvoiceList, apiGetPendingInvoiceList } from '../api/invoices'

const invoicesOf = (userId: string) =>
  queryOptions({
    queryKey: ['invoiceList', userId],
    ...ofUser(userId, () => dataOr(apiGetInvoiceList(), [])),
  })

const pendingInvoicesOf = (userId: string) =>
  queryOptions({
    queryKey: ['pendingInvoiceList', userId],
    ...ofUser(userId, () => dataOr(apiGetPendingInvoiceList(), [])),
  })

const invoiceOf = (userId: string, id: string) =>
  queryOptions({
    queryKey: ['invoice', userId, id],
    ...ofUser(userId, () => recordOrThrow(apiGetInvoice(id))),
  })

/** What the signed-in user is asked to pay to leaders, and has paid. */
export function useCacheInvoiceList() {
  const userId = useSignedInId()
  const all = useLoad(invoicesOf(userId))
  const pending = useLoad(pendingInvoicesOf(userId))
  return {
    all,
    invoiceList: all.data,
    invoiceListRefetch: all.refetch,
    isLoadingInvoiceList: !all.data && !all.failure,
    pending,
    pendingInvoiceList: pending.data,
    pendingInvoiceListRefetcher: pending.refetch,
    isLoadingPendingInvoiceList: !pending.data && !pending.failure,
  }
}

/** Only what the signed-in user still has to pay. */
export const usePendingInvoices = () => useLoad(pendingInvoicesOf(useSignedInId()))

/** The same as it is now. Raises when the service doesn't say. */
export const askForUnpaid = async (userId: string) =>
  (await askOnce(pendingInvoicesOf(userId))) ?? []

/** One of them. */
export const useCacheInvoice = (id: string) => useLoad(invoiceOf(useSignedInId(), id))

/** For when an invoice may have been paid: what is on display is asked for at once, the rest when it is opened. */
export function reloadInvoices(userId: string) {
  const everyInvoice = invoiceOf(userId, '').queryKey.slice(0, -1)
  for (const queryKey of [
    invoicesOf(userId).queryKey,
    pendingInvoicesOf(userId).queryKey,
    everyInvoice,
    // It counts those that are unpaid.
    QueryCacheKeys.mine.getMe(userId),
  ]) {
    void queryClient.invalidateQueries({ queryKey })
  }
}
