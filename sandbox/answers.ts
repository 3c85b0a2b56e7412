import type { HttpBindings } from '@hono/node-server'
import type { Context } from 'hono'
import type { MessageTexts } from '../src/i18n/defineMessages'
import type { LanguageCode } from '../src/i18n/languages'
import { error as errorTexts } from '../src/i18n/messages/error'
import type { World } from './world/world'

export type SandboxEnv = { Bindings: HttpBindings; Variables: { world: World } }
export type SandboxContext = Context<SandboxEnv>

/** The answer of a call that went well. */
export const ok = (data: unknown = null) => Response.json({ status: 200, data })

/** Ends the call with an application error: the usual text of that status, with its values, or a text given. */
export function refuse(status: number, error?: string | Record<string, string>): never {
  throw new Refusal(status, error)
}

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly text: string | Record<string, string> = {},
  ) {
    super(`refused with ${status}`)
  }

  answer(language: LanguageCode) {
    return Response.json({ status: this.status, error: this.textIn(language) })
  }

  private textIn(language: LanguageCode) {
    if (typeof this.text === 'string') return this.text
    const texts: Record<string, MessageTexts | undefined> = errorTexts
    return Object.entries(this.text).reduce(
      (text, [name, value]) => text.replaceAll(`{${name}}`, value),
      texts[`error.code.${this.status}`]?.[language] ?? '',
    )
  }
}

export const languageOf = (c: SandboxContext): LanguageCode =>
  c.req.header('Language') === 'ko' ? 'ko' : 'en'

/** Puts other values into an answer, if it is JSON: `change` is what JSON.stringify takes for that. */
export async function rewrite(
  c: SandboxContext,
  change: (this: unknown, field: string, value: unknown) => unknown,
) {
  if (!c.res.headers.get('content-type')?.startsWith('application/json')) return
  const { status, headers } = c.res
  c.res = new Response(JSON.stringify(await c.res.json(), change), { status, headers })
}

/** The JSON body of a call; an absent or broken one reads as empty. */
export const bodyOf = <T extends object>(c: SandboxContext): Promise<Partial<T>> =>
  c.req.json<Partial<T> | null>().then(
    body => body ?? {},
    () => ({}),
  )
