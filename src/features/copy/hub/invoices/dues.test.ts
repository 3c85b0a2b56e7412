import { InvoiceStatus, type PaymentInvoice } from '@/features/copy/shared/api/invoices'
import { duesPerUser, paymentStateOf, totalDue } from './dues'
import { shareBeforeDiscount } from './shareBeforeDiscount'

const invoiceOf = (user_id: string, user_nickname: string, amount: number, paid = 0) =>
  ({ user_id, user_nickname, amount, paid }) as PaymentInvoice

test('dues are added up exactly, the own ones first and the others as they come', () => {
  const invoices = [
    invoiceOf('zed', 'Old Zed', 0.1),
    invoiceOf('me', 'Me', 0.3, 0.1),
    invoiceOf('ann', 'Ann', 5),
    invoiceOf('zed', 'Zed', 0.2),
  ]
  expect(totalDue(invoices)).toBe(5.5)
  expect(duesPerUser(invoices, id => id === 'me')).toMatchObject([
    { user_id: 'me', isMine: true, amountDue: 0.2 },
    { user_nickname: 'Zed', isMine: false, amountDue: 0.3 },
    { user_nickname: 'Ann', amountDue: 5 },
  ])
})

test.each([
  [InvoiceStatus.paid, 0, 'paid'],
  [InvoiceStatus.pending, 0.01, 'partiallyPaid'],
  [InvoiceStatus.pending, 0, 'notPaid'],
])('an invoice that is %s, of which %p was paid, is %s', (status, paid, state) =>
  expect(paymentStateOf({ status, paid })).toBe(state),
)

test.each([
  [27, 10, 30],
  [20, 15, 24],
  [25, 20, 31],
  [5, 60, 13],
  [30, 0, undefined],
  [0, 100, undefined],
  [30, 120, undefined],
])('a share of %p %% after a discount of %p %% was %p %%', (share, discount, full) =>
  expect(shareBeforeDiscount(share, discount)).toBe(full),
)
