import type { Load } from '@/core/query/useLoad'

const isMissing = ({ data, failure }: Load<unknown>) => data === undefined && Boolean(failure)

/**
 * Tells which loads of a page are to be drawn. When the list and others have failed, each would say the same:
 * the list says it for all, so its other try has to be for all.
 */
export function saidOnce(list: Load<unknown>, others: Load<unknown>[]) {
  const isSaidByList = isMissing(list) && others.some(isMissing)
  return (load: Load<unknown>) => !(isSaidByList && isMissing(load))
}
