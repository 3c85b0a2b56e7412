import { aboutKey } from '@/core/exchanges/aboutKey'
import {
  apiCopierKeyRefresh,
  apiDeleteKey,
  apiEditKey,
  type ApiKeyChange,
  type ApiKeyRecord,
} from '@/core/exchanges/apiKeys'
import { showToast } from '@/core/feedback/showToast'
import { tellOfSuccess, textAbout } from '@/core/feedback/tellOfSuccess'
import { ApiFailure, tellOfFailure } from '@/core/http/results'
import { patch } from '@/core/query/patch'
import { askOnce } from '@/core/query/reload'
import { rememberUser } from '@/core/session/currentUser'
import type { MeRecord } from '@/core/session/me'
import { isDoubtful, sendOnce, useIsAnyUnderWay, useIsUnderWay } from '@/core/session/sendOnce'
import { meOf, reloadMe } from '@/core/session/useMe'
import { reloadLeagues } from '@/features/leagues/queries/leagues'
import { getMessage } from '@/i18n/getMessage'
import { reloadKeys } from './myKeys'

// All that changes a key: one must be done before the next begins.
const changeOf = (keyId: string) => `change key ${keyId}: `
const editOf = (keyId: string) => `${changeOf(keyId)}edit`
const endOf = (keyId: string) => `${changeOf(keyId)}disconnect`

export const useIsKeyChanging = (keyId: string) => useIsAnyUnderWay(changeOf(keyId))
export const useIsKeyEnding = (keyId: string) => useIsUnderWay(endOf(keyId))

type KeyToRead = Pick<ApiKeyRecord, 'key_id'> & Partial<ApiKeyRecord>

type Told = 'end' | 'failure' | 'nothing'

/** Has the service read a key anew, and gives whether it could. The user hears so much of it. */
export async function refreshKey(
  { key_id, is_first_time, name, exchange = '' }: KeyToRead,
  told: Told = 'failure',
) {
  const about = aboutKey({ name, exchange })
  const read = await sendOnce({
    what: `refresh key ${key_id}`,
    about,
    call: () => apiCopierKeyRefresh(key_id),
    apply: reloadKeys,
    tell(failure) {
      if (told !== 'nothing') tellOfFailure(failure, about)
      if (is_first_time) void reloadKeys()
    },
  })
  const isRead = Boolean(read?.length)
  if (read && told === 'end') {
    const text = getMessage(`ApiList.ApiBottomViewer.refreshApi.${isRead ? 'success' : 'unread'}`)
    showToast({ text: textAbout(text, about.name) })
  }
  return isRead
}

const patchKeys = (userId: string, change: (keys: ApiKeyRecord[]) => ApiKeyRecord[]) =>
  patch<MeRecord>(meOf(userId).queryKey, me => me && { ...me, keys: me.keys && change(me.keys) })

/** Renames a key, or puts a new one of the same exchange account in its place, and has it read anew. */
export async function editKey(api: ApiKeyRecord, change: Omit<ApiKeyChange, 'id'>) {
  const id = api.key_id
  const isSameUser = rememberUser()
  const saved = await sendOnce({
    what: editOf(id),
    about: aboutKey(api),
    async call() {
      const result = await apiEditKey({ id, ...change })
      // An empty answer is a success, a plain no is none.
      return result[0]?.success === false ? [undefined, {}] : result
    },
    async look(userId) {
      const me = await askOnce(meOf(userId))
      const key = me?.keys?.find(({ key_id }) => key_id === id)
      const { name, access_key } = change
      if (name !== undefined) return key?.name === name
      const isSeen = key?.api_key === access_key
      // Of a new secret only the public key that came with it can be seen, and that may be from before.
      if (!access_key || (isSeen && isDoubtful(editOf(id)))) throw new Error('nothing shows it')
      return isSeen
    },
    apply(userId) {
      const { name } = change
      if (name === undefined) return reloadMe()
      // The list says so at once, and also when it fails to load anew.
      patchKeys(userId, keys => keys.map(key => (key.key_id === id ? { ...key, name } : key)))
      void reloadKeys()
    },
  })
  // The next user has no such key.
  if (saved && isSameUser()) void refreshKey(api, change.access_key ? 'failure' : 'nothing')
  return saved
}

/** Disconnects a key and tells so: its page closes by itself once the key is gone. */
export async function deleteKey({ key_id: id, ...api }: ApiKeyRecord) {
  const about = aboutKey(api)
  const isDeleted = await sendOnce({
    what: endOf(id),
    about,
    call: () => apiDeleteKey(id),
    mayBeLate: true,
    async look(userId) {
      const { keys } = (await askOnce(meOf(userId))) ?? {}
      // An absent list is not an empty one.
      if (!keys) throw new ApiFailure()
      return keys.every(({ key_id }) => key_id !== id)
    },
    apply(userId) {
      // At once, or it could be pressed again.
      patchKeys(userId, keys => keys.filter(({ key_id }) => key_id !== id))
      void reloadKeys()
      // The user has left those that were joined with it.
      reloadLeagues()
    },
  })
  if (isDeleted) tellOfSuccess(getMessage('ApiList.ApiBottom.ApiDisconnect.done'), about.name)
}
