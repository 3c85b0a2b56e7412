import { atom } from 'jotai'
import type { ApiResult } from '@/core/http/api'
import { quietDataOrThrow, refusalOf, tellOfFailure } from '@/core/http/results'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { signedInId } from './currentUser'

type Sending<T> = {
  /** What is done to what, without any secret: "delete coin 7". */
  what: string
  call: () => Promise<ApiResult<T>>
  /** Brings the cached records of the user who pressed up to date: by then another may be current. */
  apply?: (userId: string, data: Partial<T>) => unknown
  /**
   * Runs once after silence or a failed server, and tells whether the service did it all the same, if
   * need be with the data that the lost answer held. `askOnce` gets the record that shows it.
   */
  look?: (userId: string) => Promise<Partial<T> | boolean | undefined>
  /** Takes the place of the general alert. An empty function keeps a failure quiet. */
  tell?: (failure: unknown) => void
}

// Names only: nothing that is sent outlives its press.
const underWay = atom<readonly string[]>([])
const nameOf = (userId: string, what: string) => `${userId} ${what}`

/** Whether the signed-in user has asked for this, with whatever button, and it isn't done yet. */
export const useIsUnderWay = (what: string) =>
  useCell(underWay, all => all.some(name => name === nameOf(signedInId(), what)))

/**
 * Sends what a press asks for, and gives the answer's data. Without data there is nothing left to do:
 * the same was under way already, or it failed, which has been told.
 *
 *     export const deleteCoin = (id: number) =>
 *       sendOnce({
 *         what: `delete coin ${id}`,
 *         call: () => apiDeleteCoin(id),
 *         apply: userId => patch(watchlistOf(userId).queryKey, removeCoin(id)),
 *       })
 *
 *     const isDeleting = useIsUnderWay(`delete coin ${id}`)
 *     const press = async () => {
 *       if (await deleteCoin(id)) showToast({ text: getMessage('Watchlist.deleted') })
 *     }
 */
export async function sendOnce<T>({ what, call, apply, look, tell = tellOfFailure }: Sending<T>) {
  const userId = signedInId()
  const name = nameOf(userId, what)
  if (cellStore.get(underWay).includes(name)) return undefined
  cellStore.set(underWay, all => [...all, name])
  try {
    const data = await answerTo(call, async () => userId === signedInId() && look?.(userId)).catch(
      failure => void tell(failure),
    )
    if (data) await apply?.(userId, data)
    return data
  } finally {
    cellStore.set(underWay, all => all.filter(other => other !== name))
  }
}

/** What the service answered, or would have, as far as a look can tell. */
async function answerTo<T>(
  call: Sending<T>['call'],
  look: () => ReturnType<NonNullable<Sending<T>['look']>>,
): Promise<Partial<T>> {
  try {
    return (await quietDataOrThrow(call())) ?? {}
  } catch (failure) {
    const isRefused = refusalOf(failure)?.status !== undefined
    const found = !isRefused && (await look().catch(() => false))
    if (!found) throw failure
    return found === true ? {} : found
  }
}
