import { SECOND } from '@/core/config/time'
import { currentLanguageCode } from '@/i18n/currentLanguage'
import { httpClient, type HttpRequest, type HttpResponse } from './client'
import { getAPIEndPoint } from './endPoint'

export enum ApiStatus {
  Success = 200,
  UnknownServerError = 5000,
  Unauthorized = 5001,
  WrongCode = 5005,
  WrongAccessToken = 5006,
  DuplicateAPIKey = 5010,
  WrongPassword = 5011,
  UserDeleted = 5013,
  UpdateNicknameRule = 5038,
  LeagueExchangeKeyMissing = 5039,
  LeagueRegisterByPassed = 5040,
  LeagueMinimumBalanceNotMet = 5041,
  LeagueRemovedDueToKeyDelete = 5042,
  ExpiredCode = 5043,
  UnknownErrorFromExchange = 5070,
}

/** The body of every answer of the service, except that of "/pair_price". */
export type ApiEnvelope<T> = { status: number; data: T; error: string }

/** A refusal by the service. A body that was no envelope leaves both members out. */
export type ApiError = { status?: number; error?: string }

/**
 * What every call resolves to: data, or the service's refusal, or neither. With neither, an
 * `httpStatus` tells that the server failed; without one the answer was simply empty.
 */
export type ApiResult<T> = readonly [
  data: T | undefined,
  error: ApiError | undefined,
  httpStatus?: number,
]

// What the service hands on, to an exchange or to PayPal, takes longer, and a late refusal has to be heard.
const REACHES_OTHERS =
  /^\/(key|bot|copier|copyleader|operation|payment|signin\/(binance|okx|coinbase))/
const timeOutOf = (method: HttpRequest['method'], path: string) =>
  method !== 'GET' && REACHES_OTHERS.test(path) ? 30 * SECOND : undefined

async function call<T>(
  request: Omit<HttpRequest, 'url'> & { path: string },
  unwrap: (response: HttpResponse) => ApiResult<T> = unwrapEnvelope,
): Promise<ApiResult<T>> {
  const { path, ...rest } = request
  const response = await httpClient.request({
    ...rest,
    url: getAPIEndPoint() + path,
    timeOut: timeOutOf(rest.method, path),
  })
  return response.ok ? unwrap(response) : [undefined, undefined, response.status]
}

/**
 * The service writes null where it has nothing, while a default stands in only for what is left out.
 * Two nulls say something: following that nobody may see or hide, and a result that isn't known.
 */
function leaveOutNulls(value: unknown) {
  if (typeof value !== 'object' || value === null) return
  // A list may hold one where a record is gone.
  if (Array.isArray(value)) {
    let kept = 0
    for (const member of value) if (member !== null) value[kept++] = member
    value.length = kept
  }
  for (const [name, member] of Object.entries(value)) {
    if (member !== null) {
      if (name !== 'profit_summary') leaveOutNulls(member)
    } else if (name !== 'rank_share_enabled') {
      Reflect.deleteProperty(value, name)
    }
  }
}

function unwrapEnvelope<T>({ body }: HttpResponse): ApiResult<T> {
  leaveOutNulls(body)
  const { status, data, error } = Object(body) as Partial<ApiEnvelope<T>>
  return status === ApiStatus.Success ? [data, undefined] : [undefined, { status, error }]
}

const withToken = (accessToken?: string) =>
  accessToken === undefined ? undefined : { 'Access-Token': accessToken }

/** With an `accessToken` the request carries it in place of the current user's. */
export const apiGet = <T>(path: string, accessToken?: string) =>
  call<T>({
    method: 'GET',
    path,
    headers: {
      Language: currentLanguageCode(),
      source: 'android',
      os: 'android',
      ...withToken(accessToken),
    },
  })

/** An answer that makes no sense has failed, like a text in its place. */
async function sensibleOnly<T>(
  call: Promise<ApiResult<T>>,
  isSensible: (data: T) => boolean,
): Promise<ApiResult<T>> {
  const result = await call
  const [data] = result
  return data === undefined || isSensible(data) ? result : [undefined, {}]
}

/** For an answer that is a list. */
export const apiGetList = <Row>(path: string) => sensibleOnly<Row[]>(apiGet(path), Array.isArray)

/** For an answer that is one record. A list in its place would have `keys` too, which are a function. */
export const apiGetRecord = <T extends object>(path: string, accessToken?: string) =>
  sensibleOnly<T>(
    apiGet(path, accessToken),
    data => typeof data === 'object' && !Array.isArray(data),
  )

/** Where the lists of a record stand: "bots", and "bots.coins" for one in each of its bots. */
type ListIn<T> = T extends readonly (infer Row)[]
  ? ListIn<Row>
  : T extends object
    ? {
        [Name in keyof T & string]-?:
          | (NonNullable<T[Name]> extends readonly unknown[] ? Name : never)
          | `${Name}.${ListIn<NonNullable<T[Name]>>}`
      }[keyof T & string]
    : never

function isListAt([name, ...inner]: string[], record: unknown): boolean {
  if (name === undefined) return record === undefined || Array.isArray(record)
  return [record].flat().every(each => isListAt(inner, Object(each)[name]))
}

/** For an answer whose records hold lists. What the service has nothing for may still be left out. */
export const withLists = <T>(call: Promise<ApiResult<T>>, ...places: ListIn<T>[]) =>
  sensibleOnly(call, data => places.every(place => isListAt(place.split('.'), data)))

export const apiPost = <T>(path: string, body?: unknown, accessToken?: string) =>
  call<T>({
    method: 'POST',
    path,
    body,
    headers: withToken(accessToken),
  })

export const apiDelete = <T>(path: string) => call<T>({ method: 'DELETE', path })

/** The one endpoint whose body is the result itself. */
export const apiPostPairPrice = <T>(path: string, body?: unknown) =>
  call<T>({ method: 'POST', path, body }, ({ status, body: result }) =>
    status === 200 ? [result as T, undefined] : [undefined, { status, error: '' }],
  )

export const apiPostRefreshToken = () => apiPost<{ refresh_token: string }>('/refresh/token')
