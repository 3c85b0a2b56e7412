import { aboutKey } from '@/core/exchanges/aboutKey'
import type { ApiKeyChange, ApiKeyRecord } from '@/core/exchanges/apiKeys'
import { tellOfSuccess } from '@/core/feedback/tellOfSuccess'
import { getMessage } from '@/i18n/getMessage'
import { useIsMounted } from '@/ui/shared/useIsMounted'
import { editKey } from '../queries/changes'

/** Saves what a page changes of a key, and closes it. Whoever has put it away meanwhile hears of the end. */
export function useKeyChange(api: ApiKeyRecord, close: () => void) {
  const isMounted = useIsMounted()
  return async (change: Omit<ApiKeyChange, 'id'>) => {
    if (!(await editKey(api, change))) return
    if (isMounted()) close()
    else tellOfSuccess(getMessage('Common.text.saved'), aboutKey(api).name)
  }
}
