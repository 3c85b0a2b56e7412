import { families } from '../../src/i18n/messages'

const messages = Object.values(families).flatMap(family => Object.values(family))

/** Finds by its English name, or by the beginning of it ("Language…"), what the app may call so in any language. */
export function nameLike(english: string) {
  const start = english.replace(/…$/, '')
  const names = [start, ...messages.filter(({ en }) => en === start).map(({ ko }) => ko)]
  const any = names.map(name => name.replace(/[^\p{L}\p{N}]/gu, '\\$&')).join('|')
  return new RegExp(`^(${any})${start === english ? '$' : ''}`)
}
