import { formatMessage, type MessageParams } from './formatMessage'
import { LANGUAGES, type LanguageCode } from './languages'
import { messages, type MessageKey } from './messages'

export type { MessageKey }

let language: LanguageCode = LANGUAGES[0]!.code

export function setMessageLanguage(code: LanguageCode) {
  language = code
}

const textOf = (key: string) =>
  Object.hasOwn(messages, key) ? messages[key as MessageKey][language] : undefined

/** The text of a key in the current language; empty for a key that no table holds. */
export const getMessage = (key: MessageKey | (string & {}), params?: MessageParams) =>
  formatMessage(textOf(key) ?? '', params)

/** The text of a key that code put together, or `text` where the table has none. */
export const getMessageOr = (key: string, text: string) => textOf(key) ?? text
