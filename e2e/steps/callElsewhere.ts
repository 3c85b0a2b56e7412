import type { App } from './fixtures'

/** A call to the service from another device of the user whom the app was opened as. */
export async function callElsewhere(app: App, method: string, path: string, body?: object) {
  const [me] = await app.requests('/v3/me')
  await fetch(app.service + path, {
    method,
    headers: { 'access-token': me!.headers['access-token']!, 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  })
}
