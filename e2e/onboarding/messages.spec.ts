import { closeAlert } from '../steps/closeAlert'
import { button, tab } from '../steps/find'
import { expect, test, traceOf, type App } from '../steps/fixtures'
import { composeSyllables, pressQuickly } from '../steps/quickKeys'

test('a message comes once its screen is open and free, and one a day', async ({ app }) => {
  const page = await app.open({ signedInAs: 'messages@example.com' })
  await page.getByRole('tab', { name: 'Timeline' }).click()
  const message = page.getByText('Your portfolio has a new chart')
  await tab(page, 'Portfolio').click()
  await expect(message).toBeVisible()
  await expect(message).toBeHidden({ timeout: 10_000 })
  await page.getByRole('tab', { name: 'Timeline' }).click()
  await page.waitForTimeout(2500)
  await expect(page.getByText('Earn LP for your posts')).toHaveCount(0)
})

test('a message leads where it says', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'messages@example.com',
    stored: {
      date_float_message_shown: '2020-01-01',
      list_float_message_shown: JSON.stringify([{ id: 'portfolio-en', end_at: 9_999_999_999 }]),
    },
  })
  await page.getByRole('tab', { name: 'Timeline' }).click()
  await page.getByRole('button', { name: 'See more' }).click()
  await expect(page.getByRole('heading', { name: 'Suggested' })).toBeVisible()
})

const requests = async (page: Awaited<ReturnType<App['open']>>) =>
  (await traceOf(page, 'requestReview')).length

test('chosen users are asked for a rating once on a phone', async ({ app }) => {
  const page = await app.open({ signedInAs: ['rating@example.com', 'rating2@example.com'] })
  await tab(page, 'Portfolio').click()
  await expect.poll(() => requests(page)).toBe(1)
  await page.getByRole('tab', { name: 'Timeline' }).click()
  await page.waitForTimeout(1000)
  expect(await requests(page)).toBe(1)
})

test('feedback is what was typed, and says how it ended', async ({ app }) => {
  const page = await app.open({
    signedInAs: 'trader@example.com',
    path: '/gallery/Rating',
    width: 1000,
  })
  await page.evaluate(() =>
    (window as unknown as { quillornDevice: { set: (values: object) => void } }).quillornDevice.set(
      {
        hasStore: true,
      },
    ),
  )
  await button(page, 'Ask').click()
  await page.getByRole('button', { name: 'Not really' }).click()
  const field = page.getByPlaceholder(/Please describe any inconveniences/)
  await field.click()
  await composeSyllables(page, ['ㅇ', '아', '안'], ['ㄴ', '녀', '녕'])
  await expect(field).toHaveValue('안녕')
  await pressQuickly(page, ['Home', ...'100 '])
  await expect(field).toHaveValue('100 안녕')
  await app.fault({ path: '/v3/review', http: 500 })
  const submit = page.getByRole('button', { name: 'Submit' })
  await submit.click()
  await closeAlert(page, /unexpected server error/)
  await page.keyboard.press('Escape')
  await expect(field).toBeHidden()
  await button(page, 'Ask').click()
  await page.getByRole('button', { name: 'Not really' }).click()
  await expect(field).toHaveValue('100 안녕')
  await submit.dblclick()
  await expect(page.getByText('Thank you for your feedback!', { exact: true })).toBeVisible()
  await expect(field).toBeHidden()
  expect(await app.requests('/v3/review')).toHaveLength(2)
})
