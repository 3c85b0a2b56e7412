import type { ApiResult } from '@/core/http/api'
import { refusalOf } from '@/core/http/results'

const GONE = 5014

/** Whether a load was refused because what it asks for is there no more. */
export const isRefusedAsGone = (failure: unknown) => refusalOf(failure)?.status === GONE

/** For deleting what somebody may have deleted already: that it is gone is what was asked for. */
export async function goneIsDone(call: Promise<ApiResult<unknown>>): Promise<ApiResult<object>> {
  const [, error, httpStatus] = await call
  return error?.status === GONE ? [{}, undefined] : [{}, error, httpStatus]
}

/** Whether the service says of something that it is gone; raises when it says nothing. */
export const isPostGone = (load: Promise<unknown>) =>
  load.then(
    () => false,
    failure => {
      if (isRefusedAsGone(failure)) return true
      throw failure
    },
  )
