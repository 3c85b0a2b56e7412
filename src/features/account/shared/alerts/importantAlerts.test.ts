/*
 * Runs importantAlerts over a table of cases and compares the ids it returns, order included.
 * Small builders make keys, copies and invoices that hold just the fields the function needs, and
 * each case changes only what it is about. No store, hook or network takes part, since the
 * function gets its sources and the time as arguments.
 */
import { IPStatus, type ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { LoginNetwork } from '@/core/session/signIn'
import { BotStatus, type CopyBot } from '@/features/copy/bots/api/copyBots'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { importantAlerts } from './importantAlerts'

/**
 * Read once, so that the samples and the function share one instant. With a second reading the
 * cases at the very edge of two days could tip over.
 */
const now = Date.now()
/**
 * In seconds, while now is in milliseconds.
 */
const DAY = 86_400

/**
 * As it stands this key raises no alert.
 */
const key = (changed: Partial<ApiKeyRecord> = {}) =>
  ({
    key_id: '1',
    exchange: 'binance',
    is_active: true,
    ip_status: IPStatus.SET,
    ...changed,
  }) as ApiKeyRecord
/**
 * The age is in days. With expire_at at 0 the creation date has to decide: 276 days of a year of
 * 365 leave 89, and 274 leave 91.
 */
const upbit = (age: number, changed: Partial<ApiKeyRecord> = {}) =>
  key({ exchange: 'upbit', expire_at: 0, created_at: now / 1000 - age * DAY, ...changed })
/**
 * The date is built from whole seconds, as the function counts them, so dueIn is exactly the time
 * left: 172,800 is still within two days, 172,801 isn't, and 0 is already past.
 */
const bot = (id: string, dueIn: number, changed: Partial<CopyBot> = {}) =>
  ({
    id,
    status: BotStatus.running,
    next_payment_amount: 5,
    next_payment_date: new Date((Math.trunc(now / 1000) + dueIn) * 1000).toISOString(),
    ...changed,
  }) as CopyBot
const invoice = (id: string, created_at: string) => ({ id, created_at }) as PaymentInvoice

type Case = [what: string, sources: Partial<Parameters<typeof importantAlerts>[0]>, ids: string[]]

// Sources that a case leaves out stay undefined and take the function's defaults.
test.each<Case>([
  ['nothing known yet', {}, []],
  [
    'unpaid invoices, the oldest first',
    { pendingInvoices: [invoice('b', '2026-05-02'), invoice('a', '2026-05-01')] },
    ['invoice_unpaid_a', 'invoice_unpaid_b'],
  ],
  [
    'copies that are billed within two days, the soonest first',
    {
      copyBots: [
        bot('in two days', 2 * DAY),
        bot('soon', 60),
        bot('later', 2 * DAY + 1),
        bot('past', 0),
        bot('stopped', 60, { status: BotStatus.paused }),
        bot('nothing earned', 60, { next_payment_amount: 0 }),
        bot('no date', 60, { next_payment_date: undefined }),
      ],
    },
    ['invoice_incoming_soon', 'invoice_incoming_in two days'],
  ],
  [
    'a key in error, and nothing else of it',
    { me: { keys: [key({ is_active: false, ip_status: IPStatus.NOT_SET })] } },
    ['api_inactive_1'],
  ],
  ['an Upbit key with 89 days left', { me: { keys: [upbit(276)] } }, ['api_expire_1']],
  ['an Upbit key with 91 days left', { me: { keys: [upbit(274)] } }, []],
  ['an Upbit key without dates', { me: { keys: [upbit(0, { created_at: 0 })] } }, []],
  [
    'two problems of one key',
    { me: { keys: [key({ missing_permissions: ['Read'], ip_status: IPStatus.NOT_SET })] } },
    ['api_permission_1', 'api_binance_noIP_1'],
  ],
  [
    'one of them put aside',
    {
      me: { keys: [key({ missing_permissions: ['Read'], ip_status: IPStatus.NOT_SET })] },
      ignored: ['api_permission_1'],
    },
    ['api_binance_noIP_1'],
  ],
  [
    'keys without the fixed addresses, all in one',
    {
      me: {
        keys: ['1', '2'].map(key_id =>
          key({ key_id, exchange: 'bybit', pro_ip_status: IPStatus.NOT_SET }),
        ),
      },
    },
    ['api_not_updated_pro'],
  ],
  [
    'a Kakao account without an address',
    { me: { network: LoginNetwork.KakaoTalk } },
    ['email_connect'],
  ],
  ['a Kakao account with one', { me: { network: LoginNetwork.KakaoTalk, email: 'a@b.c' } }, []],
  ['another account without one', { me: { network: LoginNetwork.Apple } }, []],
])('%s', (_what, sources, ids) =>
  expect(importantAlerts({ now, ...sources }).map(({ id }) => id)).toEqual(ids),
)
