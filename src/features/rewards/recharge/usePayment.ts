import { useState } from 'react'
import { SECOND, wait } from '@/core/config/time'
import { appState } from '@/core/device/appState'
import { links } from '@/core/device/links'
import { Alert } from '@/core/feedback/Alert'
import { tellOfFailure, UnknownEnd } from '@/core/http/results'
import { rememberUser, signedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage, textsOf } from '@/i18n/getMessage'
import { breakTouches } from '@/ui/platform/TouchBreak'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { useOneAtATime } from '@/ui/shared/useOneAtATime'
import { useQuestion } from '@/ui/shared/useQuestion'
import { authorizePayment, useIsAuthorizing } from '../queries/authorizePayment'
import { bookings, checkOpenPayments } from '../queries/checkOpenPayments'
import {
  closeQuestion,
  forgetPayment,
  isAnswerNeeded,
  isSoonAnswered,
  keepPayment,
  openPaymentsOf,
  possiblyPaidOf,
  sumsOf,
  unansweredOf,
  useOpenPayments,
} from '../queries/openPayments'
import { reloadWallet, unseenOf } from '../queries/wallet'

const text = textsOf('Recharge.RechargePaypal')

/** The library for decimals takes more for a number: other bases and exponents. */
const isAmount = (typed: string) => /^\d+(\.\d{1,2})?$/.test(typed)

const PAGE_NAME = 'recharge_paypal'

const tell = (message: string, isOutdated?: () => boolean) =>
  Alert.show({ pageName: PAGE_NAME, title: getMessage('info.title'), message, isOutdated })

/** How often the user has left the app or come back. */
let turns = 0
appState.listen(() => void (turns += 1))

/** How often the user has heard of money that arrived. */
let arrivals = 0
bookings.listen(() => {
  arrivals += 1
  Alert.withdrawOutdated(PAGE_NAME)
})

/** Who has paid on an earlier page isn't told that nothing was paid. */
function tellOfNoPage(userId: string) {
  const before = arrivals
  const message = text(openPaymentsOf(userId).length > 0 ? 'error.newPage' : 'error.page')
  tell(message, () => arrivals !== before)
}

/** Sends the user to PayPal, once it is clear that nothing was paid there before. */
export function usePayment(amount: string, close: () => void) {
  const { isRunning, run } = useOneAtATime()
  const isBusy = useIsAuthorizing() || isRunning
  const isMounted = useIsMounted()
  const [isSameUser] = useState(rememberUser)
  // One of them may arrive while the question is open.
  const ask = useQuestion(sumsOf(useOpenPayments()))

  const askWhetherToPayAgain = (message: string) =>
    ask({
      pageName: 'recharge_paypal_again',
      title: getMessage('info.title'),
      message,
      optionalButton: {
        cancelText: getMessage('Wallet.Wallet.title'),
        // It stands below the sheet.
        onCancel: close,
        confirmText: text('payAgain'),
        onPress: () => void begin(true),
      },
    })

  const begin = (hasLooked = false) =>
    run(async () => {
      const userId = signedInId()
      const before = { turns, arrivals }
      // Who has closed the sheet doesn't want to pay any more. Who has left the app may have done so on an earlier
      // page, and only hears that there is no new one.
      const mayGoOn = () => {
        if (!isMounted() || !isSameUser() || arrivals !== before.arrivals) return false
        if (turns !== before.turns) tellOfNoPage(userId)
        return turns === before.turns
      }

      const check = checkOpenPayments().then(() => true)
      const isNeeded = openPaymentsOf(userId).some(isAnswerNeeded)
      const hasEnded = await Promise.race([check, wait((isNeeded ? 14 : 5) * SECOND)])
      if (!mayGoOn()) return
      if ((isNeeded && !hasEnded) || unansweredOf(userId).some(isSoonAnswered))
        return tell(text('error.earlier'), () => arrivals !== before.arrivals)
      const possiblyPaid = possiblyPaidOf(userId)
      if (possiblyPaid.length > 0 && !hasLooked) {
        // The user is about to look there.
        await Promise.race([reloadWallet(userId), wait(5 * SECOND)])
        if (mayGoOn()) askWhetherToPayAgain(text('again', { sums: sumsOf(possiblyPaid) }))
        return
      }
      const unseen = unseenOf(userId)
      if (unseen.length > 0 && !hasLooked)
        return askWhetherToPayAgain(text('booked', { sums: sumsOf(unseen) }))

      const authorization = await authorizePayment(amount, (failure, about) =>
        failure instanceof UnknownEnd ? tellOfNoPage(userId) : tellOfFailure(failure, about),
      )
      if (!authorization?.id || !mayGoOn()) return
      const { id, approval_url = '' } = authorization
      closeQuestion(userId, possiblyPaid)
      keepPayment(userId, id, amount)
      try {
        if (!/^https?:\/\//i.test(approval_url)) throw new Error('Not a web page')
        await links.open(approval_url)
        // The app stays in sight until the browser has come, and a second tap would open a second page.
        breakTouches()
      } catch {
        forgetPayment(userId, id)
        tellOfNoPage(userId)
      }
    })

  const pay = () => {
    sendEvent('recharge_paypal__confirm_charge')
    if (isAmount(amount)) void begin()
    else tell(text('error.invalidAmount'))
  }

  return { isBusy, pay }
}
