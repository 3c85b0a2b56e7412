import { ONE_DAY_SECONDS } from '@/core/config/constants'
import { IPStatus, type ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { serviceTime } from '@/core/http/serviceTime'

const GOOD_FOR = 365 * ONE_DAY_SECONDS
const RENEW_WITHIN = 90 * ONE_DAY_SECONDS

/** Whether an Upbit key has to be renewed: it ends within three months, or has ended. */
export function getUpbitExpireIn3Months({ expire_at = 0, created_at = 0 }) {
  if (!expire_at && !created_at) return false
  const end = expire_at || created_at + GOOD_FOR
  return serviceTime() / 1000 > end - RENEW_WITHIN
}

const isNotSet = (status?: IPStatus) => !status || status === IPStatus.NOT_SET

/** Whether Binance may soon delete the key, since it lets in neither set of the service's addresses. */
export const lacksAddresses = ({ ip_status, pro_ip_status }: ApiKeyRecord) =>
  ip_status === IPStatus.NOT_SET && isNotSet(pro_ip_status)

export const lacksPermissions = ({ missing_permissions }: ApiKeyRecord) =>
  Boolean(missing_permissions?.length)

const isKeyExpiredOrInvalid = (key: ApiKeyRecord) =>
  !key.is_active ||
  lacksPermissions(key) ||
  (key.exchange === 'upbit' && getUpbitExpireIn3Months(key)) ||
  (key.exchange === 'binance' && lacksAddresses(key))

/** How much on the list of keys waits for the user. */
export function getApiWarningCount({ id, keys }: { id?: string; keys?: readonly ApiKeyRecord[] }) {
  if (!id || !keys) return 0
  const lacksFixedAddress = keys.some(
    key => key.is_active && key.pro_ip_status === IPStatus.NOT_SET,
  )
  return keys.filter(isKeyExpiredOrInvalid).length + (lacksFixedAddress ? 1 : 0)
}
