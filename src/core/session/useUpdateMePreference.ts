import type { UserPrivacy } from '@/core/profiles/profile'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { patch } from '@/core/query/patch'
import { queryClient } from '@/core/query/queryClient'
import {
  apiEditPrefs,
  apiEditPrivacy,
  type MePreferenceChange,
  type MePreferences,
  type MeRecord,
} from './me'
import { sendOnce, useIsUnderWay } from './sendOnce'

const { getMe } = QueryCacheKeys.mine

// A setting that the record doesn't hold yet comes with the next load.
const withPreference = (change: MePreferenceChange) => (me?: MeRecord) =>
  me?.preferences && Object.keys(change).every(name => name in me.preferences!)
    ? { ...me, preferences: { ...me.preferences, ...change } }
    : me

const preferenceOf = (name: string) => `preference ${name}`

/** Whether a change of this setting is being saved. */
export const useIsPreferenceUnderWay = (name: keyof MePreferences) =>
  useIsUnderWay(preferenceOf(name))

const mutateMePreference = (change: MePreferenceChange) =>
  sendOnce({
    what: preferenceOf(Object.keys(change).join()),
    call: () => apiEditPrefs(change),
    apply: userId => patch(getMe(userId), withPreference(change)),
  })

const mutateMePrivacy = (level: UserPrivacy) =>
  sendOnce({
    what: 'privacy',
    call: () => apiEditPrivacy(level),
    apply: userId => void queryClient.invalidateQueries({ queryKey: getMe(userId) }),
  })

/** Changes one setting of the user on the server. */
export const useUpdateMePreference = () => ({ mutateMePreference })
export const useUpdatePrivacy = () => ({ mutateMePrivacy })
