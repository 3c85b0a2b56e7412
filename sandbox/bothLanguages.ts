import type { MiddlewareHandler } from 'hono'
import type { MessageTexts } from '../src/i18n/defineMessages'
import { languageOf, rewrite, type SandboxEnv } from './answers'

/** What users have written is a string and stays as it is; a sample text may have both languages. */
export type Text = string | MessageTexts

const hasBoth = (value: unknown): value is MessageTexts =>
  typeof value === 'object' && value !== null && Object.keys(value).toSorted().join() === 'en,ko'

/** The service sends these in both languages, and the app chooses. */
const chosenByTheApp = '/floating/messages'

/** Gives each reader the sample texts in their own language. */
export const readersLanguage: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  await next()
  if (c.req.path.endsWith(chosenByTheApp)) return
  const language = languageOf(c)
  await rewrite(c, (_field, value) => (hasBoth(value) ? value[language] : value))
}
