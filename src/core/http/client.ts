import { onlineManager } from '@tanstack/react-query'
import { fetchWithoutCookies } from './fetchWithoutCookies'

/** A request that got no answer: no network, or nothing within the time-out. */
export class NoAnswerError extends Error {
  override name = 'NoAnswerError'
  /** Whether the phone itself had no connection; else the service is slow, or can't be reached. */
  readonly isOffline = !onlineManager.isOnline()
}

export type HttpRequest = {
  method: 'GET' | 'POST' | 'DELETE'
  url: string
  headers?: Record<string, string>
  body?: unknown
  /** In milliseconds, where the general one doesn't do. */
  timeOut?: number
}
export type HttpResponse = {
  status: number
  statusText: string
  ok: boolean
  body: unknown
  /** When it was given, by the clock of whoever gave it. */
  date?: string
}
/** What an interceptor sees of each request once it has ended. */
export type HttpOutcome = {
  request: HttpRequest
  response?: HttpResponse
  error?: Error
  startedAt: number
}

type HeaderValue = string | undefined | (() => string | undefined)

const defaultHeaders = new Map<string, HeaderValue>()
const interceptors = new Set<(outcome: HttpOutcome) => void>()
let generalTimeOut = 0

async function send({
  method,
  url,
  headers,
  body,
  timeOut = generalTimeOut,
}: HttpRequest): Promise<HttpResponse> {
  const abort = new AbortController()
  const timer = timeOut ? setTimeout(() => abort.abort(), timeOut) : undefined
  try {
    const response = await fetchWithoutCookies(url, {
      method,
      headers,
      body: body === undefined ? undefined : JSON.stringify(body),
      signal: abort.signal,
    })
    const { status, statusText, ok } = response
    const text = await response.text()
    const answer = parseBody(text)
    // On Android a body that broke off, or that the time-out ended, reads as if it were complete.
    const isTorn = status === 200 && typeof answer === 'string' && /^\s*([{[]|$)/.test(text)
    if (abort.signal.aborted || isTorn) throw new Error('half an answer')
    const date = response.headers.get('date') ?? undefined
    return { status, statusText, ok, body: answer, date }
  } catch (error) {
    const reason = abort.signal.aborted ? `no answer within ${timeOut} ms` : String(error)
    throw new NoAnswerError(reason)
  } finally {
    clearTimeout(timer)
  }
}

function parseBody(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

/** The one client of the service's API. Its default headers follow the signed-in user and the language. */
export const httpClient = {
  setTimeOut(milliseconds: number) {
    generalTimeOut = milliseconds
  },
  /** Sets a header of every later request; a function is asked anew at each. No value, no header. */
  setHeader(name: string, value: HeaderValue) {
    defaultHeaders.set(name.toLowerCase(), value)
  },
  /** Tells of every request that ends; returns the way to stop that. */
  intercept(interceptor: (outcome: HttpOutcome) => void) {
    interceptors.add(interceptor)
    return () => void interceptors.delete(interceptor)
  },
  /** Sends a request as it is, without the default headers, and tells nobody of it. */
  send,
  async request(call: HttpRequest): Promise<HttpResponse> {
    const startedAt = Date.now()
    const headers: Record<string, string> = {}
    // Names of headers know no case: a call's own header takes the place of the default one.
    for (const [name, given] of [...defaultHeaders, ...Object.entries(call.headers ?? {})]) {
      const value = typeof given === 'function' ? given() : given
      if (value !== undefined) headers[name.toLowerCase()] = value
    }
    if (call.body !== undefined) headers['content-type'] = 'application/json'
    const request = { ...call, headers }
    const tell = (outcome: Omit<HttpOutcome, 'request' | 'startedAt'>) =>
      interceptors.forEach(interceptor => interceptor({ request, startedAt, ...outcome }))
    try {
      const response = await send(request)
      tell({ response })
      return response
    } catch (error) {
      tell({ error: error as Error })
      throw error
    }
  },
}
