import { useEffect } from 'react'
import { useStoredString } from '@/core/storage/bindings'
import { StorageKeys } from '@/core/storage/storageKeys'
import { setLanguageCodeForWidget } from '@/core/widget/widget'
import { getSystemLanguage, knownLanguage } from './currentLanguage'
import { setMessageLanguage } from './getMessage'
import { LANGUAGES, type LanguageCode } from './languages'

const optionOf = (code: string) => LANGUAGES.find(option => option.code === code)

/** A language's own name: empty for no code, nothing for a code that the app doesn't speak. */
export const getLanguageName = (code?: string) => (code ? optionOf(code)?.name : '')

/** Applies a language to everything outside the screens: the widget, the texts. */
export function reloadGlobalLanguage(code: LanguageCode) {
  setLanguageCodeForWidget(code)
  setMessageLanguage(code)
}

export function updateLanguage(setLanguage: (code: LanguageCode) => void, code?: string) {
  const option = optionOf(code ?? getSystemLanguage().code)
  if (!option) return
  setLanguage(option.code)
  reloadGlobalLanguage(option.code)
}

/** The user's choice, kept current. Until there is one, the first reader stores the device's language. */
export function useLanguage() {
  const [code, setStored] = useStoredString(StorageKeys.Language)
  const stored = knownLanguage(code)
  const language = stored ?? getSystemLanguage().code

  useEffect(() => {
    if (!stored) setStored(language)
  }, [stored, language, setStored])

  return { language, setLanguage: setStored as (code: LanguageCode) => void }
}
