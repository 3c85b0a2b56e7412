import { Hono } from 'hono'
import { bodyOf, type SandboxEnv } from '../answers'

const signs: [language: string, sign: RegExp][] = [
  ['ko', /[가-힣]/],
  ['ja', /[ぁ-ヿ]/],
  ['es', /[ñ¿¡]|\b(que|pero|nunca|con)\b/i],
]

const languageOfText = (text: string) => signs.find(([, sign]) => sign.test(text))?.[0] ?? 'en'

/** A machine that translates: it knows the language of a text, and marks what it has translated. */
export const site = new Hono<SandboxEnv>().post('/translate', async c => {
  const { text = '', target = '' } = await bodyOf<{ text: string; target: string }>(c)
  if (!text || !/^[a-z]{2}/.test(target)) return c.json({ error: 'Give a text and a target.' }, 400)
  const source = languageOfText(text)
  const isSame = source === target.slice(0, 2)
  return c.json({ text: isSame ? text : `(${source} → ${target}) ${text}`, source })
})
