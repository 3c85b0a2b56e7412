import {
  focusManager,
  onlineManager,
  type InfiniteData,
  type Query,
  type QueryKey,
} from '@tanstack/react-query'
import { SECOND } from '@/core/config/time'
import { mayPass, queryCache } from './failedLoads'

// When a load that has failed is asked for again.
//
// A load is tried four times in a row. If every phone went on like that, a service that is down would stay so: what
// hasn't come by then waits here, until it comes or no screen shows it any more. All that wait share one clock, and are
// asked for once at each of its turns. Any other try meanwhile, by a poll or one more screen, sends nothing and fails as
// the last one did.
//
// While the service answers nothing at all, each turn asks for one load only, and for another one each time. The first
// answer, to whatever request, has all others asked for at once.

/** What waits, each with why it hasn't come. While it is asked for there is no such reason, and its tries are sent. */
const waiting = new Map<Query, unknown>()

/** Whether the service has answered anything since the last turn, nothing since then, or nothing for longer. */
let service: 'answers' | 'unheard' | 'silent' = 'silent'

/** Whoever has read so far in a list that grows goes on there: new rows at its top would move it away. */
export function isFarDown({ state }: Query) {
  const { pages } = Object(state.data) as Partial<InfiniteData<unknown>>
  return Array.isArray(pages) && pages.length > 3
}

/** Whoever reads on asks for the next page of a list: it never waits, and says nothing of the list before it. */
const isNextPage = ({ state }: Query) => Boolean(state.fetchMeta?.fetchMore)

/** Stands between every load and the service. */
export async function askUnlessWaiting<T>(query: Query, load: () => T | Promise<T>) {
  const failure = isNextPage(query) ? undefined : waiting.get(query)
  if (failure) throw failure
  return load()
}

/** How often a load is tried again in a row: not at all if nothing else is answered either, or if nothing was sent. */
export function retriesAfter(failure: unknown) {
  const isDown = waiting.size > 0 && service === 'silent'
  return isDown || [...waiting.values()].includes(failure) ? 0 : 3
}

/** A load's own `retry` knows which failures are worth another try, however many there were. Some have none. */
const isWorthWhile = ({ options: { retry } }: Query, failure: Error) =>
  typeof retry === 'function' ? retry(-1, failure) : mayPass(failure)

queryCache.subscribe(event => {
  const { query } = event
  const isAwaited = event.type !== 'removed' && query.isActive() && !isFarDown(query)
  if (!isAwaited) waiting.delete(query)
  if (!isAwaited || event.type !== 'updated' || isNextPage(query)) return
  const { action } = event
  // A record may also have been changed by hand.
  if (action.type === 'success' && !action.manual) waiting.delete(query)
  if (action.type !== 'error') return
  if (isWorthWhile(query, action.error as Error)) wait(query, action.error)
  else waiting.delete(query)
})

function wait(query: Query, failure: unknown) {
  const isFirst = waiting.size === 0
  waiting.set(query, failure)
  if (!isFirst) return
  // Nobody knows yet whether anything else is answered. If so, that has it asked for again at once.
  service = 'silent'
  pause = SHORTEST_PAUSE
  planTurn()
}

const SHORTEST_PAUSE = 2 * SECOND
const LONGEST_PAUSE = 20 * SECOND
let pause = SHORTEST_PAUSE
let nextTurn: ReturnType<typeof setTimeout> | undefined

function planTurn() {
  clearTimeout(nextTurn)
  if (waiting.size === 0) return
  // Phones that an outage has met at the same moment don't ask at the same moment.
  nextTurn = setTimeout(takeTurn, pause * (0.7 + 0.3 * Math.random()))
  pause = Math.min(2 * pause, LONGEST_PAUSE)
}

function takeTurn() {
  if (focusManager.isFocused() && onlineManager.isOnline()) {
    service = service === 'answers' ? 'unheard' : 'silent'
    askForAll(service === 'silent' ? 1 : undefined)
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

/** For each answer of the service. After a change the screens mustn't go on showing what was before. */
export function noteAnswer(isToChange: boolean) {
  const wasSilent = service === 'silent'
  service = 'answers'
  if (wasSilent || isToChange) askForAll()
}

/** Whether a load waits, and isn't just being asked for. */
export function isWaiting(query: Query) {
  const { fetchStatus } = query.state
  // A next page that waits for the connection comes with it, unless it is broken off here.
  const isComing = fetchStatus === 'fetching' || (fetchStatus === 'paused' && isNextPage(query))
  return waiting.has(query) && !isComing
}

const askForAll = (most?: number) =>
  [...waiting.keys()].filter(isWaiting).slice(0, most).forEach(ask)

function ask(query: Query) {
  // The next turn is another's.
  waiting.delete(query)
  waiting.set(query, undefined)
  const { options, state } = query
  // What was begun without a connection would go on as before, and send nothing.
  if (state.fetchStatus === 'paused') void query.cancel({ silent: true })
  const load = query.fetch({ ...options, retry: false })
  query.setOptions(options)
  return load.catch(() => {})
}

/** For what the user asks for, which waits for no turn. */
export function askOutOfTurn(queryKey: QueryKey) {
  const query = queryCache.find({ queryKey })
  return query && isWaiting(query) ? ask(query) : undefined
}
