import { deviceInfo } from '@/core/device/deviceInfo'
import { StorageKeys } from '@/core/storage/storageKeys'
import { kvGetString } from '@/core/storage/store'
import { LANGUAGES, type LanguageCode } from './languages'

const [ENGLISH, KOREAN] = LANGUAGES

/** The device's language: Korean when that comes first in its list, else English. */
export const getSystemLanguage = () =>
  deviceInfo.locales()[0]?.languageCode === KOREAN.code ? KOREAN : ENGLISH

/** A stored language, if it is one that the app speaks. */
export const knownLanguage = (code?: string | null) =>
  LANGUAGES.find(language => language.code === code)?.code

/** The user's choice, else the device's language; read afresh wherever it matters. */
export const currentLanguageCode = (): LanguageCode =>
  knownLanguage(kvGetString(StorageKeys.Language)) ?? getSystemLanguage().code
