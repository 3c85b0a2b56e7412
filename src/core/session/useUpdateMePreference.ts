import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { patch } from '@/core/query/patch'
import { queryClient } from '@/core/query/queryClient'
import { apiEditPrefs, apiEditPrivacy, type MePreferenceChange, type MeRecord } from './me'
import type { UserPrivacy } from './profile'
import { changeOfUser } from './userQuery'

const { getMe } = QueryCacheKeys.mine

// A setting that the record doesn't hold yet comes with the next load.
const withPreference = (change: MePreferenceChange) => (me?: MeRecord) =>
  me?.preferences && Object.keys(change).every(name => name in me.preferences!)
    ? { ...me, preferences: { ...me.preferences, ...change } }
    : me

const mutateMePreference = (change: MePreferenceChange) =>
  changeOfUser(apiEditPrefs(change), userId => patch(getMe(userId), withPreference(change)))

const mutateMePrivacy = (level: UserPrivacy) =>
  changeOfUser(
    apiEditPrivacy(level),
    userId => void queryClient.invalidateQueries({ queryKey: getMe(userId) }),
  )

/** Changes one setting of the user on the server. */
export const useUpdateMePreference = () => ({ mutateMePreference })
export const useUpdatePrivacy = () => ({ mutateMePrivacy })
