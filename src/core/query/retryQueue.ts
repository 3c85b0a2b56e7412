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
// fails for long joins a queue. After each pause the first in it asks for all. If it comes, so do the others; if not,
// it goes to the end, since it may fail for a reason of its own. Any other try of a load in the queue fails as its last
// one did, and sends nothing.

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
    failingSince.delete(query)
    return data
  } catch (failure) {
    if (mayPass(failure)) noteFailure(query, failure)
    throw failure
  }
}

/** Whether a load had better not be tried again by itself after this failure: its turn will come. */
export const isQueued = (failure: unknown) => [...queue.values()].includes(failure)

function noteFailure(query: Query, failure: unknown) {
  const now = performance.now()
  const since = failingSince.get(query) ?? now
  failingSince.set(query, since)
  silentSince ??= now
  if (!isPast(ALONE, since) && !isPast(IN_SILENCE, silentSince)) return
  queue.set(query, failure)
  if (!nextTurn) planTurn()
}

/** For each answer of the service, whatever it was asked. */
export function noteAnswer() {
  const since = silentSince
  silentSince = undefined
  if (since === undefined) return
  // What failed before a short silence has a reason of its own, which isn't over with it.
  askForAll(isPast(MINUTE, since) ? undefined : since)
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
  for (const query of queue.keys()) if (!isAwaited(query)) queue.delete(query)
  const [first] = queue.keys()
  if (first && focusManager.isFocused() && onlineManager.isOnline())
    void ask(first).then(hasCome => hasCome && askForAll())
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

/** Tries a load that has given up, or that is between two tries, and tells whether it has come. */
function ask(query: Query) {
  queue.delete(query)
  const { options, state } = query
  const isTrying = state.fetchStatus !== 'idle'
  if (isTrying) void query.cancel({ silent: true })
  // What has given up before is asked for once per try.
  const load = query.fetch(isTrying ? options : { ...options, retry: false })
  query.setOptions(options)
  return load.then(
    () => true,
    () => false,
  )
}

/** Asks for what has failed since then, now that there is reason to believe that it comes. */
function askForAll(since = 0) {
  const isMeant = (query: Query) => isAwaited(query) && failingSince.get(query)! >= since
  const all = [...queue.keys(), ...givenUp()].filter(isMeant)
  if (all.length === 0) return
  all.forEach(ask)
  pause = SHORTEST_PAUSE
  planTurn()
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
