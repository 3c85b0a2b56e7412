import type { LanguageCode } from '../src/i18n/languages'
import { createSandbox } from './createSandbox'
import { samplePassword } from './world/samplePeople'

type Sandbox = Awaited<ReturnType<typeof createSandbox>>
type Options = {
  body?: object
  form?: Record<string, string>
  token?: string
  language?: LanguageCode
}

/** The stand-in for the tests of a file. */
export function useSandbox(options?: Parameters<typeof createSandbox>[0]) {
  let sandbox: Sandbox
  beforeAll(async () => (sandbox = await createSandbox(options)))
  afterAll(() => sandbox.close())

  const call = async (
    address: string,
    { body, form, token = '', language = 'en' }: Options = {},
  ) => {
    const [method = '', path = ''] = address.split(' ')
    return fetch(sandbox.origin + path, {
      method,
      redirect: 'manual',
      headers: { 'access-token': token, language },
      body: form ? new URLSearchParams(form) : body && JSON.stringify(body),
    })
  }
  /** "GET /me" and the like; the whole answer. */
  const ask = async (address: string, options?: Options) =>
    (await call(address.replace(' /', ' /v3/'), options)).json()

  return {
    origin: () => sandbox.origin,
    call,
    ask,
    reset: () => call('POST /__sandbox/reset'),
    /** What an answer that went well carries. */
    // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each test knows the answer that it asks for
    data: async (address: string, options?: Options): Promise<any> =>
      (await ask(address, options)).data,
    signIn: async (email: string): Promise<string> => {
      const body = { email, password: samplePassword }
      return (await ask('POST /signin/email', { body })).data.access_token
    },
  }
}
