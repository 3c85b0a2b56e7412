import { MINUTE, SECOND } from '@/core/config/time'
import { httpClient } from './client'

/** Clocks that are set by the network agree better than that. */
const AGREE = 2 * MINUTE

let ahead = 0
let lastTold = 0

httpClient.intercept(({ response, startedAt }) => {
  const now = Date.now()
  const told = Date.parse(response?.date ?? '')
  if (told) lastTold = told
  // The answer may have waited for an app that was put away.
  if (Number.isNaN(told) || Math.abs(now - startedAt) > MINUTE) return
  ahead = Math.abs(told - now) > AGREE ? told - now : 0
})

/**
 * Now, in milliseconds. Whatever the service dates is compared with this: a phone's clock may have been set by
 * hand, and be hours wrong.
 */
export const serviceTime = () => Date.now() + ahead

/**
 * What the service's clock showed at its last answer, or 0. It shows more by now, whatever the phone's does: for what
 * mustn't end too early.
 */
export const lastServiceTime = () => lastTold

/** Whether the service has made something since then, as far as clocks agree. It dates in seconds. */
export const isMadeSince = (time: number, { created_at }: { created_at: number }) =>
  created_at * SECOND > time - AGREE
