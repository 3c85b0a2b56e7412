import { createEmitter } from '@/core/device/emitter'
import { maskSecrets } from '@/core/device/maskSecrets'
import { httpClient, type HttpOutcome } from './client'

export type NetworkLogEntry = {
  id: string
  method: string
  url: string
  startedAt: number
  duration: number
  status?: number
  error?: string
  headers: unknown
  requestBody: unknown
  responseBody: unknown
}

const KEPT = 200
let entries: NetworkLogEntry[] = []
let count = 0
const changes = createEmitter<void>()
let stop: (() => void) | undefined

/** An address as it may be written down: without its query, which may hold codes, and without e-mail addresses. */
export const recordedAddress = (url: string) =>
  url.replace(/\?.*$/s, '?•••').replace(/[^/?]+@[^/?]+/g, '•••')

function record({ request, response, error, startedAt }: HttpOutcome) {
  const entry: NetworkLogEntry = {
    id: String((count += 1)),
    method: request.method,
    url: recordedAddress(request.url),
    startedAt,
    duration: Date.now() - startedAt,
    status: response?.status,
    error: error?.message,
    headers: maskSecrets(request.headers),
    requestBody: maskSecrets(request.body),
    responseBody: maskSecrets(response?.body),
  }
  entries = [entry, ...entries].slice(0, KEPT)
  changes.emit()
}

/** The developer's list of requests, newest first. Nothing is recorded until it is started. */
export const networkLog = {
  start: () => void (stop ??= httpClient.intercept(record)),
  stop() {
    stop?.()
    stop = undefined
  },
  entries: () => entries,
  clear() {
    entries = []
    changes.emit()
  },
  listen: changes.listen,
}
