export type MessageParams = Record<string, string | number | null | undefined>

const PLACEHOLDER = /^\{\s*([A-Za-z_]\w*)\s*\}/
const PLURAL = /^\{\s*([A-Za-z_]\w*)\s*,\s*plural\s*,/
const SELECTOR = /^\s*(?:=(-?\d+)|(other))\s*\{/

// A name that a user chose may read like markup, whole or together with the text around it. All markup
// begins with "<", so the invisible joiner behind each one keeps it from being taken for it.
const valueText = (value: MessageParams[string]) =>
  withOwnDirection(String(value ?? '')).replace(/<(?!\u2060)/g, '<\u2060')

const RIGHT_TO_LEFT = /[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufefc]/
const TURNS = /(\u2068[^\u2066-\u2069]*\u2069)|[\u202a-\u202e\u2066-\u2069]/g

/** An Arabic name would turn the sentence around it, and hidden marks any: the first gets a part of its own. */
function withOwnDirection(value: string) {
  // One that stands in a value already stays. A browser goes by the first letter, and takes the mark before for one.
  const text = value.replace(TURNS, '$1')
  return RIGHT_TO_LEFT.test(text) ? `\u200e\u2068${text}\u2069` : text
}

function closingBrace(text: string, start: number) {
  for (let depth = 1, at = start; at < text.length; at += 1) {
    if (text[at] === '{') depth += 1
    if (text[at] === '}') depth -= 1
    if (depth === 0) return at
  }
  return text.length
}

/** Reads the branches from `start` on; gives the chosen one and where the whole form ends. */
function choose(text: string, start: number, value: number) {
  let exact: string | undefined
  let other = ''
  let at = start
  for (let match = SELECTOR.exec(text.slice(at)); match; match = SELECTOR.exec(text.slice(at))) {
    const from = at + match[0].length
    const to = closingBrace(text, from)
    if (match[2]) other = text.slice(from, to)
    else if (Number(match[1]) === value) exact = text.slice(from, to)
    at = to + 1
  }
  return { branch: exact ?? other, end: closingBrace(text, at) + 1 }
}

/** Fills in placeholders and plural forms; every other brace, and # outside a plural form, stays. */
export function formatMessage(text: string, params: MessageParams = {}, count?: string): string {
  if (!text.includes('{') && count === undefined) return text
  let result = ''
  let at = 0
  while (at < text.length) {
    const rest = text[at] === '{' ? text.slice(at) : ''
    const plural = rest && PLURAL.exec(rest)
    const placeholder = rest && PLACEHOLDER.exec(rest)
    if (plural) {
      const value = params[plural[1]!]
      const { branch, end } = choose(text, at + plural[0].length, Number(value ?? NaN))
      // As it was given: a large number comes with its commas.
      result += formatMessage(branch, params, valueText(value))
      at = end
    } else if (placeholder) {
      result += valueText(params[placeholder[1]!])
      at += placeholder[0].length
    } else {
      result += text[at] === '#' && count !== undefined ? count : text[at]
      at += 1
    }
  }
  return result
}
