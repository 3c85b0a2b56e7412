import type { MessageTexts } from './defineMessages'
import { formatMessage, type MessageParams } from './formatMessage'
import { LANGUAGES, type LanguageCode } from './languages'
import { families, type MessageKey } from './messages'

export type { MessageKey }

/** What may follow a family and a dot to make a known key. */
export type MessageKeyIn<
  Family extends string,
  End extends string = '',
> = MessageKey extends infer Key
  ? Key extends `${Family}.${infer Rest}${End}`
    ? Rest
    : never
  : never

let language: LanguageCode = LANGUAGES[0].code

export function setMessageLanguage(code: LanguageCode) {
  language = code
}

// Joining the families into one table would take longer than all texts of the first screen.
const tables = new Map<string, Record<string, MessageTexts>>(Object.entries(families))

function textOf(key: string) {
  const family = tables.get(key.slice(0, key.indexOf('.')))
  return family && Object.hasOwn(family, key) ? family[key]![language] : undefined
}

/** The text of a key in the current language. */
export const getMessage = (key: MessageKey, params?: MessageParams) =>
  formatMessage(textOf(key) ?? '', params)

/** The texts of one family by the rest of their keys: `const text = textsOf('Wallet.Bank')`, then `text('title')`. */
export const textsOf =
  <Family extends string>(family: Family) =>
  (key: MessageKeyIn<Family>, params?: MessageParams) =>
    getMessage(`${family}.${key}` as MessageKey, params)

/** The text of a key that the service or a list names, or `text` where the tables have none. */
export const getMessageOr = (key: string, text = '', params?: MessageParams) => {
  const found = textOf(key)
  return found === undefined ? text : formatMessage(found, params)
}
