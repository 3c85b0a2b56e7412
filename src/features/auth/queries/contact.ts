import { supportMessenger } from '@/core/device/supportMessenger'
import { dataOrThrow } from '@/core/http/results'
import { signedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { apiPostEditProfile, type ProfileChange } from '@/features/profile/api/editing'
import { patchMe, reloadMe } from '@/core/session/useMe'

type Contact = { email: string } | { phone: string }

/** Tells whether the code proved the new address or number, which the user has from then on. */
async function save(contact: Contact, code: ProfileChange, confirmed: MeRecord) {
  const userId = signedInId()
  const data = await dataOrThrow(apiPostEditProfile({ ...contact, ...code }))
  if (!data?.success) return false
  patchMe(userId, { ...contact, ...confirmed })
  if (userId === signedInId()) {
    void reloadMe()
    supportMessenger.updateUser(contact)
  }
  return true
}

export const saveEmail = (email: string, code: string) =>
  save({ email }, { email_code: code }, { email_confirmed: true })

export const savePhone = (phone: string, code: string) =>
  save({ phone }, { phone_code: code }, { phone_confirmed: true })
