import { useEffect, useEffectEvent, useState } from 'react'
import { appState } from '@/core/device/appState'
import { links } from '@/core/device/links'
import { Alert } from '@/core/feedback/Alert'
import { showToast } from '@/core/feedback/showToast'
import { failureText, tellOfFailure, UnknownEnd } from '@/core/http/results'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { keepPayment, openPaymentsOf, type OpenPayment } from '../queries/openPayments'
import {
  authorizePayment,
  checkPayment,
  earlierPayments,
  useIsAuthorizing,
} from '../queries/paypal'

const text = textsOf('Recharge.RechargePaypal')

/** The library for decimals takes more for a number: other bases and exponents. */
const isAmount = (typed: string) => /^\d+(\.\d{1,2})?$/.test(typed)

const tell = (message: string) =>
  Alert.show({ pageName: 'recharge_paypal', title: getMessage('info.title'), message })

/** Without an answer there is no page to pay on either. */
const tellOfNoPage = (failure: unknown) =>
  failure instanceof UnknownEnd ? tell(text('error.page')) : tellOfFailure(failure)

/** Outlives the sheet, which may be closed and opened again during a payment. */
export type PaymentState = {
  amount: string
  setAmount: (amount: string) => void
  /** The payment that the user was sent to PayPal for, with this amount. */
  begun?: OpenPayment
  setBegun: (payment?: OpenPayment) => void
}

/** Sends the user to PayPal, and looks after the payment when they come back. */
export function usePayment({
  amount,
  setAmount,
  begun,
  setBegun,
  close,
}: PaymentState & { close: () => void }) {
  const { isRunning, run } = useOneAtATime()
  const isBusy = useIsAuthorizing() || isRunning
  const isMounted = useIsMounted()
  const [isSameUser] = useState(rememberUser)

  const empty = () => {
    setBegun(undefined)
    setAmount('')
  }
  const finish = () => {
    empty()
    close()
    showToast({ type: 'default', iconType: 'success', text: text('booked') })
  }

  const lookAfter = useEffectEvent(() =>
    run(async () => {
      if (!begun || !isSameUser()) return
      const state = await checkPayment(signedInId(), begun)
      if (state === 'booked') return finish()
      if (!isMounted()) return
      tell('silence' in state ? failureText(state.silence) : text('error.unbooked'))
    }),
  )
  useEffect(
    () =>
      appState.listen(state => {
        if (state === 'active') void lookAfter()
      }),
    [],
  )

  // It may have been booked while the sheet was closed.
  const lookBack = useEffectEvent(() => {
    if (begun && !openPaymentsOf(signedInId()).some(({ id }) => id === begun.id)) empty()
  })
  useEffect(() => lookBack(), [])

  const begin = () =>
    run(async () => {
      const userId = signedInId()
      // Whoever presses again may have paid already.
      const earlier = await earlierPayments(userId)
      if (!isSameUser()) return
      if (earlier === 'booked') return finish()
      if (earlier) return tell(text('error.earlier'))
      if (!isMounted()) return

      const authorization = await authorizePayment(amount, tellOfNoPage)
      // Who has closed the sheet doesn't want to pay any more.
      if (!authorization?.id || !isMounted() || !isSameUser()) return
      const { id, approval_url = '' } = authorization
      keepPayment(userId, id)
      setBegun({ id, begunAt: Date.now() })
      try {
        if (!/^https?:\/\//i.test(approval_url)) throw new Error('Not a web page')
        await links.open(approval_url)
      } catch {
        tell(text('error.page'))
      }
    })

  const pay = () => {
    sendEvent('recharge_paypal__confirm_charge')
    if (isAmount(amount)) void begin()
    else tell(text('error.invalidAmount'))
  }

  return { isBusy, pay }
}
