import { onlineManager } from '@tanstack/react-query'
import { SECOND, wait } from '@/core/config/time'
import type { ApiError, ApiResult } from '@/core/http/api'
import { NoAnswerError } from '@/core/http/client'
import { ApiFailure, quietDataOrThrow, refusalOf, UnknownEnd } from '@/core/http/results'
import { mayPass, pauseAfter } from '@/core/query/failedLoads'

/** Gives the change that was asked for, or the data that its lost answer held, if the service has made it. */
export type Look<T> = (refusal?: ApiError) => Promise<Partial<T> | undefined>

/** Exchanges take their time, and so does a lost connection: looks follow at once, and 5 and 15 seconds later. */
const PAUSES_BETWEEN_LOOKS = [0, 5 * SECOND, 10 * SECOND]

/** What a gateway says when the service behind it hasn't answered, and may still be at it. */
const GATEWAY = [502, 503, 504]

/**
 * What the service answered, or would have, as far as looks can tell; anything else is raised.
 * `isDoubtful` says that the same was asked for before and nobody knows yet how that ended: a refusal may be
 * the fruit of that.
 */
export async function outcomeOf<T>(
  call: () => Promise<ApiResult<T>>,
  isDoubtful: boolean,
  look?: Look<T>,
  mayBeLate = false,
): Promise<Partial<T>> {
  const wasOnline = onlineManager.isOnline()
  try {
    return (await quietDataOrThrow(call())) ?? {}
  } catch (failure) {
    const kind = kindOf(failure, wasOnline)
    const { found, isAnswered }: Seen<T> =
      look && isWorthALook(kind, isDoubtful || mayBeLate)
        ? await lookAfter(kind, look, refusalOf(failure))
        : { isAnswered: false }
    if (found) return found
    // After silence a look that finds nothing proves nothing; after a failed server it does.
    const isUnknown = kind === 'failed' && (isDoubtful || (look && !isAnswered))
    throw kind === 'silent' || isUnknown ? new UnknownEnd(look && !isAnswered) : failure
  }
}

/** Goes on looking until the service answers, or until nobody waits for that any more. */
export async function lookOn<T>(
  look: Look<T>,
  isAwaited: () => boolean,
  failures = 0,
): ReturnType<Look<T>> {
  await wait(pauseAfter(failures))
  if (!isAwaited()) return undefined
  try {
    return await look()
  } catch (failure) {
    return mayPass(failure) ? lookOn(look, isAwaited, failures + 1) : undefined
  }
}

type Kind = 'unsent' | 'silent' | 'failed' | 'refused'

function kindOf(failure: unknown, wasOnline: boolean): Kind {
  if (failure instanceof NoAnswerError) return wasOnline || !failure.isOffline ? 'silent' : 'unsent'
  if (!(failure instanceof ApiFailure)) return 'unsent'
  if (refusalOf(failure)?.status !== undefined) return 'refused'
  return GATEWAY.includes(failure.httpStatus) ? 'silent' : 'failed'
}

const isWorthALook = (kind: Kind, looksAtRefusals: boolean) =>
  kind === 'silent' || kind === 'failed' || (kind === 'refused' && looksAtRefusals)

type Seen<T> = { found?: Partial<T>; isAnswered: boolean }

/** Looks for the change as often as is worth it, and gives what the last look has shown. */
async function lookAfter<T>(kind: Kind, look: Look<T>, refusal?: ApiError) {
  let seen: Seen<T> = { isAnswered: false }
  for (const pause of PAUSES_BETWEEN_LOOKS) {
    if (pause) await wait(pause)
    seen = await ask(look, refusal)
    // Only after silence the service may still be at it.
    if (seen.found || (seen.isAnswered && kind !== 'silent')) break
  }
  return seen
}

async function ask<T>(look: Look<T>, refusal?: ApiError): Promise<Seen<T>> {
  try {
    return { found: await look(refusal), isAnswered: true }
  } catch (failure) {
    // "No such bot" is an answer too.
    return { isAnswered: refusalOf(failure)?.status !== undefined }
  }
}
