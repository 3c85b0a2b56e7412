import {
  focusManager,
  onlineManager,
  type InfiniteData,
  type Query,
  type QueryKey,
} from '@tanstack/react-query'
import { MINUTE, SECOND } from '@/core/config/time'
import { mayPass, queryCache } from './failedLoads'

// When a load that has failed is asked for again.
//
// At first each load tries for itself. If every phone went on like that, a service that is down would stay so: what
// fails for long joins a queue, and is asked for once after each pause. Any other try of it fails as its last one did,
// and sends nothing. While the service answers nothing at all, only the first in the queue is asked for. If it comes, so
// do the others; if not, it goes to the end, since it may fail for a reason of its own.

/** For so long a load tries for itself: less if the service answers nothing else either. */
const ALONE = MINUTE
const IN_SILENCE = 15 * SECOND

/** The loads that wait for their turn, each with the reason why it didn't come. */
const queue = new Map<Query, unknown>()

/** Since when a load has failed, and since when the service has answered nothing at all. */
const failingSince = new WeakMap<Query, number>()
let silentSince: number | undefined

const isPast = (time: number, since: number) => performance.now() - since >= time

/** Whoever has read so far in a list that grows goes on there: new rows at its top would move it away. */
export function isFarDown({ state }: Query) {
  const { pages } = Object(state.data) as Partial<InfiniteData<unknown>>
  return Array.isArray(pages) && pages.length > 3
}

/** Only whoever reads on asks for the next page of a list. */
const isNextPage = ({ state }: Query) => Boolean(state.fetchMeta?.fetchMore)

/** Whether a screen would have something from another try. */
export const isAwaited = (query: Query) =>
  query.isActive() && !isFarDown(query) && !isNextPage(query)

/** Stands between every load and the service. */
export async function askUnlessQueued<T>(query: Query, load: () => T | Promise<T>) {
  if (isNextPage(query)) return load()
  if (queue.has(query)) throw queue.get(query)
  try {
    const data = await load()
    forget(query)
    return data
  } catch (failure) {
    if (mayPass(failure)) noteFailure(query, failure)
    else forget(query)
    throw failure
  }
}

/** Whether a load had better not be tried again by itself after this failure: its turn will come. */
export const isQueued = (failure: unknown) => [...queue.values()].includes(failure)

function forget(query: Query) {
  queue.delete(query)
  failingSince.delete(query)
}

function noteFailure(query: Query, failure: unknown) {
  const now = performance.now()
  const since = failingSince.get(query) ?? now
  failingSince.set(query, since)
  silentSince ??= now
  if (!isPast(ALONE, since) && !isPast(IN_SILENCE, silentSince)) return
  queue.set(query, failure)
  if (!nextTurn) planTurn()
}

/** For each answer of the service. After a change the screens mustn't go on showing what was before. */
export function noteAnswer(isToChange: boolean) {
  const since = silentSince
  silentSince = undefined
  if (isToChange) askForAll()
  // What failed before a short silence has a reason of its own, which isn't over with it.
  else if (since !== undefined) askForAll(isPast(MINUTE, since) ? undefined : since)
}

const SHORTEST_PAUSE = 2 * SECOND
const LONGEST_PAUSE = 20 * SECOND
let pause = SHORTEST_PAUSE
let nextTurn: ReturnType<typeof setTimeout> | undefined

function planTurn() {
  clearTimeout(nextTurn)
  nextTurn = undefined
  if (queue.size === 0) return
  // Phones that an outage has met at the same moment don't ask at the same moment.
  nextTurn = setTimeout(takeTurn, pause * (0.7 + 0.3 * Math.random()))
  pause = Math.min(2 * pause, LONGEST_PAUSE)
}

function takeTurn() {
  // What nobody waits for any more may try for itself when it is wanted again.
  for (const query of queue.keys()) if (!isAwaited(query)) forget(query)
  if (focusManager.isFocused() && onlineManager.isOnline()) {
    const isSilent = silentSince !== undefined && isPast(IN_SILENCE, silentSince)
    const all = [...queue.keys()]
    ;(isSilent ? all.slice(0, 1) : all).forEach(ask)
  }
  planTurn()
}

/** Whoever takes up the app or has a connection again doesn't wait for the next turn. */
function askAtReturn(isBack: boolean) {
  if (!isBack) return
  pause = SHORTEST_PAUSE
  takeTurn()
}
focusManager.subscribe(askAtReturn)
onlineManager.subscribe(askAtReturn)

/** What has ended its tries without an answer, and isn't in the queue. */
const givenUp = () =>
  queryCache.findAll({
    fetchStatus: 'idle',
    predicate: query =>
      query.state.status === 'error' &&
      mayPass(query.state.error) &&
      isAwaited(query) &&
      !queue.has(query),
  })

/** Where one has come, the others needn't wait for long. */
function hurry() {
  pause = SHORTEST_PAUSE
  planTurn()
}

/** Tries a load that has given up, or that is between two tries. */
function ask(query: Query) {
  queue.delete(query)
  const { options, state } = query
  const isTrying = state.fetchStatus !== 'idle'
  if (isTrying) void query.cancel({ silent: true })
  // What has given up before is asked for once per try.
  const load = query.fetch(isTrying ? options : { ...options, retry: false })
  query.setOptions(options)
  return load.then(hurry, () => {})
}

/** Asks for what has failed since then, now that there is reason to believe that it comes. */
function askForAll(since = 0) {
  const isMeant = (query: Query) => isAwaited(query) && failingSince.get(query)! >= since
  ;[...queue.keys(), ...givenUp()].filter(isMeant).forEach(ask)
}

/** For what the user asks for, which waits for no turn. */
export function askOutOfTurn(queryKey: QueryKey) {
  const query = queryCache.find({ queryKey })
  return query && queue.has(query) ? ask(query) : undefined
}

// What has given up is tried again: after a change the screen would go on showing what was before.
queryCache.subscribe(event => {
  if (event.type !== 'updated' || event.action.type !== 'error') return
  const { query } = event
  const { errorUpdateCount } = query.state
  setTimeout(() => {
    // A later failure has a pause of its own.
    const isLatest = query.state.errorUpdateCount === errorUpdateCount
    if (isLatest && givenUp().includes(query)) void ask(query)
  }, 10 * SECOND)
})
