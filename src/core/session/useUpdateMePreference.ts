import type { About } from '@/core/http/results'
import type { UserPrivacy } from '@/core/profiles/profile'
import { patch } from '@/core/query/patch'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { askOnce } from '@/core/query/reload'
import {
  apiEditPrefs,
  apiEditPrivacy,
  type MePreferenceChange,
  type MePreferences,
  type MeRecord,
} from './me'
import { sendOnce, useIsUnderWay } from './sendOnce'
import { meOf, patchMe } from './useMe'

const withPreference = (change: MePreferenceChange) => (me?: MeRecord) =>
  me && { ...me, preferences: { ...me.preferences, ...change } }

/** Some records hold true as 1. What was never set is no false. */
const isSame = (held: unknown, sent: unknown) =>
  held === sent || (held !== undefined && held !== null && Number(held) === Number(sent))

/** Whether the service holds what was sent. If it did so before the press, nothing is left to save. */
async function holds(userId: string, change: MePreferenceChange) {
  const preferences: Record<string, unknown> = (await askOnce(meOf(userId)))?.preferences ?? {}
  return Object.entries(change).every(([name, value]) => isSame(preferences[name], value))
}

const preferenceOf = (name: string) => `preference ${name}`

/** Whether a change of this setting is being saved. */
export const useIsPreferenceUnderWay = (name: keyof MePreferences) =>
  useIsUnderWay(preferenceOf(name))

const mutateMePreference = (change: MePreferenceChange, about?: About) =>
  sendOnce({
    what: preferenceOf(Object.keys(change).join()),
    about,
    call: () => apiEditPrefs(change),
    look: userId => holds(userId, change),
    apply: userId => patch(QueryCacheKeys.mine.getMe(userId), withPreference(change)),
  })

const PRIVACY = 'privacy'

export const useIsPrivacyUnderWay = () => useIsUnderWay(PRIVACY)

const mutateMePrivacy = (level: UserPrivacy, about?: About) =>
  sendOnce({
    what: PRIVACY,
    about,
    call: () => apiEditPrivacy(level),
    look: async userId => (await askOnce(meOf(userId)))?.privacy_level === level,
    apply: userId => patchMe(userId, { privacy_level: level }),
  })

/** Changes one setting of the user on the server. */
export const useUpdateMePreference = () => ({ mutateMePreference })
export const useUpdatePrivacy = () => ({ mutateMePrivacy })
