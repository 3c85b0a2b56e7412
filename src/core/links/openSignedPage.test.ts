/*
 * Checks when a page that carries the user's token may open, and when the user is told of a
 * failure. Each row gives the service's answer to the token request, whether the user still waits
 * for the page, and the expected numbers of opened pages and alerts.
 */
import { inAppBrowser } from '@/core/device/inAppBrowser'
import { Alert } from '@/core/feedback/Alert'
import { getRedirectURL } from '@/core/http/redirectUrl'
import { setCurrentUser } from '@/core/session/currentUser'
import { fakeService, refusal } from '@/testing/fakeService'
import { openSignedPage } from './openPage'

jest.mock('@/core/device/inAppBrowser', () => ({
  inAppBrowser: { isAvailable: async () => true, open: jest.fn(async () => {}), close() {} },
}))

const token = { refresh_token: 'fresh' }
const silence = () => {
  throw new TypeError('no connection')
}
/**
 * The switch happens inside the answer, so the check before the request has passed and only the
 * one after it can keep the page shut.
 */
const switchUser = () => {
  setCurrentUser({ id: '8', accessToken: 'theirs' })
  return token
}

// A refusal still yields an address, so there is both a page and an alert, whereas silence yields
// none. In the last two rows nobody waits for the page any more, and the alert is left out too.
test.each([
  ['the token that was asked for', () => token, true, 1, 0],
  ['a refusal: the page asks who it is', () => refusal(5000), true, 1, 1],
  ['silence', silence, true, 0, 1],
  ['a token for whoever was current before', switchUser, true, 0, 0],
  ['a token for somebody who has gone elsewhere', () => token, false, 0, 0],
])('after %s', async (_, answer, isStillThere, pages, alerts) => {
  jest.mocked(inAppBrowser.open).mockClear()
  const alert = jest.spyOn(Alert, 'show').mockClear().mockImplementation()
  setCurrentUser({ id: '7', accessToken: 'mine' })
  let isThere = true
  fakeService({
    'POST /refresh/token': () => {
      isThere = isStillThere
      return answer()
    },
  })
  await openSignedPage(
    '7',
    id => getRedirectURL('account/invoice', id),
    () => isThere,
  )
  expect(inAppBrowser.open).toHaveBeenCalledTimes(pages)
  expect(alert).toHaveBeenCalledTimes(alerts)
})
