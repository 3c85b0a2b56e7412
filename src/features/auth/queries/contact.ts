import { supportMessenger } from '@/core/device/supportMessenger'
import { successOnly, type About } from '@/core/http/results'
import { askOnce } from '@/core/query/reload'
import type { MeRecord } from '@/core/session/me'
import { sendOnce, useIsUnderWay } from '@/core/session/sendOnce'
import { meOf, patchMe, reloadMe } from '@/core/session/useMe'
import { apiPostEditProfile, type ProfileChange } from '@/features/profile/api/editing'
import { getMessage } from '@/i18n/getMessage'

type Tell = (failure: unknown, about?: About) => void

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
    about: { place: getMessage('Settings.Settings.title') },
    call: () => successOnly(apiPostEditProfile({ ...contact, ...code })),
    // A code is good once: another press would be refused.
    async look(userId) {
      const me: Record<string, unknown> = { ...(await askOnce(meOf(userId))) }
      return Object.entries(proved).every(([field, value]) => me[field] === value)
    },
    apply(userId) {
      patchMe(userId, proved)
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
