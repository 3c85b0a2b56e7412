import { createContext, use } from 'react'

// babel.config.js leads every import of the React Compiler's own cache to this file, so this is none.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const { c: memoCache } = require('react/compiler-runtime') as { c: (size: number) => unknown[] }

/** The language and the time zone in which everything below is drawn. */
export const DrawnLocale = createContext('')

const EMPTY = Symbol.for('react.memo_cache_sentinel')

/**
 * What the React Compiler keeps of a component between two drawings. Texts are looked up and times written
 * while drawing, and kept with the rest, so another language or time zone draws every component anew, from
 * nothing kept.
 */
function useMemoCache(size: number) {
  const cache = memoCache(size + 1)
  const locale = use(DrawnLocale)
  if (cache[size] !== locale) {
    cache.fill(EMPTY, 0, size)
    cache[size] = locale
  }
  return cache
}

export { useMemoCache as c }
