type Maybe<T> = T | null | undefined

/** Whether there is nothing: no value, an empty text, 0, or a record without entries. */
export const isEmptyObject = (value: unknown) =>
  !value || (typeof value === 'object' && Object.keys(value).length === 0)

export const isNotEmptyObject = (value: unknown) => !isEmptyObject(value)

export const isEmptyArray = (list: Maybe<readonly unknown[]>) => !list?.length

export const isNotEmptyArray = <T>(list: Maybe<readonly T[]>): list is readonly [T, ...T[]] =>
  !isEmptyArray(list)

export const mapToObject = <T>(map?: Maybe<ReadonlyMap<string, T>>): Record<string, T> =>
  Object.fromEntries(map ?? [])

const SHORT_ENOUGH = 10

/** A long key or address by its first and last characters: "0x12f.....9ab3c" */
export function shortAddress(text: Maybe<string>, keep = 5) {
  if (!text) return ''
  if (text.length < SHORT_ENOUGH || keep >= text.length) return text
  return `${text.slice(0, keep)}.....${text.slice(text.length - keep)}`
}

/** Orders texts by their character codes, the same in every language. */
export function compareString(a: string, b: string) {
  if (a === b) return 0
  return a < b ? -1 : 1
}
