import { DAY, MINUTE } from '@/core/config/time'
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
/** Whoever comes back later still hears why that isn't taken, and for that the page has to be known. */
const KNOWN_FOR = DAY

// In the store, since the system may end the app while the user is at the exchange.
const begun = () =>
  kvGetList<ExchangeFlow>(KEY_FLOWS).filter(({ at }) => Date.now() - at < KNOWN_FOR)

/** The address of an authorization page, marked so that its return is known as the answer to it. */
export function beginExchangeFlow(purpose: ExchangePurpose, exchange: string, page: string) {
  const state = uuid()
  const flow: ExchangeFlow = { purpose, exchange, state, at: Date.now(), userId: signedInId() }
  kvSetObj(KEY_FLOWS, [...begun(), flow])
  const address = new URL(page)
  address.searchParams.set('state', state)
  return address.href
}

/**
 * The flow that a return ends: the page that this app opened for it. Each page is answered once; after it has run
 * out, its answer isn't taken.
 */
export function endExchangeFlow(purpose: ExchangePurpose, exchange: string, state?: string) {
  const flows = begun()
  const ended = flows.find(
    flow => flow.state === state && flow.purpose === purpose && flow.exchange === exchange,
  )
  const others = flows.filter(flow => flow !== ended)
  kvSetObj(KEY_FLOWS, others)
  return ended && { userId: ended.userId, hasRunOut: Date.now() - ended.at >= GOOD_FOR }
}
