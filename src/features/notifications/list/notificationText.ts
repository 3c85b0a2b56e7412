import type { CurrencyRecord } from '@/core/display/currency'
import { numberOf, type Figure } from '@/core/display/decimals'
import { displayBalance, displayExactPrice, displayPrice } from '@/core/display/money'
import { displayPercent, formatComma, formatExactly } from '@/core/display/numbers'
import { getExchange } from '@/core/exchanges/exchanges'
import type { MessageParams } from '@/i18n/formatMessage'
import { getMessageOr } from '@/i18n/getMessage'
import { isPortfolio, type NotificationRecord } from '../api/notifications'
import { isAvailableChange } from '../shared/report/isAvailableChange'

type Notification = Pick<NotificationRecord, 'type' | 'data'>

const textOf = (type: string, values: MessageParams) =>
  getMessageOr(`Notification.NotificationItem.${type}`, '', values)

/** A day's report whose change is too small to be written. */
export const isUnchanged = ({ type, data }: Notification, currency: CurrencyRecord) =>
  isPortfolio(type) && !isAvailableChange(data?.earning as Figure, currency)

/** What has happened, with markup; empty for a kind that the app doesn't know yet. */
export function notificationText(notification: Notification, currency: CurrencyRecord) {
  const { type } = notification
  const data = (notification.data ?? {}) as Record<string, Figure>
  if (isPortfolio(type)) {
    const hasChanged = !isUnchanged(notification, currency)
    // Most of a cent is no change, and would be rounded up to one.
    const { earning, score } = hasChanged ? data : {}
    return textOf(hasChanged ? type : 'portfolio.same', {
      balance: displayBalance(currency, data.balance),
      // The text says whether it is a gain or a loss.
      earning: displayBalance(currency, Math.abs(numberOf(earning))),
      score: displayPercent(score),
    })
  }
  // An order reads as in the history, an alert as it was set.
  const writePrice = type === 'orders' ? displayPrice : displayExactPrice
  const price = data.price && writePrice(currency, data.price)
  // The service names the direction of an alert by a word of its own.
  const action = textOf(`alert.price.${data.action}`, {}) || data.action
  return textOf(type, {
    ...data,
    price,
    action,
    exchange: getExchange(String(data.exchange))?.display_name ?? data.exchange,
    pnl_rate: Number(data.pnl_rate) ? formatComma(data.pnl_rate) : data.pnl_rate,
    amount: Number(data.amount) ? formatExactly(data.amount) : data.amount,
  })
}
