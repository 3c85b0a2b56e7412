import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useUserKey } from '@/core/session/currentUser'
import { useStoredJson } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { sendEvent } from '@/core/telemetry/events'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import type { SearchUserRecord } from '../api/search'

const NEEDED = ['id', 'name', 'thumbnail']

const isEntry = (entry: unknown) =>
  typeof entry === 'object' && entry !== null && NEEDED.every(field => field in entry)

export const withoutName = (history: SearchUserRecord[], name: string) =>
  history.filter(entry => entry.name !== name)

/** The search results that were opened on this device, the latest first, and the way to open one. */
export function useSearchHistory() {
  const [stored, updateSearchHistory] = useStoredJson<SearchUserRecord[]>(StorageKeys.SearchHistory)
  const history = Array.isArray(stored) && stored.every(isEntry) ? stored : []
  const { isMe } = useUserKey()
  const { isMineLeader } = useCopyLeader()

  const openProfile = (record: SearchUserRecord) => {
    // An entry that lacks a field would cost the whole history at the next reading.
    const { name, thumbnail = '', is_leader = false, exchange = '' } = record
    const entry = { id: record.id, name, thumbnail, is_leader, exchange }
    updateSearchHistory([entry, ...withoutName(history, name)])

    const id = String(record.id)
    const properties = { user_id: id, name }
    if (is_leader) {
      sendEvent('search_user__leader_item_pressed', properties)
      if (isMineLeader(id)) navigate(SCREEN.LeaderControl, { id, type: 'leader_detail' })
      else navigate(SCREEN.CopyLeader, { id, name, thumbnail })
    } else if (isMe(id)) {
      sendEvent('search_user__user_item_pressed_mine', properties)
      navigate(SCREEN.ProfileMine)
    } else {
      sendEvent('search_user__user_item_pressed_other', properties)
      navigate(SCREEN.ProfileOther, { id })
    }
  }

  return {
    searchHistory: history.length > 0 ? history : undefined,
    updateSearchHistory,
    openProfile,
  }
}
