export type LanguageCode = 'en' | 'ko'
export type LanguageOption = { name: string; code: LanguageCode }

/** The first entry is the language of every device that is not Korean. */
export const LANGUAGES: readonly [english: LanguageOption, korean: LanguageOption] = [
  { name: 'English', code: 'en' },
  { name: '한국어', code: 'ko' },
]
