import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import type { CopyBotDetail } from '../api/copyBots'
import { actionsOf, statusOf } from './botState'

const NOW = Date.UTC(2026, 5, 15, 12) / 1000
const at = (hours: number) => new Date((NOW + hours * 3600) * 1000).toISOString()

const invoice = (status: string, hours: number, bot_id = 'bill-1') =>
  ({ status, created_at: at(hours), bot_id }) as PaymentInvoice

const running = (hours: number, next_payment_amount = 8) =>
  ({ status: 'running', next_payment_date: at(hours), next_payment_amount }) as CopyBotDetail
const paused = (reason: string, more: CopyBotDetail = {}) =>
  ({ status: 'paused', reason, pause_at: at(-48), ...more }) as CopyBotDetail

const unpaid = { pending_invoice: invoice('pending', -48), pay_finalized: false }
const settled = { pay_finalized: true }
const ended = 'Copy Trading period has ended.'

type Row = [string, CopyBotDetail, PaymentInvoice[], string, string]

// The last column: where a press on the status box leads, and what else the page offers.
test.each<Row>([
  ['runs, invoice in 2 days 5 hours', running(53), [], 'D-2', 'stop'],
  ['runs, invoice in 5 hours 7 minutes', running(5 + 7 / 60), [], '05H 07M', 'stop'],
  ['runs, invoice in 40 seconds', running(40 / 3600), [], '00H 00M', 'stop'],
  ['runs, invoice an hour late', running(-1), [], '', 'stop'],
  ['runs without profit', running(53, 0), [], '', 'stop'],
  [
    'ended, unpaid',
    paused('user-self', unpaid),
    [],
    `Jun 13, 2026|You chose to end your Copy Trading period. Invoice is now due.`,
    '> invoices, pay',
  ],
  ['stop loss, unpaid', paused('stop-loss', unpaid), [], 'Jun 13, 2026', '> invoices, pay'],
  [
    'being billed',
    paused('user-self', { pay_finalized: false, next_payment_amount: 8 }),
    [],
    `Generating invoice|${ended}`,
    '',
  ],
  ['nothing to bill', paused('user-self', { pay_finalized: false }), [], ended, 'unlink'],
  ['nothing known of payments', paused('user-self'), [], ended, 'unlink'],
  ['settled', paused('user-self', settled), [], ended, '> resume, unlink, resume'],
  [
    'settled, nothing keeps it',
    paused('user-self', { ...settled, cant_resume_reason: [] }),
    [],
    ended,
    '> resume, unlink, resume',
  ],
  [
    'settled, the leader has left',
    paused('user-self', { ...settled, cant_resume_reason: 'left' }),
    [],
    ended,
    'unlink',
  ],
  [
    'took its profit, paid',
    paused('take-profit', settled),
    [invoice('pending', -60), invoice('paid', -40), invoice('pending', -30, 'bill-2')],
    'Payment completed',
    '> resume, unlink, resume',
  ],
  [
    'a newer invoice is open',
    paused('take-profit', settled),
    [invoice('pending', -20), invoice('paid', -40)],
    '',
    '> resume, unlink, resume',
  ],
  [
    'stopped at an unknown time',
    paused('take-profit', { ...settled, pause_at: undefined }),
    [invoice('paid', -40)],
    '',
    '> resume, unlink, resume',
  ],
  ['a status from the future', { status: 'sleeping' } as unknown as CopyBotDetail, [], '', 'stop'],
  ['nothing known', { id: undefined }, [], '', ''],
])('a bot that %s', (_name, bot, invoices, texts, offers) => {
  const record = { id: 'b1', bot_id: 'bill-1', ...bot }
  const { invoice, reason, leadsTo } = statusOf(record, invoices, NOW)
  const plain = [invoice?.text, reason?.replaceAll(/<.*?>/g, '')].filter(Boolean).join('|')
  expect(plain).toBe(texts)

  const { canStop, canUnlink, canResume, hasToPay } = actionsOf(record)
  const offered = [
    leadsTo && `> ${leadsTo}`,
    canStop && 'stop',
    hasToPay && 'pay',
    canUnlink && 'unlink',
    canResume && 'resume',
  ]
  expect(offered.filter(Boolean).join(', ')).toBe(offers)
})
