import { Hono } from 'hono'
import { bodyOf, type SandboxEnv } from '../answers'
import * as memos from '../world/texts/memos'

const signs: [language: string, sign: RegExp][] = [
  ['ko', /[가-힣]/],
  ['ja', /[ぁ-ヿ]/],
  ['es', /[ñ¿¡]|\b(que|pero|nunca|con)\b/i],
]

const languageOfText = (text: string) => signs.find(([, sign]) => sign.test(text))?.[0] ?? 'en'

/** What a sample person's memo says in English or in Korean. */
const knownTranslation = (text: string, language: string) => {
  const memo = Object.values(memos)
    .flat()
    .find(({ en, ko }) => text === en || text === ko)
  return language === 'en' || language === 'ko' ? memo?.[language] : undefined
}

/** A machine that translates: it knows the sample people's memos, and marks any other as translated. */
export const site = new Hono<SandboxEnv>().post('/translate', async c => {
  const { text = '', target = '' } = await bodyOf<{ text: string; target: string }>(c)
  if (!text || !/^[a-z]{2}/.test(target)) return c.json({ error: 'Give a text and a target.' }, 400)
  const source = languageOfText(text)
  const wanted = target.slice(0, 2)
  if (source === wanted) return c.json({ text, source })
  const translated = knownTranslation(text, wanted) ?? `(${source} → ${target}) ${text}`
  return c.json({ text: translated, source })
})
