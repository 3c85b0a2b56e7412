/*
 * Reads two lists for the signed-in user, all invoices and the pending ones, as separate queries,
 * so each has its own loading state and its own refetch.
 */
import { queryOptions, useQuery } from '@tanstack/react-query'
import { dataOr } from '@/core/http/results'
import { useSignedInId } from '@/core/session/currentUser'
import { ofUser } from '@/core/session/userQuery'
import { apiGetInvoiceList, apiGetPendingInvoiceList } from '../api/invoices'

/**
 * The user's id is part of the key, so after a change of account the former user's list isn't
 * shown.
 */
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

/** What the signed-in user is asked to pay to leaders, and has paid. */
export function useCacheInvoiceList() {
  const userId = useSignedInId()
  const all = useQuery(invoicesOf(userId))
  const pending = useQuery(pendingInvoicesOf(userId))
  // `isPending` holds while a query has neither data nor an error, even if nothing is being
  // fetched.
  return {
    invoiceList: all.data,
    invoiceListRefetch: all.refetch,
    isLoadingInvoiceList: all.isPending,
    pendingInvoiceList: pending.data,
    pendingInvoiceListRefetcher: pending.refetch,
    isLoadingPendingInvoiceList: pending.isPending,
  }
}
