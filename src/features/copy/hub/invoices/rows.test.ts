import type { PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { historyRows, unpaidRows } from './rows'

test('each invoice has its place, also one whose status is new to the app', () => {
  const invoices = [
    { id: 'void', status: 'cancelled' },
    { id: 'old', status: 'paid', paid_at: '2026-01-05' },
    { id: 'open', status: 'pending', due_at: '2026-03-05' },
    { id: 'new', status: 'paid', paid_at: '2026-02-05' },
  ] as unknown as PaymentInvoice[]
  expect(unpaidRows(invoices).map(({ id }) => id)).toEqual(['open'])
  expect(historyRows(invoices).map(({ id }) => id)).toEqual(['new', 'old', 'void'])
})
