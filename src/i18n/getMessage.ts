import type { MessageTexts } from './defineMessages'
import { formatMessage, type MessageParams } from './formatMessage'
import { LANGUAGES, type LanguageCode } from './languages'
import { families, type MessageKey } from './messages'

export type { MessageKey }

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

/** The text of a key in the current language; empty for a key that no table holds. */
export const getMessage = (key: MessageKey | (string & {}), params?: MessageParams) =>
  formatMessage(textOf(key) ?? '', params)

/** The text of a key that code put together, or `text` where the table has none. */
export const getMessageOr = (key: string, text: string) =>
  textOf(key) === undefined ? text : getMessage(key)
