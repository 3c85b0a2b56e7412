import { addDays } from 'date-fns/addDays'
import { useStoredList } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'

type Shown = { id: string; end_at: string }

const REMEMBERED_DAYS = 30

/** Whose memo the viewer has been pointed to. An entry that has ended counts until another is made. */
export function useMemoTooltip(id: string) {
  const [shown, setShown] = useStoredList<Shown>(StorageKeys.HasShownProfileStatusTooltip)
  return {
    wasShown: shown.some(entry => entry.id === id),
    remember() {
      const now = new Date()
      const others = shown.filter(({ end_at }) => new Date(end_at) > now)
      setShown([...others, { id, end_at: addDays(now, REMEMBERED_DAYS).toISOString() }])
    },
  }
}
