/**
 * Where a text was changed, what came there and what went. Of equal characters in a row only the caret tells which
 * one it was: `caret` is where it stood before.
 */
export function changeOf(before: string, after: string, caret = before.length) {
  const shorter = Math.min(before.length, after.length)
  // Of two points in a row the first was typed.
  const isSame = (at: number) => before[at] === after[at] && !after.startsWith('..', at)
  let start = 0
  while (start < shorter && isSame(start)) start += 1
  let behind = 0
  while (behind < shorter - start && before.at(-1 - behind) === after.at(-1 - behind)) behind += 1
  if (start + behind === shorter) {
    const longer = before.length > after.length ? before : after
    const isAlike = () => longer[start - 1] === longer.at(-1 - behind)
    while (start > 0 && before.length - behind > caret && isAlike()) {
      start -= 1
      behind += 1
    }
  }
  const end = after.length - behind
  return {
    start,
    added: after.slice(start, end),
    removed: before.slice(start, before.length - behind),
    rest: after.slice(end),
  }
}

/** A changed text of at most so many characters: what is new has to fit in with what was there. */
export function keepLength(before: string, after: string, length = Infinity) {
  const { start, added, rest } = changeOf(before, after)
  const room = Math.max(0, length - start - rest.length)
  return after.slice(0, start) + added.slice(0, room) + rest
}
