import { CACHE_KEY_DEVICE_RANDOM_ID } from '@/core/config/constants'
import { MINUTE, SECOND } from '@/core/config/time'
import { fetchWithoutCookies } from '@/core/http/fetchWithoutCookies'
import { kvGetList, kvGetString, kvRemove, kvSetObj } from '@/core/storage/store'
import { appState } from '../appState'
import { shortId } from '../randomId'

type Properties = Record<string, unknown>
type AnalyticsEvent = {
  event_type: string
  time: number
  /** A repeated event counts once. */
  insert_id: string
  device_id?: string
  user_id?: string
  event_properties?: Properties
  user_properties?: Properties
}

const KEPT_EVENTS = 'analytics_events'
const MOST_KEPT = 1000
const MOST_AT_ONCE = 100
const PAUSE = 10 * SECOND
const LONGEST_PAUSE = 10 * MINUTE
/** Silence would hold back everything that follows. */
const LONGEST_WAIT = 30 * SECOND

/** Whether the service may take the same events later: it is busy, it fails, or it wasn't reached. */
const mayPass = (status?: number) => !status || status === 429 || status >= 500

const send = (events: AnalyticsEvent[]) =>
  // The app's own client would add the token of the user.
  fetchWithoutCookies(process.env.EXPO_PUBLIC_ANALYTICS_URL ?? '', {
    method: 'POST',
    signal: AbortSignal.timeout(LONGEST_WAIT),
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({
      api_key: process.env.EXPO_PUBLIC_ANALYTICS_KEY,
      events,
      // Ids of users are short numbers here, and would be dropped.
      options: { min_id_length: 1 },
    }),
  }).then(
    ({ status }) => status,
    () => undefined,
  )

function createAnalytics() {
  let waiting = [...kvGetList<AnalyticsEvent>(KEPT_EVENTS)]
  kvRemove(KEPT_EVENTS)
  let userId: string | undefined
  let pause = PAUSE
  let timer: ReturnType<typeof setTimeout> | undefined
  let isSending = false

  const sendLater = () => {
    if (waiting.length > 0) timer ??= setTimeout(() => void sendNow(), pause)
  }
  /** The system may end an app that nobody looks at. */
  const keep = () => {
    if (appState.current() === 'active') return
    if (waiting.length > 0) kvSetObj(KEPT_EVENTS, waiting)
    else kvRemove(KEPT_EVENTS)
  }

  async function sendNow() {
    clearTimeout(timer)
    timer = undefined
    if (isSending || waiting.length === 0) return
    isSending = true
    const batch = waiting.slice(0, MOST_AT_ONCE)
    const isLeft = mayPass(await send(batch))
    isSending = false
    pause = isLeft ? Math.min(pause * 2, LONGEST_PAUSE) : PAUSE
    if (!isLeft) waiting = waiting.filter(event => !batch.includes(event))
    keep()
    sendLater()
  }

  appState.listen(state => {
    if (state === 'active') return
    keep()
    void sendNow()
  })
  sendLater()

  type Told = Pick<AnalyticsEvent, 'event_type' | 'event_properties' | 'user_properties'>
  const add = (time: number, told: Told) => {
    const device = kvGetString(CACHE_KEY_DEVICE_RANDOM_ID) ?? undefined
    waiting.push({ ...told, time, insert_id: shortId(), device_id: device, user_id: userId })
    if (waiting.length > MOST_KEPT) waiting.shift()
    keep()
    sendLater()
  }
  const change = (time: number, properties: Properties) =>
    add(time, { event_type: '$identify', user_properties: properties })

  return (time: number) => ({
    track: (name: string, properties?: Properties) =>
      add(time, { event_type: name, event_properties: properties }),
    setUserId: (id?: string) => void (userId = id),
    identify: (properties: Properties) => change(time, { $set: properties }),
    clear() {
      change(time, { $clearAll: '-' })
      userId = undefined
    },
  })
}

/** What happened in the app at a time, told in the form that the usual providers take. */
export const analyticsAt = createAnalytics()
