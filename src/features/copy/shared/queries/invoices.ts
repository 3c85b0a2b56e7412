import { queryOptions, useQuery } from '@tanstack/react-query'
import { dataOr, recordOrThrow } from '@/core/http/results'
import { useFailure } from '@/core/query/failedLoads'
import { queryClient } from '@/core/query/queryClient'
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
  const allOptions = invoicesOf(userId)
  const pendingOptions = pendingInvoicesOf(userId)
  const all = useQuery(allOptions)
  const pending = useQuery(pendingOptions)
  const invoiceListFailure = useFailure(allOptions.queryKey)
  const pendingInvoiceListFailure = useFailure(pendingOptions.queryKey)
  return {
    invoiceList: all.data,
    invoiceListRefetch: all.refetch,
    isLoadingInvoiceList: !all.data && !invoiceListFailure,
    /** Why there is no list. */
    invoiceListFailure,
    pendingInvoiceList: pending.data,
    pendingInvoiceListRefetcher: pending.refetch,
    isLoadingPendingInvoiceList: !pending.data && !pendingInvoiceListFailure,
    pendingInvoiceListFailure,
  }
}

/** One of them. */
export function useCacheInvoice(id: string) {
  const options = invoiceOf(useSignedInId(), id)
  const { data, refetch } = useQuery(options)
  return { data, refetch, failure: useFailure(options.queryKey) }
}

/** For when an invoice may have been paid: what is on display is asked for at once, the rest when it is opened. */
export function reloadInvoices(userId: string) {
  const everyInvoice = invoiceOf(userId, '').queryKey.slice(0, -1)
  for (const queryKey of [
    invoicesOf(userId).queryKey,
    pendingInvoicesOf(userId).queryKey,
    everyInvoice,
  ]) {
    void queryClient.invalidateQueries({ queryKey })
  }
}
