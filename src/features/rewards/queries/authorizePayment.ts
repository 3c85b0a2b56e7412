import { filledOnly, type About } from '@/core/http/results'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { getMessage } from '@/i18n/getMessage'
import { apiPaypalPaymentAuthorize } from '../api/wallet'

const AUTHORIZING = 'authorize a PayPal payment'
export const useIsAuthorizing = () => useIsUnderWay(AUTHORIZING)

type Tell = (failure: unknown, about?: About) => void

/** Begins a payment; nothing is paid before the user approves it at PayPal. */
export const authorizePayment = (amount: string, tell: Tell) =>
  sendOnce({
    what: AUTHORIZING,
    about: {
      name: getMessage('Points.Points.recharge.paypal'),
      place: getMessage('Wallet.Wallet.title'),
    },
    call: () => filledOnly(apiPaypalPaymentAuthorize(amount)),
    tell,
  })
