import {
  hashKey,
  notifyManager,
  QueryCache,
  type Query,
  type QueryKey,
} from '@tanstack/react-query'
import { atom } from 'jotai'
import { SECOND } from '@/core/config/time'
import { apiErrorAlert } from '@/core/http/apiErrorAlert'
import { NoAnswerError } from '@/core/http/client'
import { ApiFailure, refusalOf } from '@/core/http/results'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'

/** Silence and a failing server may be over in a few seconds; what the service refuses, it refuses again. */
export const mayPass = (failure: unknown) =>
  failure instanceof NoAnswerError ||
  (failure instanceof ApiFailure && refusalOf(failure)?.status === undefined)

/**
 * The pause before another try, for what is asked for until it is there without being a load. If every phone went on
 * asking every few seconds, a service that is down would stay so.
 */
export const pauseAfter = (failures: number) =>
  (failures < 30 ? 2 : 15 + 30 * Math.random()) * SECOND

/** Why something didn't come, by the hash of its load's key. It stays until there is something. */
const failures = atom<ReadonlyMap<string, Error>>(new Map())

function note({ queryHash }: Pick<Query, 'queryHash'>, failure?: Error) {
  // In turn with what the load itself tells: a screen would otherwise show its old state in between.
  notifyManager.schedule(() => {
    const known = cellStore.get(failures)
    if (known.get(queryHash)?.message === failure?.message) return
    const next = new Map(known)
    if (failure) next.set(queryHash, failure)
    else next.delete(queryHash)
    cellStore.set(failures, next)
  })
}

/** Why a load has nothing to show yet, from its second failed try on. */
export const useFailure = (queryKey: QueryKey) =>
  useCell(failures, known => known.get(hashKey(queryKey)))

const nextPageOf = (queryHash: string) => ({ queryHash: `${queryHash} next page` })

/** Why the next page of a list didn't come: a reload in between only brings what was there. */
export const useNextPageFailure = (queryKey: QueryKey) =>
  useCell(failures, known => known.get(nextPageOf(hashKey(queryKey)).queryHash))

/** What the user has heard of refused loads, by their keys: what reloads by itself says it once. */
const told = new Map<string, string>()

/** For a reload that the user asks for: its refusal is news again. */
export const tellAgain = () => told.clear()

export const queryCache = new QueryCache({
  onSuccess(_data, query) {
    told.delete(query.queryHash)
  },
  onError(failure, { queryHash }) {
    const refusal = refusalOf(failure)
    if (!refusal || mayPass(failure) || !(failure as ApiFailure).isForUser) return
    const words = JSON.stringify(refusal)
    // Two loads that are refused alike are one piece of news.
    if (![...told.values()].includes(words)) apiErrorAlert(refusal)
    told.set(queryHash, words)
  },
})

queryCache.subscribe(event => {
  const { queryHash, state } = event.query
  if (event.type === 'removed') return note(nextPageOf(queryHash))
  if (event.type !== 'updated' || !state.fetchMeta?.fetchMore) return
  const { action } = event
  if (action.type === 'error') note(nextPageOf(queryHash), action.error as Error)
  // A record of the list may also have been changed by hand.
  if (action.type === 'success' && !action.manual) note(nextPageOf(queryHash))
})

queryCache.subscribe(event => {
  const { query } = event
  if (event.type === 'removed' || query.state.data !== undefined) return note(query)
  if (event.type !== 'updated') return
  const { action } = event
  if (action.type === 'pause') note(query, new NoAnswerError('no connection'))
  if (action.type === 'failed' && action.failureCount > 1) note(query, action.error)
  if (action.type === 'error') note(query, action.error as Error)
})
