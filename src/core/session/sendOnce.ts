import { atom } from 'jotai'
import { TWO_TAPS, wait } from '@/core/config/time'
import type { ApiError, ApiResult } from '@/core/http/api'
import {
  isTokenRefused,
  refusalOf,
  tellOfFailure,
  UnknownEnd,
  type About,
} from '@/core/http/results'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { rememberUser, signedInId, whenCurrent } from './currentUser'
import { lookOn, outcomeOf, type Look } from './outcomeOf'

type Sending<T> = {
  /** What is done to what, without any secret: "delete coin 7". */
  what: string
  call: () => Promise<ApiResult<T>>
  /** Brings the cached records of the user who pressed up to date. */
  apply?: (userId: string, data: Partial<T>) => unknown
  /**
   * Tells whether the service has made this very change though its answer didn't say so, if need be with
   * the data that the answer would have held. What was there before the press proves nothing. `askOnce`
   * gets the record that shows it; a record that can't tell is a reason to raise.
   */
  look?: (userId: string, refusal?: ApiError) => Promise<Partial<T> | boolean | undefined>
  /** It may have been done on another device, or by itself, and is refused then: a refusal gets a look too. */
  mayBeLate?: boolean
  /** The next press on the same means the opposite. */
  isToggle?: boolean
  /** The name and the place of what this changes, for the words that a failure is told in. */
  about?: About
  /** Takes the place of the general alert. An empty function keeps a failure quiet. */
  tell?: (failure: unknown, about?: About) => void
}

// Names only: nothing that is sent outlives its press.
const underWay = atom<readonly string[]>([])
const nameOf = (userId: string, what: string) => `${userId} ${what}`
const isUnderWay = (name: string) => cellStore.get(underWay).includes(name)

/**
 * What ended in silence and hasn't succeeded since, with the press that did so last: the service may have done
 * it, or still be at it.
 */
const doubtful = new Map<string, object>()

/** Whether the signed-in user has asked for this, with whatever button, and it isn't done yet. */
export const useIsUnderWay = (what: string) =>
  useCell(underWay, all => all.some(name => name === nameOf(signedInId(), what)))

/** Whether anything is under way whose name begins so: "delete coin " stands for each coin. */
export const useIsAnyUnderWay = (beginning: string) =>
  useCell(underWay, all => all.some(name => name.startsWith(nameOf(signedInId(), beginning))))

/**
 * Sends what a press asks for, and gives the answer's data. Without data there is nothing left to do:
 * the same was under way already, or it failed, which has been told.
 *
 *     export const deleteCoin = ({ id, name }: WatchlistCoin) =>
 *       sendOnce({
 *         what: `delete coin ${id}`,
 *         about: { name, place: getMessage('Watchlist.title') },
 *         call: () => apiDeleteCoin(id),
 *         look: async userId => (await askOnce(watchlistOf(userId))).every(coin => coin.id !== id),
 *         apply: userId => patch(watchlistOf(userId).queryKey, removeCoin(id)),
 *       })
 *
 *     const isDeleting = useIsUnderWay(`delete coin ${id}`)
 *     const [isSameUser] = useState(rememberUser)
 *     const press = async () => {
 *       if (!(await deleteCoin(coin))) return
 *       tellOfSuccess(getMessage('Watchlist.deleted'), coin.name)
 *       if (isSameUser()) navigation.goBack()
 *     }
 *
 * Where no answer came, `look` is asked up to three times within 15 seconds, and the change counts as under
 * way meanwhile; if that shows nothing, the user hears that it may have gone through, and where to see it.
 * If not even the last look was answered, that place shows what was before: so `look` is asked on until the
 * service answers or the same is pressed again, and what it finds is applied.
 *
 * A refusal that follows on such an end gets a look too. While another account is current, everything but the
 * call waits for the one that pressed: so speak first, then ask `rememberUser` before anything else.
 */
export async function sendOnce<T>(sending: Sending<T>) {
  const { what, call, apply, look, mayBeLate, isToggle, about, tell = tellOfFailure } = sending
  const userId = signedInId()
  const name = nameOf(userId, what)
  if (isUnderWay(name)) return undefined
  cellStore.set(underWay, all => [...all, name])
  const end = () => cellStore.set(underWay, all => all.filter(other => other !== name))
  const areTapsOver = wait(TWO_TAPS)
  const isSameSession = rememberUser()

  const lookAsUser: Look<T> | undefined =
    look &&
    (async refusal => {
      await whenCurrent(userId)
      const found = await look(userId, refusal)
      return found === true ? {} : found || undefined
    })
  const applyAsUser = async (data: Partial<T>) => {
    await whenCurrent(userId)
    await apply?.(userId, data)
  }
  const isAwaited = () => doubtful.get(name) === sending && !isUnderWay(name)
  const catchUp = async () => {
    const found = lookAsUser && (await lookOn(lookAsUser, isAwaited))
    // It stays doubtful: the next press would otherwise make it a second time.
    if (found && isAwaited()) await applyAsUser(found)
  }
  try {
    const outcome = outcomeOf(call, doubtful.has(name), lookAsUser, mayBeLate)
    const data = await outcome.catch(async failure => {
      if (failure instanceof UnknownEnd) doubtful.set(name, sending)
      await whenCurrent(userId)
      // That a session has ended is told by whoever signs the user out.
      if (isSameSession() || !isTokenRefused(refusalOf(failure))) tell(failure, about)
      if (failure instanceof UnknownEnd && failure.isOutdated) void catchUp()
    })
    if (!data) {
      // The second tap of a quick finger asks for no second try.
      await areTapsOver
      return undefined
    }
    doubtful.delete(name)
    await applyAsUser(data)
    await whenCurrent(userId)
    return data
  } finally {
    // Nor does it ask for the opposite.
    if (isToggle) void areTapsOver.then(end)
    else end()
  }
}

/** For a press of an earlier run of the app, which ended before the answer came. */
export const leaveDoubtful = (what: string) => void doubtful.set(nameOf(signedInId(), what), {})

/** Whether an earlier press for this ended in silence: what a look finds then may be the fruit of that one. */
export const isDoubtful = (what: string) => doubtful.has(nameOf(signedInId(), what))

/**
 * Whether something may have been done although nobody has heard of it: waits for what is under way, and is
 * true after that, or after silence. For whoever would take the change for somebody else's.
 */
export async function mayBeDone(what: string) {
  const name = nameOf(signedInId(), what)
  if (!isUnderWay(name)) return isDoubtful(what)
  await new Promise<void>(done => {
    const stop = cellStore.sub(underWay, () => {
      if (isUnderWay(name)) return
      stop()
      done()
    })
  })
  return true
}
