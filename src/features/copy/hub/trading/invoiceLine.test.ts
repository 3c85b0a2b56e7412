import { BotStatus, type CopyBot } from '@/features/copy/bots/api/copyBots'
import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { invoiceLineOf } from './invoiceLine'

const now = new Date('2026-03-10T12:00:00.900Z')
const after = (seconds: number) =>
  new Date(Math.floor(now.getTime() / 1000 + seconds) * 1000).toISOString()

const HOUR = 3600
const DAY = 24 * HOUR
const running = { status: BotStatus.running, next_payment_amount: 5 }
const stopped = { status: BotStatus.paused, next_payment_amount: 5, pause_at: after(-5 * DAY) }
const settled = { ...stopped, pay_finalized: true }
const invoice = (days: number, status = 'paid', bot_id = 'bill-1') =>
  ({ bot_id, status, created_at: after(-days * DAY) }) as PaymentInvoice
const unpaid = { pending_invoice: invoice(1, 'pending') }

beforeEach(() => void jest.useFakeTimers({ now }))
afterEach(() => void jest.useRealTimers())

test.each<[string, Partial<CopyBot>, PaymentInvoice[], string]>([
  ['counts the days', { ...running, next_payment_date: after(DAY) }, [], 'Invoice D-1'],
  [
    'counts the hours of the last day',
    { ...running, next_payment_date: after(23 * HOUR + 300) },
    [],
    'Invoice 23H 05M',
  ],
  ['says nothing once the time has passed', { ...running, next_payment_date: after(-1) }, [], ''],
  ['needs a date', running, [], ''],
  [
    'asks for nothing where nothing is due',
    { ...stopped, ...unpaid, next_payment_amount: 0 },
    [],
    '',
  ],
  [
    'takes nothing that is written as text for nothing',
    { ...stopped, ...unpaid, next_payment_amount: '0.00' as never },
    [],
    '',
  ],
  ['tells of a debt', { ...stopped, ...unpaid }, [], 'Unpaid Invoice'],
  ['waits for the last invoice', stopped, [invoice(1)], ''],
  [
    'tells that it was paid',
    settled,
    [invoice(3, 'pending'), invoice(1)],
    'Invoice payment completed',
  ],
  ['goes by the newest one', settled, [invoice(3), invoice(1, 'pending')], ''],
  ['leaves out those from before the stop', settled, [invoice(6)], ''],
  ['leaves out those of other bots', settled, [invoice(1, 'paid', 'bill-2')], ''],
])('%s', (_name, bot, invoices, line) =>
  expect(invoiceLineOf({ bot_id: 'bill-1', ...bot } as CopyBot, invoices)).toBe(line),
)
