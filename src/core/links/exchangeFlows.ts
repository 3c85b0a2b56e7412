import { MINUTE } from '@/core/config/time'
import { uuid } from '@/core/device/randomId'
import { signedInId } from '@/core/session/currentUser'
import { kvGetList, kvSetObj } from '@/core/storage/store'

/** What an exchange's authorization page is opened for: to sign in, or to register a key. */
export type ExchangePurpose = 'login' | 'register'

type ExchangeFlow = {
  purpose: ExchangePurpose
  exchange: string
  state: string
  at: number
  /** Who opened the page; empty while nobody was signed in. */
  userId: string
}

const KEY_FLOWS = 'exchange_flows'
const GOOD_FOR = 15 * MINUTE

// In the store, since the system may end the app while the user is at the exchange.
const awaited = () =>
  kvGetList<ExchangeFlow>(KEY_FLOWS).filter(({ at }) => Date.now() - at < GOOD_FOR)

/** The address of an authorization page, marked so that its return is known as the answer to it. */
export function beginExchangeFlow(purpose: ExchangePurpose, exchange: string, page: string) {
  const state = uuid()
  const flow: ExchangeFlow = { purpose, exchange, state, at: Date.now(), userId: signedInId() }
  kvSetObj(KEY_FLOWS, [...awaited(), flow])
  const address = new URL(page)
  address.searchParams.set('state', state)
  return address.href
}

/** The flow that a return ends: the page that this app opened for it. Each page is answered once. */
export function endExchangeFlow(purpose: ExchangePurpose, exchange: string, state?: string) {
  const flows = awaited()
  const ended = flows.find(
    flow => flow.state === state && flow.purpose === purpose && flow.exchange === exchange,
  )
  const others = flows.filter(flow => flow !== ended)
  kvSetObj(KEY_FLOWS, others)
  return ended
}
