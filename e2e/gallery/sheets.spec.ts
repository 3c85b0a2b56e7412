import { closeAlert } from '../steps/closeAlert'
import { drag } from '../steps/drag'
import { expect, test } from '../steps/fixtures'
import { showSystemBar } from '../steps/systemBar'

test('a sheet closes by choice, back, backdrop and finger, and gives the focus back', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelBottomSheetModal', width: 1000 })
  const button = page.getByRole('button', { name: 'a choice' })
  const sheet = page.getByRole('dialog', { name: 'Period' })

  const closings = [
    () => sheet.getByRole('radio', { name: '30 days' }).press('Space'),
    () => page.keyboard.press('Escape'),
    // The first taps may be the second of two.
    () => page.waitForTimeout(400).then(() => page.touchscreen.tap(450, 300)),
    () => page.waitForTimeout(400).then(() => page.mouse.click(450, 300)),
    () => drag(page, sheet.getByText('Period'), 0, 250),
  ]
  for (const close of closings) {
    await button.press('Enter')
    await expect(sheet.getByRole('radio', { name: 'All time' })).toBeInViewport()
    await page.keyboard.press('Tab')
    await expect(sheet.locator(':focus')).toHaveCount(1)
    await close()
    await expect(sheet).toHaveCount(0)
    await expect(button).toBeFocused()
  }
  // A screen reader presses without the focus.
  await page.getByRole('button', { name: 'a form' }).focus()
  await button.dispatchEvent('click')
  await expect(sheet.getByRole('radio', { name: '30 days' })).toBeChecked()
  await page.keyboard.press('Escape')
  await expect(button).toBeFocused()
  await expect(page.getByTestId('gallery-log').getByText('[MODAL] Period')).toHaveCount(6)
})

test('a finger that lies on a sheet when it closes does not bring it back', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelBottomSheetModal', width: 1000 })
  await page.getByRole('button', { name: 'a choice' }).press('Enter')
  const sheet = page.getByRole('dialog', { name: 'Period' })
  const title = sheet.getByText('Period')
  await (await title.elementHandle())!.waitForElementState('stable')
  const { x, y } = (await title.boundingBox())!
  await expect(page.getByTestId('touch-break')).toHaveCount(0)
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.mouse.move(x, y + 30, { steps: 4 })
  await expect.poll(async () => (await title.boundingBox())!.y).toBeGreaterThan(y)
  await page.keyboard.press('Escape')
  await page.mouse.up()
  await expect(sheet).toHaveCount(0)
})

test("a sheet ends above the system's bar", async ({ app }) => {
  const page = await app.open({ path: '/gallery/ExchangePicker', width: 1000, height: 800 })
  await showSystemBar(page, 48)
  await page.getByRole('button', { name: 'every exchange' }).tap()
  const lastRow = page.getByRole('dialog').getByRole('button').last()
  await expect
    .poll(async () => {
      const { y, height } = (await lastRow.boundingBox())!
      return y + height
    })
    .toBeLessThanOrEqual(800 - 48)
})

test('back closes the upper of two sheets first, and the focus goes back step by step', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelBottomSheetModal', width: 1000 })
  const sheets = page.getByRole('dialog')
  const opener = page.getByRole('button', { name: 'a long list' })
  const upperOpener = sheets.getByRole('radio', { name: 'Open another sheet' })
  await opener.press('Enter')
  await upperOpener.press('Space')
  await expect(page.getByRole('radio', { name: 'All time' })).toBeInViewport()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog', { name: 'Period' })).toHaveCount(0)
  await expect(page.getByRole('dialog', { name: 'Coins' })).toBeVisible()
  await expect(upperOpener).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(sheets).toHaveCount(0)
  await expect(opener).toBeFocused()
  await expect(page.getByTestId('gallery-log').getByText('[MODAL] Coins')).toHaveCount(1)
})

test('the mouse wheel brings a sheet that opens half way to its end', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelBottomSheetModal', width: 1000 })
  await page.getByRole('button', { name: 'a long list' }).click()
  await page.getByText('Coin 2', { exact: true }).hover()
  await expect(async () => {
    await page.mouse.wheel(0, 1000)
    await expect(page.getByText('Coin 40')).toBeInViewport({ ratio: 0.9, timeout: 300 })
  }).toPass()
})

test('a fault in a sheet closes that sheet, says so, and leaves the rest as it was', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelBottomSheetModal', width: 1000 })
  await page.getByRole('button', { name: 'with a fault in it' }).tap()
  await closeAlert(page, 'was closed')
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.getByRole('button', { name: 'a choice' }).tap()
  await expect(page.getByRole('dialog', { name: 'Period' })).toBeVisible()
})

test('what was typed into a sheet outlives a change of the theme', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelBottomSheetModal', width: 1000 })
  await page.getByRole('button', { name: 'a form' }).tap()
  const name = page.getByRole('textbox', { name: 'Name' })
  await name.fill('Second account')
  await page.emulateMedia({ colorScheme: 'dark' })
  await expect(name).toHaveCSS('color', 'rgb(243, 245, 248)')
  await expect(name).toHaveValue('Second account')
  await expect(name).toBeFocused()
})

test('a sheet begins anew at each opening, also when it is opened again while it closes', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelBottomSheetModal', width: 1000 })
  const name = page.getByRole('textbox', { name: 'Name' })
  const open = (button: string) => page.getByRole('button', { name: button }).dispatchEvent('click')

  await open('a form')
  await name.fill('Not saved')
  await page.keyboard.press('Escape')
  await open('the same for another key')
  // The first is in view until it has closed.
  await expect(name).toHaveCount(1)
  await expect(name).toHaveValue('Spare')
  await page.keyboard.press('Escape')
  await expect(name).toHaveCount(0)
  await open('a form')
  await expect(name).toHaveValue('Main account')
})

test('the second tap of two neither closes what the first opened nor reaches what was behind it', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelBottomSheetModal', width: 1000 })
  const opener = page.getByRole('button', { name: 'a choice' })
  const sheet = page.getByRole('dialog', { name: 'Period' })
  const box = (await opener.boundingBox())!
  const tap = () => page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2)
  for (const pause of [100, 250]) {
    await expect(page.getByTestId('touch-break')).toHaveCount(0)
    await tap()
    await page.waitForTimeout(pause)
    await tap()
    await page.waitForTimeout(1000)
    await expect(sheet).toBeVisible()
    // The backdrop closes it, and the button beneath stays untouched.
    await tap()
    await page.waitForTimeout(pause)
    await tap()
    await expect(sheet).toBeHidden()
  }
})
