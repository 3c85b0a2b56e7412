/*
 * Changes the e-mail address and the phone number of a signed-in account, each by sending a code
 * to the new one and typing it back. The field for the code is the sign to watch: it appears when
 * a code is, or may be, on its way, and stays hidden when none is. The tests steer the timing with
 * held and lost answers and read the codes from the sandbox's mailbox. A change is confirmed by
 * opening the screen again and finding the new value there.
 */
import type { Page } from '@playwright/test'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { codeFor } from '../steps/mail'
import { tryAgain } from '../steps/tryAgain'
import { untilTouchable } from '../steps/untilTouchable'

const press = (page: Page, name: string) => button(page, name).click()
const code = (page: Page) => page.getByRole('textbox', { name: 'Verification Code' })

/**
 * These screens change the details of an account, so somebody has to be signed in before the route
 * is opened.
 */
const open = async (app: App, route: string, language?: 'ko') => {
  const page = await app.open({ signedInAs: 'trader@example.com', language })
  await openScreen(page, route)
  return page
}

test('an e-mail address is changed with the code that was sent to it', async ({ app }) => {
  const page = await open(app, 'SettingsChangeEmail')
  await expect(page.getByText('trader@example.com')).toBeVisible()
  const address = page.getByRole('textbox', { name: 'ex. name@example.com' })

  await address.fill('second@example.com')
  await press(page, 'Send')
  await closeAlert(page, 'This email address is already in use.')
  await expect(code(page)).toBeHidden()

  // An answer for an address that has been replaced opens nothing, and the new one doesn't wait for it.
  const answerOld = await holdAnswer(page, '/confirm/email')
  await address.fill('old@example.com')
  await press(page, 'Send')
  // Waiting for the mail shows that the first request has reached the service before the second
  // hold is set up for the same path.
  await codeFor(app, 'old@example.com')
  const answerFresh = await holdAnswer(page, '/confirm/email')
  await address.fill('fresh@example.com')
  await press(page, 'Send')
  await codeFor(app, 'fresh@example.com')
  // The wait has to start before answerOld() lets the response go, or it could miss it. It is
  // awaited afterwards, so that the field is checked once the old answer is in.
  const answered = page.waitForResponse('**/v3/confirm/email')
  answerOld()
  await answered
  await expect(code(page)).toBeHidden()
  answerFresh()

  // Any value from 50 to 59 seconds will do, so a few lost seconds don't matter.
  await expect(button(page, /^5\ds$/)).toBeVisible()
  await code(page).fill('WRONG')
  await press(page, 'Confirm')
  await closeAlert(page, 'Error Message')
  // WRONG is still in the field here. Three submissions leave two edits in the count below, so
  // Enter on an unchanged, refused code sends nothing.
  await code(page).press('Enter')
  await code(page).fill(await codeFor(app, 'fresh@example.com'))
  await page.keyboard.press('Enter')

  await expect(address).toBeHidden()
  expect(await app.requests('/v3/edit')).toHaveLength(2)
  // The screen is opened afresh, so the address it shows is the one that was kept.
  await openScreen(page, 'SettingsChangeEmail')
  await expect(page.getByText('fresh@example.com')).toBeVisible()
})

test('after silence a code may be typed, until it is known that none comes', async ({ app }) => {
  const page = await open(app, 'SettingsChangeEmail')
  // The service refuses this address, but the page doesn't get to hear it. A code might be on its
  // way for all it knows, which is why the button has become Resend.
  await app.fault({ path: '/v3/confirm/email', loseAnswer: true })
  const address = page.getByRole('textbox', { name: 'ex. name@example.com' })
  await address.fill('second@example.com')
  await press(page, 'Send')
  await closeAlert(page, /^No answer came from Quillorn/)
  await press(page, 'Resend')
  // The fault is spent, so the second request gets its real answer, and with it the field for the
  // code goes away.
  await closeAlert(page, 'This email address is already in use.')
  await expect(code(page)).toBeHidden()

  await app.fault({ path: '/v3/confirm/email', loseAnswer: true })
  await address.fill('fresh@example.com')
  await press(page, 'Send')
  await closeAlert(page, /^No answer came from Quillorn/)
  // This time the mail did go out. The code works although the answer to Send was lost.
  await code(page).fill(await codeFor(app, 'fresh@example.com'))
  await press(page, 'Confirm')
  await expect(address).toBeHidden()
})

test('countries that are refused say why, and come with another try', async ({ app }) => {
  // With times: 0 the fault goes on until the reset below, however often the countries are asked
  // for. It is set before the screen opens, so the first request meets it too.
  await app.fault({ path: '/v3/flags', envelope: { status: 5000, error: 'Not now' }, times: 0 })
  const page = await open(app, 'SettingsChangePhone')
  await page.getByRole('button', { name: 'Country code' }).click()
  const sheet = page.getByRole('dialog', { name: 'Select Flag' })
  await expect(sheet.getByText('Not now')).toBeVisible()
  await untilTouchable(page)
  // The reset lifts the fault, so it has to come before the next try.
  await app.call('POST', '/__sandbox/reset')
  await tryAgain(sheet.getByRole('button', { name: 'Try Again' }))
  await sheet.getByRole('textbox', { name: 'Search' }).fill('korea')
  await expect(sheet.getByRole('button', { name: 'South Korea' })).toBeVisible()
})

test('a phone number is changed, however it is written', async ({ app }) => {
  const page = await open(app, 'SettingsChangePhone')
  await page.getByRole('button', { name: 'Country code +1' }).click()
  await page.getByRole('textbox', { name: 'Search' }).fill('korea')
  await page.getByRole('button', { name: 'South Korea' }).click()

  const number = page.getByRole('textbox', { name: 'Phone number' })
  // The keys are pressed one by one, as a person would. The leading zero is dropped on the way:
  // 01012345678 becomes 1012345678.
  await number.pressSequentially('01012345678')
  await expect(number).toHaveValue('1012345678')
  await press(page, 'Send')
  await closeAlert(page, 'This phone number is already in use.')
  // A number that is taken is refused before a code is asked for.
  expect(await app.requests('/v3/confirm/phone')).toEqual([])

  // Hyphens and the leading zero both go: 010-9999-1234 with the +82 of South Korea becomes
  // +821099991234, which is exactly what codeFor has to find in the mailbox.
  await number.fill('010-9999-1234')
  await press(page, 'Send')
  await code(page).fill(await codeFor(app, '+821099991234'))
  await press(page, 'Confirm')
  await expect(number).toBeHidden()
  await openScreen(page, 'SettingsChangePhone')
  await expect(page.getByText('+821099991234')).toBeVisible()
})
