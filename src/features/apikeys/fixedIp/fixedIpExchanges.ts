import { IPStatus, type ApiKeyRecord } from '@/core/exchanges/apiKeys'

/** The exchanges of a user's working keys, by whether they let the service's fixed addresses in. */
export function fixedIpExchanges(keys: readonly ApiKeyRecord[] = []) {
  const at = (status: IPStatus) => [
    ...new Set(
      keys
        .filter(key => key.is_active && key.pro_ip_status === status)
        .map(({ exchange }) => exchange),
    ),
  ]
  return { set: at(IPStatus.SET), notSet: at(IPStatus.NOT_SET) }
}
