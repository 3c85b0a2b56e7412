type SeenRequest = {
  /** Method and path, without the base address and without the query: "POST /logout". */
  call: string
  query: string
  /** The token that the request carried. */
  token?: string
  headers: Record<string, string>
  body?: unknown
}

/** An answer is the data of a success; anything else is said with `refusal` or `httpStatus`. */
export type Answer = (request: SeenRequest) => unknown

export class NotData {
  constructor(
    readonly httpStatus: number,
    readonly body: unknown,
  ) {}
}
export const refusal = (status: number, error = '') => new NotData(200, { status, error })
export const httpStatus = (status: number) => new NotData(status, '')

/**
 * Stands in for the network: answers calls by their name, with nothing where no answer is given. The clock of
 * the service may be ahead of the phone's, in milliseconds.
 */
export function fakeService(answers: Record<string, Answer> = {}, clockAhead = 0) {
  const seen: SeenRequest[] = []
  global.fetch = jest.fn(async (url: string, init: RequestInit = {}) => {
    const { pathname, search } = new URL(url)
    const headers = Object.fromEntries(
      Object.entries(init.headers ?? {}).map(([name, value]) => [name.toLowerCase(), value]),
    )
    const request = {
      call: `${init.method ?? 'GET'} ${pathname.replace(/^\/v3/, '')}`,
      query: search,
      token: headers['access-token'],
      headers,
      body: typeof init.body === 'string' ? JSON.parse(init.body) : undefined,
    }
    seen.push(request)
    const answer = await answers[request.call]?.(request)
    const { httpStatus: status, body } =
      answer instanceof NotData ? answer : new NotData(200, { status: 200, data: answer ?? null })
    const text = typeof body === 'string' ? body : JSON.stringify(body)
    const answered = { date: new Date(Date.now() + clockAhead).toUTCString() }
    return {
      ok: status < 300,
      status,
      statusText: '',
      headers: new Headers(answered),
      text: async () => text,
    } as Response
  }) as unknown as typeof fetch
  return {
    seen,
    /** The calls so far, each with its token. */
    sent: (call: string) => seen.filter(request => request.call === call),
  }
}
