import { setUserSingleProperty } from '@/core/telemetry/user'
import { signedInId } from './currentUser'

/** Analytics knows the current user only: what was loaded for another by now is none of theirs. */
export function setPropertyOfUser(userId: string, name: string, value: unknown) {
  if (userId === signedInId()) setUserSingleProperty(name, value)
}
