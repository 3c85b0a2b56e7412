import { ApiStatus, type ApiError, type ApiResult } from './api'
import { apiErrorAlert } from './apiErrorAlert'

/** The service refused, or its server failed. */
export class ApiFailure extends Error {
  override name = 'ApiFailure'
  constructor(
    readonly refusal?: ApiError,
    readonly httpStatus = 200,
  ) {
    super(refusal ? `refused with status ${refusal.status}` : `HTTP status ${httpStatus}`)
  }
}

/** The service's refusal behind a failure; a failed server and silence have none. */
export const refusalOf = (failure: unknown) =>
  failure instanceof ApiFailure ? failure.refusal : undefined

/** Whether the service no longer takes the token that a call carried. */
export const isTokenRefused = ({ status }: ApiError = {}) =>
  status === ApiStatus.Unauthorized || status === ApiStatus.WrongAccessToken

/** What an event tells of a failure: the service's own words, where it had any. */
export const reasonOf = (failure: unknown) => refusalOf(failure)?.error ?? String(failure)

/** Data of a call, `undefined` for an empty answer. Anything else is raised, and it is the caller's to show. */
export async function quietDataOrThrow<T>(call: Promise<ApiResult<T>>) {
  const [data, error, httpStatus] = await call
  if (error || httpStatus) throw new ApiFailure(error, httpStatus)
  return data
}

/**
 * For reads inside a cached query. A refusal is shown; like a failed server it is also raised, so
 * that the cache keeps the last good record.
 */
export async function dataOr<T>(call: Promise<ApiResult<T>>, empty: T) {
  try {
    return (await quietDataOrThrow(call)) ?? empty
  } catch (failure) {
    const refusal = refusalOf(failure)
    // That a session has ended is told once, by whoever signs the user out.
    if (refusal && !isTokenRefused(refusal)) apiErrorAlert(refusal)
    throw failure
  }
}

/** For loads in the background: a refusal is not shown, and counts as `empty` until the next load. */
export async function quietDataOr<T, Empty>(call: Promise<ApiResult<T>>, empty: Empty) {
  const [data, , httpStatus] = await call
  if (httpStatus) throw new ApiFailure(undefined, httpStatus)
  return data ?? empty
}

/** For writes that say whether they were made: one that wasn't is a refusal without words. */
export async function successOnly<T extends { success: boolean }>(
  call: Promise<ApiResult<T>>,
): Promise<ApiResult<T>> {
  const result = await call
  const [data, error, httpStatus] = result
  return data?.success || error || httpStatus ? result : [undefined, {}]
}

/** Shows what kept something from being done: the service's own words, or the general text. */
export const tellOfFailure = (failure: unknown) => apiErrorAlert(refusalOf(failure) ?? {})

/** For writes: whatever kept the change from being made is shown and raised. */
export async function dataOrThrow<T>(call: Promise<ApiResult<T>>) {
  try {
    return await quietDataOrThrow(call)
  } catch (failure) {
    tellOfFailure(failure)
    throw failure
  }
}
