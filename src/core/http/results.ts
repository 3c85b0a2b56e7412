import { isNotEmptyObject } from '@/core/display/utilities'
import { infoAlert } from '@/core/feedback/infoAlert'
import { textAbout } from '@/core/feedback/tellOfSuccess'
import { getMessage } from '@/i18n/getMessage'
import { ApiStatus, type ApiError, type ApiResult } from './api'
import { apiErrorAlert } from './apiErrorAlert'
import { NoAnswerError } from './client'

/** The service refused, or its server failed. */
export class ApiFailure extends Error {
  override name = 'ApiFailure'
  /** The refusal of a cached load that the user is to hear of. */
  isForUser = false
  constructor(
    readonly refusal?: ApiError,
    readonly httpStatus = 200,
  ) {
    super(refusal ? `refused with status ${refusal.status}` : `HTTP status ${httpStatus}`)
  }
}

/** The service's refusal behind a failure; a failed server and silence have none. */
export function refusalOf(failure: unknown) {
  const refusal = failure instanceof ApiFailure ? failure.refusal : undefined
  return refusal && isUnexpected(refusal) ? undefined : refusal
}

/**
 * Whether the service no longer takes the token that a call carried. The home-screen widget knows these refusals
 * by itself, in `modules/widget`: whatever changes here changes there.
 */
export const isTokenRefused = ({ status }: ApiError = {}) =>
  status === ApiStatus.Unauthorized || status === ApiStatus.WrongAccessToken

/** What an event tells of a failure: the service's own words, where it had any. */
export const reasonOf = (failure: unknown) => refusalOf(failure)?.error ?? String(failure)

/** What a press was about, in the user's words: whose or which, and where its end can be seen, if anywhere. */
export type About = { name?: string; place?: string }

/** The service was asked for a change and never said how that ended, and nothing shows it: nobody knows. */
export class UnknownEnd extends NoAnswerError {
  override name = 'UnknownEnd'
  /** `isOutdated` says that what the app shows of it is from before: nobody has answered a look for it either. */
  constructor(readonly isOutdated = false) {
    super('unknown end')
  }
}

/**
 * Whether the service has answered that something unexpected went wrong, and nothing else: that is a failed
 * server, which may have made the change all the same.
 */
export const isUnexpected = ({ status, error }: ApiError) =>
  status === ApiStatus.UnknownServerError && (!error || error === getMessage('error.code.5000'))

/** What kept something from being done or loaded: the service's own words, a failed server or silence. */
export function failureText(failure: unknown, about?: About) {
  if (failure instanceof UnknownEnd)
    return about?.place
      ? getMessage('Network.unknown.end.place', { place: about.place })
      : getMessage('Network.unknown.end')
  if (failure instanceof NoAnswerError) {
    if (!failure.isOffline) return getMessage('Network.unreached')
    // The end of a press may be read when the connection is back. What an earlier press changed isn't known here.
    return getMessage(about ? 'Network.unsent' : 'Network.check.alert.message')
  }
  const refusal = refusalOf(failure)
  if (refusal?.error) return refusal.error
  // Where money or keys are at stake, nobody is advised to try again.
  return getMessage(about?.place ? 'error.unchanged' : 'error.code.5000')
}

/** Shows what kept something from being done or loaded. */
export function tellOfFailure(failure: unknown, about?: About) {
  const text = textAbout(failureText(failure, about), about?.name)
  if (failure instanceof NoAnswerError) infoAlert('network_error', text)
  else {
    const refusal = refusalOf(failure) ?? {}
    // Whoever signs in again needn't hear that the former session had ended.
    apiErrorAlert(refusal, text, about !== undefined && !isTokenRefused(refusal))
  }
}

/** Data of a call, `undefined` for an empty answer. Anything else is raised, and it is the caller's to show. */
export async function quietDataOrThrow<T>(call: Promise<ApiResult<T>>) {
  const [data, error, httpStatus] = await call
  if (error || httpStatus) throw new ApiFailure(error, httpStatus)
  return data
}

/** A record that is never empty: an answer without it has failed. Whatever is raised is the caller's to show. */
export async function quietRecordOrThrow<T>(call: Promise<ApiResult<T>>) {
  const record = await quietDataOrThrow(call)
  if (record === undefined) throw new ApiFailure()
  return record
}

/**
 * For reads inside a cached query. Whatever fails is raised, so that the cache keeps the last good record;
 * the cache also shows a refusal, once.
 */
export async function dataOr<T>(call: Promise<ApiResult<T>>, empty: T) {
  try {
    return (await quietDataOrThrow(call)) ?? empty
  } catch (failure) {
    // That a session has ended is told once, by whoever signs the user out.
    if (failure instanceof ApiFailure) failure.isForUser = !isTokenRefused(failure.refusal)
    throw failure
  }
}

/** For reads inside a cached query, of a record that is never empty: an answer without it has failed. */
export async function recordOrThrow<T>(call: Promise<ApiResult<T>>) {
  const record = await dataOr(call, undefined)
  if (record === undefined) throw new ApiFailure()
  return record
}

/** For a list in the background that the service always has: an answer without one has failed too. */
export async function someOrThrow<T>(call: Promise<ApiResult<T[]>>) {
  const list = await quietDataOrThrow(call)
  if (!list?.length) throw new ApiFailure()
  return list
}

/** For loads in the background: a refusal is not shown, and counts as `empty` until the next load. */
export async function quietDataOr<T, Empty>(call: Promise<ApiResult<T>>, empty: Empty) {
  const [data, , httpStatus] = await call
  if (httpStatus) throw new ApiFailure(undefined, httpStatus)
  return data ?? empty
}

/** For writes whose answer shows whether they were made: one that wasn't is a refusal without words. */
export async function madeOnly<T>(
  call: Promise<ApiResult<T>>,
  isMade: (data: T) => boolean,
): Promise<ApiResult<T>> {
  const result = await call
  const [data, error, httpStatus] = result
  const isAnswered = !error && !httpStatus
  return isAnswered && (data === undefined || !isMade(data)) ? [undefined, {}] : result
}

/** For writes that say whether they were made. */
export const successOnly = <T extends { success: boolean }>(call: Promise<ApiResult<T>>) =>
  madeOnly(call, ({ success }) => success)

/** For writes that answer with what they made: an empty answer doesn't say that they made it. */
export const filledOnly = <T>(call: Promise<ApiResult<T>>) => madeOnly(call, isNotEmptyObject)

/** For a press that only asks: whatever kept the answer from coming is shown and raised. */
export async function dataOrThrow<T>(call: Promise<ApiResult<T>>) {
  try {
    return await quietDataOrThrow(call)
  } catch (failure) {
    tellOfFailure(failure)
    throw failure
  }
}
