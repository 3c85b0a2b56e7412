import type { LanguageCode } from './languages'

export type MessageTexts = Record<LanguageCode, string>

/** A family of texts, both languages of a key side by side. */
export const defineMessages = <Key extends string>(messages: Record<Key, MessageTexts>) => messages
