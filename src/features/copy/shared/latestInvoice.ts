import type { PaymentInvoice } from './api/invoices'

/** The newest of the invoices that a copy bot, by its `bot_id`, has got since a moment. */
export const latestInvoiceSince = (
  since: number,
  botId: string | undefined,
  invoices: readonly PaymentInvoice[],
) =>
  invoices
    .filter(({ bot_id, created_at }) => bot_id === botId && Date.parse(created_at) > since)
    .sort((a, b) => Date.parse(b.created_at) - Date.parse(a.created_at))[0]
