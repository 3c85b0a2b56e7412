import { supportMessenger } from '@/core/device/supportMessenger'
import { successOnly } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import { signedInId } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { apiPostEditProfile, type ProfileChange } from '@/features/profile/api/editing'
import { meOf, patchMe, reloadMe } from '@/core/session/useMe'

type Tell = (failure: unknown) => void

const contactOf = (value: string) => `change contact to ${value}`
export const useIsContactUnderWay = (value: string) => useIsUnderWay(contactOf(value))

/** The user has the new address or number as soon as the code has proved it. */
const save = (
  contact: { email: string } | { phone: string },
  code: ProfileChange,
  confirmed: MeRecord,
  tell: Tell,
) => {
  const proved = { ...contact, ...confirmed }
  return sendOnce({
    what: contactOf(Object.values(contact).join()),
    call: () => successOnly(apiPostEditProfile({ ...contact, ...code })),
    // A code is good once: another press would be refused.
    async look(userId) {
      const me: Record<string, unknown> = { ...(await askOnce(meOf(userId))) }
      return Object.entries(proved).every(([field, value]) => me[field] === value)
    },
    apply(userId) {
      patchMe(userId, proved)
      if (userId !== signedInId()) return
      void reloadMe()
      supportMessenger.updateUser(contact)
    },
    tell,
  })
}

export const saveEmail = (email: string, code: string, tell: Tell) =>
  save({ email }, { email_code: code }, { email_confirmed: true }, tell)

export const savePhone = (phone: string, code: string, tell: Tell) =>
  save({ phone }, { phone_code: code }, { phone_confirmed: true }, tell)
