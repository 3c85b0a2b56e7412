import { apiGet, apiGetList, apiPost, withLists } from '@/core/http/api'
import { pathValue } from '@/core/http/pathValue'

/** Funds that the user has paid ahead; invoices are taken from them. */
export type WalletsRecord = {
  total_value?: number
  wallets?: { coin: string; balance: number }[]
}

export type BankRecord = { account_name?: string; account_number?: string; bank_name?: string }
export type PayMethodsRecord = { bank?: BankRecord }

export type PaymentTransactionRecord = {
  id: string
  action?: string
  /** What it added to the wallet; what it took is below 0. */
  amount?: number
  coin?: string
  created_at?: number | string
  /** A JSON record of where it happened on a blockchain. */
  extra?: string
}

export type DepositAddressRecord = { chain: string; address: string }

export const apiFetchWallets = () => withLists(apiGet<WalletsRecord>('/user/wallets'), 'wallets')
export const apiFetchPointPayMethods = () => apiGet<PayMethodsRecord>('/payment/methods')
export const apiFetchPaymentTransactions = () =>
  apiGetList<PaymentTransactionRecord>('/payment/transactions')
export const apiFetchAddresses = () => apiGetList<DepositAddressRecord>('/user/addresses')
export const apiFetchAddress = (chain: string) =>
  apiGet<DepositAddressRecord>(`/user/address/${pathValue(chain)}`)

/** A payment at PayPal, and the page on which the user approves it. */
export type PaypalAuthorizationRecord = { id: string; approval_url: string }

/** The amount in US dollars goes out as it was typed. */
export const apiPaypalPaymentAuthorize = (amount: string) =>
  apiPost<PaypalAuthorizationRecord>('/payment/authorize/paypal', { amount })

/** Books a payment that was approved; however often it is asked, only once. */
export const apiPaypalPaymentCheck = (payment_id: string) =>
  apiPost<{ success?: boolean }>('/payment/check/paypal', { payment_id })
