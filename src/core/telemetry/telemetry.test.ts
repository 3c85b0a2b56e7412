/*
 * Checks what the telemetry helpers pass on to analytics, monitoring, crash reports and the
 * support messenger. The earlier tests act through a helper and then read the recorded calls back
 * from the trace, while the last group spies on the device modules. The view and messenger tests
 * rely on state that the modules keep between calls: the screen in view and the user told last.
 */
import { analytics } from '@/core/device/analytics'
import { crashReports } from '@/core/device/crashReports'
import { monitoring } from '@/core/device/monitoring'
import { trace } from '@/core/device/trace'
import { httpClient } from '@/core/http/client'
import { navigationRef } from '@/core/navigation/navigation'
import { fakeService } from '@/testing/fakeService'
import { sendEvent, sendEventError } from './events'
import { configureDataDog, stopViews, trackView } from './monitoring'
import {
  setAttributesCrashlytics,
  setUserMeProperty,
  setUserSingleProperty,
  updateDataDogAttribute,
  updateUserIntercom,
} from './user'

/**
 * Gives the first recorded value of each call of that name in call order, so an expected list also
 * fixes how often the call was made.
 */
const sent = (call: string) =>
  trace
    .list()
    .filter(entry => entry.call === call)
    .map(({ values }) => values[0])

test('monitoring sees no query and no e-mail address of a request', async () => {
  fakeService()
  // Has to come before the request, because it hooks `trackRequest` into the client.
  configureDataDog()
  await httpClient.request({
    method: 'GET',
    url: 'https://api.example/v3/password/reset/ann@example.com?code=123456',
  })
  expect(sent('trackResource')).toMatchObject([
    { url: 'https://api.example/v3/password/reset/•••?•••', status: 200 },
  ])
})

test('a screen is one view while it is in front, and a new one once the app is drawn anew', () => {
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'a', name: 'Settings' })
  trackView()
  trackView()
  expect(sent('trackView')).toEqual(['Settings'])
  // Forgets the screen's name. Without this the next `trackView` would find "Settings" unchanged
  // and return early.
  stopViews()
  trackView()
  expect(sent('trackView')).toEqual(['Settings', 'Settings'])
})

test('the messenger gets the record of a user once, until another one comes', () => {
  // The second "ann" equals the id kept from the first call and is dropped; "ben" differs and goes
  // through.
  const tell = (id: string) => updateUserIntercom(id, { id, name: id }, { id: '' })
  ;['ann', 'ann', 'ben'].forEach(tell)
  expect(sent('updateUser')).toMatchObject([{ userId: 'ann' }, { userId: 'ben' }])
})

test('what a record leaves out counts as none', () => {
  // Without `created_at` the three-day answer is false before any date is compared.
  setUserMeProperty({ name: 'Ann' })
  expect(sent('identify')).toMatchObject([
    { name: 'Ann', login_type: 'email', followers: 0, key_count: 0, isOverThreeDays: false },
  ])
})

// The trace masks by itself, so the calls are watched before it.
const told = { token: 'secret-1', link: 'qor://x?code=secret-2' }
test.each([
  ['an event', jest.spyOn(analytics, 'track'), () => sendEvent('x', told)],
  ['an error', jest.spyOn(monitoring, 'logError'), () => sendEventError('x', told)],
  ['a user', jest.spyOn(analytics, 'identify'), () => setUserSingleProperty('x', told)],
  ['monitoring', jest.spyOn(monitoring, 'setAttributes'), () => updateDataDogAttribute(told)],
  ['a crash', jest.spyOn(crashReports, 'setAttributes'), () => setAttributesCrashlytics(told)],
])('what is told of %s holds no secret', (_what, outside, tell) => {
  tell()
  // A helper that told nothing would otherwise pass, as an empty list of calls holds no secret
  // either.
  expect(outside).toHaveBeenCalled()
  expect(JSON.stringify(outside.mock.calls)).not.toMatch(/secret-/)
})
