/**
 * A key for each row of a list. A trader who falls while the pages of a ranking are loaded stands on
 * two of them, and of two rows with one key only one is drawn.
 */
export function keysOfRows<Row extends { id?: string }>(
  rows: readonly Row[],
  idOf = ({ id = '' }: Row) => id,
) {
  const times = new Map<string, number>()
  return rows.map(row => {
    const id = idOf(row)
    const time = (times.get(id) ?? 0) + 1
    times.set(id, time)
    return time === 1 ? id : `${id} ${time}`
  })
}
