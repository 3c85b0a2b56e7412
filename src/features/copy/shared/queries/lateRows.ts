import { hashKey, useQuery, type QueryKey, type UseQueryOptions } from '@tanstack/react-query'
import { atom } from 'jotai'
import { MINUTE, startWatch } from '@/core/config/time'
import { useLoadOf, type Load } from '@/core/query/useLoad'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'

// The service's lists lag behind its own answers. What an answer has told of a row holds until its list shows it.

/** So long the service may take for that. Afterwards a change on another device counts. */
export const LAG = 5 * MINUTE

/** A row as an answer has left it; one without a change is gone. */
type LateRow = { id: string; change?: object; age: () => number }

/** By the hash of their list's key. */
const lateRows = atom<Readonly<Partial<Record<string, readonly LateRow[]>>>>({})

const lateIn = (list: QueryKey) => cellStore.get(lateRows)[hashKey(list)] ?? []
const keep = (list: QueryKey, rows: readonly LateRow[]) =>
  cellStore.set(lateRows, all => ({ ...all, [hashKey(list)]: rows }))

export const isLate = (list: QueryKey) => lateIn(list).length > 0

/** Whether a list may lack a row that there is. */
export const mayLackRow = (list: QueryKey) => lateIn(list).some(({ change }) => change)
export const useMayLackRow = (list: QueryKey) => useCell(lateRows, () => mayLackRow(list))

/** A list for whoever says that it is empty: while it may lack its first row, it hasn't come yet. */
export function useKnownList<List, Key extends QueryKey>(
  options: UseQueryOptions<List, Error, List, Key>,
  isEmpty: (list: List) => boolean,
): Load<List> {
  const query = useQuery(options)
  const load = useLoadOf(options, query)
  const mayLackFirst = useMayLackRow(options.queryKey)
  if (!mayLackFirst || load.data === undefined || !isEmpty(load.data)) return load
  return { ...load, data: undefined, failure: query.error ?? undefined }
}

/** For whoever asks for another change of a row: from then on only the list tells. */
export const forgetLateRow = (list: QueryKey, id: string) =>
  keep(
    list,
    lateIn(list).filter(row => row.id !== id),
  )

export function noteLateRow(list: QueryKey, id: string, change?: object) {
  forgetLateRow(list, id)
  keep(list, [...lateIn(list), { id, change, age: startWatch() }])
}

/** The rows of a list as they hold. */
export const rowsNow = <Row extends { id: string }>(list: QueryKey, rows: readonly Row[]) =>
  rows.flatMap(row => {
    const late = lateIn(list).find(({ id }) => id === row.id)
    if (!late) return row
    return late.change ? { ...row, ...late.change } : []
  })

function shows(rows: readonly { id: string }[], { id, change }: LateRow) {
  const row = rows.find(other => other.id === id)
  if (!row || !change) return !row && !change
  return Object.entries(change).every(([name, value]) => Object(row)[name] === value)
}

/** The same for rows that have just come: what they show by themselves isn't late any more. */
export function takeRows<Row extends { id: string }>(list: QueryKey, rows: readonly Row[]) {
  keep(
    list,
    lateIn(list).filter(late => !shows(rows, late) && late.age() < LAG),
  )
  return rowsNow(list, rows)
}
