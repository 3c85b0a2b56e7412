import { IPStatus, type ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { serviceTime } from '@/core/http/serviceTime'
import {
  getUpbitExpireIn3Months,
  lacksAddresses,
  lacksPermissions,
} from '@/features/apikeys/shared/keyWarnings'

const NEW_FOR_SECONDS = 600

const needsUpdate = (key: ApiKeyRecord) =>
  lacksPermissions(key) ||
  lacksAddresses(key) ||
  key.pro_ip_status === IPStatus.NOT_SET ||
  (key.exchange === 'upbit' && getUpbitExpireIn3Months(key))

/** What is to be said of a key. Only its owner has the record that tells more than that it connects. */
export function keyNotesOf(isConnecting: boolean, key?: ApiKeyRecord) {
  const isBroken = key?.is_active === false
  return {
    isBroken,
    isConnecting: isConnecting && !isBroken,
    needsUpdate: key !== undefined && !isBroken && needsUpdate(key),
  }
}

/** Whether a key is the latest of its owner, and was added a few minutes ago. */
export function isNewestKey(keyId: string, keys: readonly ApiKeyRecord[] = []) {
  const age = (key: ApiKeyRecord) => serviceTime() / 1000 - (key.created_at ?? 0)
  const newest = keys.reduce<ApiKeyRecord | undefined>(
    (last, key) => (last && age(last) <= age(key) ? last : key),
    undefined,
  )
  return newest?.key_id === keyId && age(newest) < NEW_FOR_SECONDS
}
