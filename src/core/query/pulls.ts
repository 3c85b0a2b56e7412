import type { Query } from '@tanstack/react-query'
import { SECOND } from '@/core/config/time'
import { showToast } from '@/core/feedback/showToast'
import { NoAnswerError } from '@/core/http/client'
import { failureText } from '@/core/http/results'
import { mayPass, queryCache, tellAgain } from './failedLoads'
import { askOutOfTurn } from './retryQueue'

/** A screen begins its loads once it has been drawn anew. */
const BEGIN = 300
/** After that long a first failed try is told of; a quick one may only have been a slip. */
const LONG = 5 * SECOND

let pulledAt = 0
/** The loads that a pull to refresh waits for, by the hash of their keys. */
const awaited = new Set<string>()

function tell(failure: unknown) {
  awaited.clear()
  showToast({ id: 'refresh', iconType: 'error', text: failureText(failure) })
}

/**
 * For a pull to refresh. What was there stays when nothing newer comes, so a toast has to tell; what has
 * nothing to show yet says so in its own place.
 */
export function watchPull() {
  tellAgain()
  awaited.clear()
  pulledAt = Date.now()
  setTimeout(() => {
    // What has failed for long may have done so again already, without being asked for.
    const isReload = ({ state }: Query) =>
      state.data !== undefined && (state.fetchStatus !== 'idle' || state.errorUpdatedAt >= pulledAt)
    const reloads = queryCache.findAll({ predicate: query => query.isActive() && isReload(query) })
    reloads.forEach(({ queryHash, queryKey }) => {
      awaited.add(queryHash)
      void askOutOfTurn(queryKey)
    })
    if (reloads.some(({ state }) => state.fetchStatus === 'paused'))
      tell(new NoAnswerError('no connection'))
  }, BEGIN)
}

queryCache.subscribe(event => {
  if (event.type !== 'updated' || !awaited.has(event.query.queryHash)) return
  const { action, query } = event
  if (action.type === 'success') awaited.delete(query.queryHash)
  if (action.type !== 'failed' && action.type !== 'error') return
  const isSlip = action.type === 'failed' && action.failureCount < 2 && Date.now() - pulledAt < LONG
  // A refusal is told by the cache itself.
  if (!isSlip && mayPass(action.error)) tell(action.error)
})
