/** What a list can tell apart by itself: most records have an id, those of people the id of their user. */
export type Listed = { id?: string; user_id?: string }

/**
 * A key for each row of a list. A trader who falls while the pages of a ranking are loaded stands on
 * two of them, and of two rows with one key only one is drawn.
 */
export function keysOfRows<Row extends Listed>(
  rows: readonly Row[],
  idOf = ({ id, user_id = '' }: Row) => id ?? user_id,
) {
  const times = new Map<string, number>()
  return rows.map(row => {
    const id = idOf(row)
    const time = (times.get(id) ?? 0) + 1
    times.set(id, time)
    return time === 1 ? id : `${id} ${time}`
  })
}
