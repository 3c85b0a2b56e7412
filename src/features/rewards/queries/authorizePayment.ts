import { filledOnly } from '@/core/http/results'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { apiPaypalPaymentAuthorize } from '../api/wallet'

const AUTHORIZING = 'authorize a PayPal payment'
export const useIsAuthorizing = () => useIsUnderWay(AUTHORIZING)

/** Begins a payment; nothing is paid before the user approves it at PayPal. */
export const authorizePayment = (amount: string, tell: (failure: unknown) => void) =>
  sendOnce({
    what: AUTHORIZING,
    call: () => filledOnly(apiPaypalPaymentAuthorize(amount)),
    tell,
  })
