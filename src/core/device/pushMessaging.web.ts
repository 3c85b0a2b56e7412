/*
 * Receives push messages over a WebSocket and passes them on by the app's state: to the listeners
 * while it is active, otherwise to the background handler and, if there is a notification, a
 * banner. A message the user opened waits in `openingMessage` until it is taken, once.
 */
import { environment } from '@/core/config/environment'
import { MINUTE, SECOND } from '@/core/config/time'
import { appState } from './appState'
import { comeToFront } from './appState.web'
import { banners } from './banners.web'
import { createEmitter } from './emitter'
import type { PushMessage, pushMessaging as native } from './pushMessaging'
import { uuid } from './randomId'

const FIRST_RETRY = SECOND
const LAST_RETRY = MINUTE

const messages = createEmitter<PushMessage>()
let openingMessage: PushMessage | null = null
let handleInBackground: ((message: PushMessage) => unknown) | undefined
let isConnected = false
let token: string | undefined

function open(message: PushMessage) {
  // Stored before the app comes to the front, so that whoever asks for it then finds it.
  openingMessage = message
  comeToFront()
}

function receive({ opened, ...message }: PushMessage & { opened?: boolean }) {
  if (opened) return open(message)
  if (appState.current() === 'active') return messages.emit(message)
  handleInBackground?.(message)
  const { messageId: id, notification } = message
  if (notification)
    banners.show({
      id,
      title: notification.title ?? '',
      body: notification.body,
      press() {
        banners.remove(id)
        open(message)
      },
    })
}

function connect(retryAfter = FIRST_RETRY) {
  if (isConnected) return
  // Set before the socket has opened, so that `listen` and `setBackgroundHandler` share one
  // connection.
  isConnected = true
  const { origin } = new URL(environment.apiUrl)
  const socket = new WebSocket(`${origin.replace(/^http/, 'ws')}/__sandbox/push`)
  // The wait after this socket closes, handed on to the next `connect`. Attempts that never open
  // are followed by 2, 4, 8, 16, 32 and then 60 seconds; one that opened, by 1.
  let next = Math.min(retryAfter * 2, LAST_RETRY)
  socket.onopen = () => (next = FIRST_RETRY)
  socket.onmessage = ({ data }: MessageEvent<string>) => receive(JSON.parse(data))
  socket.onclose = () => {
    isConnected = false
    setTimeout(connect, next, next)
  }
}

export const pushMessaging: typeof native = {
  getToken: async () => (token ??= `browser-${uuid()}`),
  async takeOpeningMessage() {
    const message = openingMessage
    openingMessage = null
    return message
  },
  listen(fn) {
    connect()
    return messages.listen(fn)
  },
  setBackgroundHandler(fn) {
    handleInBackground = fn
    connect()
  },
}
