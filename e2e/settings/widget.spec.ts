/*
 * Opens the settings of a home screen widget by link and checks what reaches the device when they
 * are confirmed or cancelled. The tests read the screen first and then the trace of the calls to
 * the widgets, so a value has to be right in both places.
 */
import type { Page } from '@playwright/test'
import { button } from '../steps/find'
import { expect, test, traceOf } from '../steps/fixtures'
import { holdAnswer } from '../steps/holdAnswer'

const accounts = ['trader@example.com', 'second@example.com']

const link = (widgetId: number, rest: string) =>
  `qor://x?link=multi_login_for_widget&widget_id=${widgetId}&${rest}`

const confirm = (page: Page) => button(page, 'Confirm').click()

/** What the widgets were told, in the order in which it came. */
const told = async (page: Page) => {
  // The order of these names is the order of the four lists that the tests compare.
  const calls = ['setUserIdForWidget', 'setDetailBalance', 'setCurrencyForWidget', 'setWidgetTheme']
  // The arguments of all calls of one name are joined into one list, so a second call would show
  // as extra entries, and a name that was never called gives an empty list.
  return Promise.all(calls.map(async call => (await traceOf(page, call)).flat()))
}

test('a widget is told what stood on the screen when it was confirmed', async ({ app }) => {
  const page = await app.open({ signedInAs: accounts })
  const detailed = page.getByRole('switch', { name: 'Show Balance Details' })
  // Sets everything away from the defaults, so that anything left over would be seen after the
  // next link.
  await app.follow(page, link(7, 'userId=2&isDetailBalance=true&currency=krw&theme=dark'))
  await expect(page.getByText('₩0')).toBeVisible()
  await expect(detailed).toBeChecked()

  // Another widget, pressed meanwhile, has nothing of the first one.
  await app.follow(page, link(8, 'userId=null&isDetailBalance=false&currency=&theme='))
  // Without a user, a currency or a theme in the link, the first account is shown in dollars.
  await expect(page.getByText('$64.2K')).toBeVisible()
  await expect(detailed).not.toBeChecked()
  await detailed.click()
  await expect(page.getByText('$64,204.83')).toBeVisible()
  await page.getByRole('button', { name: 'Currency USD' }).click()
  const won = page.getByRole('radio', { name: /^KRW/ })
  await expect(page.getByRole('radio', { name: /^USD/ })).toBeChecked()
  await won.click()
  await page.getByRole('button', { name: 'Appearance Auto' }).click()
  await page.getByRole('radio', { name: 'Light' }).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await confirm(page)
  // The screen has to be gone before the trace is read.
  await expect(detailed).toBeHidden()
  // Only widget 8 is told anything, with account 1, which the link hadn't named, and the three
  // values chosen on the screen.
  expect(await told(page)).toEqual([['8', '1'], [true], ['KRW'], ['light']])
})

test('an account shows its own figures only, and who is not signed in here shows none', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: accounts })
  // None of the three values exists. 'constructor' is a harder case than 'xyz', because a plain
  // object has a property of that name by inheritance, and a bare lookup would find it.
  await app.follow(page, link(7, 'userId=666&currency=xyz&theme=constructor'))
  const [first, second] = [0, 1].map(at => page.getByRole('radio').nth(at))
  // The ranking below may have such a figure too.
  const result = (percent: string) => page.getByText(percent, { exact: true }).last()
  await expect(first!).toBeChecked()
  await expect(result('0.65%')).toBeVisible()
  // There is no such currency.
  await expect(page.getByText('$64.2K')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Currency USD' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Appearance Auto' })).toBeVisible()

  // While the figures of the second account are on their way, those of the first must already be
  // gone.
  const answer = await holdAnswer(page, '/widget/me')
  await second!.click()
  await expect(result('0.65%')).toBeHidden()
  answer()
  await expect(result('0.00%')).toBeVisible()
  await button(page, 'Cancel').click()
  await expect(first!).toBeHidden()
  // After a cancel none of the four calls may have been made.
  expect(await told(page)).toEqual([[], [], [], []])
})
