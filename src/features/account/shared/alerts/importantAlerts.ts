/*
 * Works out which problems of an account need an action, from the user's record, the invoices, the
 * copies and the time given. Each source is filtered and mapped to records with an id of their
 * own, and the groups are joined in a fixed order. Nothing is loaded or stored here, so the same
 * input gives the same list.
 */
import { ONE_DAY_SECONDS } from '@/core/config/constants'
import { IPStatus, type ApiKeyRecord } from '@/core/exchanges/apiKeys'
import type { MeRecord } from '@/core/session/me'
import { LoginNetwork } from '@/core/session/signIn'
import {
  getUpbitExpireIn3Months,
  lacksAddresses,
  lacksPermissions,
} from '@/features/apikeys/shared/keyWarnings'
import { BotStatus, type CopyBot } from '@/features/copy/bots/api/copyBots'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'

/** What an invoice and the copy that it is for have in common. */
export type AlertedCopy = Pick<CopyBot, 'exchange' | 'copier_name' | 'leader_name'>

export type KeyAlertKind = 'api_inactive' | 'api_expire' | 'api_permission' | 'api_binance_noIP'

/** A problem of the user's own account that needs an action. */
export type ImportantAlertRecord = { id: string } & (
  | { type: 'invoice_unpaid'; copy: AlertedCopy }
  | { type: 'invoice_incoming'; copy: AlertedCopy; botId: string; due: string }
  /** The only ones that the user may put aside. */
  | { type: KeyAlertKind; exchange: string }
  | { type: 'api_not_updated_pro'; exchanges: string[] }
  | { type: 'email_connect' }
)

export type ImportantAlertKind = ImportantAlertRecord['type']

type Sources = {
  me?: MeRecord
  pendingInvoices?: readonly PaymentInvoice[]
  copyBots?: readonly CopyBot[]
  /** The ids of those that the user has put aside. */
  ignored?: readonly string[]
  /** In milliseconds. */
  now: number
}

/**
 * A missing date becomes 0, the start of 1970: such a copy is never due soon, and such an invoice
 * sorts before later ones.
 */
const timeOf = (date?: string) => (date ? new Date(date).getTime() : 0)

const isDueSoon = (now: number) => (bot: CopyBot) => {
  // Both sides are cut to whole seconds before subtracting: a date at 1,060,000 ms and a now of
  // 1,000,900 ms leave 1060 - 1000 = 60.
  const left = Math.trunc(timeOf(bot.next_payment_date) / 1000) - Math.trunc(now / 1000)
  return (
    bot.status === BotStatus.running &&
    (bot.next_payment_amount ?? 0) > 0 &&
    left > 0 &&
    left <= 2 * ONE_DAY_SECONDS
  )
}

/**
 * The order of these entries is the order of the key alerts on the screen. The last three ask for
 * an active key, so an inactive one raises api_inactive alone, while an active one may raise
 * several.
 */
const keyProblems: Record<KeyAlertKind, (key: ApiKeyRecord) => boolean> = {
  api_inactive: key => !key.is_active,
  api_expire: key => key.is_active && key.exchange === 'upbit' && getUpbitExpireIn3Months(key),
  api_permission: key => key.is_active && lacksPermissions(key),
  api_binance_noIP: key => key.is_active && key.exchange === 'binance' && lacksAddresses(key),
}

/** All of them, in the order in which they are shown. */
export function importantAlerts({
  me,
  pendingInvoices = [],
  copyBots = [],
  ignored = [],
  now,
}: Sources): ImportantAlertRecord[] {
  const keys = me?.keys ?? []
  // Keys of any exchange count here, and each gives one entry to the single alert: two such bybit
  // keys make it list bybit twice.
  const unfixed = keys.filter(key => key.is_active && key.pro_ip_status === IPStatus.NOT_SET)

  // Copied first, because sort works in place and the array belongs to the caller.
  const invoices = [...pendingInvoices]
    .sort((a, b) => timeOf(a.created_at) - timeOf(b.created_at))
    .map(
      invoice =>
        ({ id: `invoice_unpaid_${invoice.id}`, type: 'invoice_unpaid', copy: invoice }) as const,
    )
  // The filter returns a new array, so sorting it leaves the caller's alone. It also drops copies
  // without a date, which is why due can be asserted below.
  const incoming = copyBots
    .filter(isDueSoon(now))
    .sort((a, b) => timeOf(a.next_payment_date) - timeOf(b.next_payment_date))
    .map(
      bot =>
        ({
          id: `invoice_incoming_${bot.id}`,
          type: 'invoice_incoming',
          copy: bot,
          botId: bot.id,
          due: bot.next_payment_date!,
        }) as const,
    )
  // The ids join kind and key, as in api_expire_1, and are what gets stored when an alert is put
  // aside. In another form they would no longer match, and those alerts would return.
  const ofKeys = (Object.keys(keyProblems) as KeyAlertKind[])
    .flatMap(type =>
      keys
        .filter(keyProblems[type])
        .map(({ key_id, exchange }) => ({ id: `${type}_${key_id}`, type, exchange })),
    )
    .filter(({ id }) => !ignored.includes(id))

  return [
    ...invoices,
    ...incoming,
    ...ofKeys,
    ...(unfixed.length > 0
      ? [
          {
            id: 'api_not_updated_pro',
            type: 'api_not_updated_pro',
            exchanges: unfixed.map(({ exchange }) => exchange),
          } as const,
        ]
      : []),
    ...(me?.network === LoginNetwork.KakaoTalk && !me.email
      ? [{ id: 'email_connect', type: 'email_connect' } as const]
      : []),
  ]
}
