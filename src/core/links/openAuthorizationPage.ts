import { beginExchangeFlow, type ExchangePurpose } from './exchangeFlows'
import { openPage } from './openPage'

/**
 * Opens the page on which an exchange lets the user sign in here or registers a key. The way back is a
 * link to the app, which is taken only as the answer to a page that was opened with this.
 */
export async function openAuthorizationPage(
  purpose: ExchangePurpose,
  /** As the catalogue names it: "okex" */
  exchange: string,
  page?: string,
) {
  // The exchanges' own apps take their pages; Coinbase signs in on the page only.
  const isInApp = purpose === 'login' && exchange === 'coinbase'
  if (page) await openPage(beginExchangeFlow(purpose, exchange, page), isInApp)
}
