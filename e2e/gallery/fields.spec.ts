import { expect, test } from '../fixtures'

// The gallery draws its page anew when the language is first stored.
const gallery = (name: string) => ({
  path: `/gallery/${name}`,
  width: 1000,
  stored: { language: 'en' },
})

test('a text field shows its focus and hides a secret until asked', async ({ app }) => {
  const page = await app.open(gallery('ZelTextInput'))
  const email = page.getByRole('textbox', { name: 'E-mail address' })
  const border = email.locator('..')
  const grey = await border.evaluate(node => getComputedStyle(node).borderColor)
  await email.tap()
  await expect(border).toHaveCSS('border-color', 'rgb(36, 36, 36)')
  await page.keyboard.type('a@b.c')
  await expect(email).toHaveValue('a@b.c')
  await page.keyboard.press('Enter')
  await expect(border).toHaveCSS('border-color', grey)

  const password = page.getByPlaceholder('Password')
  await expect(password).toHaveAttribute('type', 'password')
  await page.getByRole('button', { name: 'Show entry' }).tap()
  await expect(password).not.toHaveAttribute('type', 'password')
  await expect(password).toHaveValue('Passw0rd!')
  await page.getByRole('button', { name: 'Hide entry' }).press('Enter')
  await expect(password).toHaveAttribute('type', 'password')
})

test('a countdown keeps to the clock, pauses with its mode and ends empty', async ({ app }) => {
  const page = await app.open(gallery('ZelTextInput'))
  await page.clock.install()
  await page.getByRole('button', { name: 'Stop counting' }).click()
  await page.getByRole('button', { name: 'Count on' }).click()
  const countdown = page.getByRole('timer')
  await expect(countdown).toHaveText(/^0[23]:\d\d$/)
  const left = await countdown.innerText()
  await page.getByRole('button', { name: 'Stop counting' }).click()
  await page.clock.runFor(20_000)
  await page.getByRole('button', { name: 'Count on' }).click()
  await expect(countdown).toHaveText(left)

  // As after a sleep, in which timers stand still.
  await page.clock.fastForward(100_000)
  await expect(countdown).toHaveText(/^01:\d\d$/)
  await page.clock.runFor(90_000)
  await expect(countdown).toHaveText('')
})

test('a number is typed as a person writes it, and kept within its bounds at the end', async ({
  app,
}) => {
  const page = await app.open(gallery('ZelNumberControl'))
  const percent = page.getByRole('textbox', { name: 'Stop loss in percent' })
  await percent.selectText()
  await percent.pressSequentially('150')
  await expect(percent).toHaveValue('150')
  await percent.press('Enter')
  await expect(percent).toHaveValue('100')
  const changes = page.getByTestId('gallery-log').getByText('onChange')
  await expect(changes).toHaveText([/ 100$/, / 150$/, / 15$/, / 1$/])

  const price = page.getByRole('textbox', { name: 'Price' })
  await price.fill('')
  await expect(price).toHaveValue('')
  await price.pressSequentially('0.50')
  await expect(price).toHaveValue('0.50')
  await price.pressSequentially('x,')
  await expect(price).toHaveValue('0.50')
  await price.blur()
  await expect(price).toHaveValue('0.5')

  const less = page.getByRole('button', { name: 'Price: decrease' })
  await less.tap()
  await less.click()
  await less.press('Enter')
  await expect(price).toHaveValue('0.2')
})

test('the fields work inside a sheet', async ({ app }) => {
  const page = await app.open(gallery('ZelTextInput'))
  await page.getByRole('button', { name: 'Open the sheet' }).tap()
  const sheet = page.getByRole('dialog')
  const name = sheet.getByRole('textbox', { name: 'Name of the key' })
  await name.tap()
  await page.keyboard.type('Main')
  await page.emulateMedia({ colorScheme: 'dark' })
  await expect(name).toHaveCSS('color', 'rgb(243, 245, 248)')
  await expect(name).toHaveValue('Main')
  const percent = sheet.getByRole('textbox', { name: 'Percentage' })
  await percent.fill('2.5')
  await expect(percent).toHaveValue('2.5')
  await sheet.getByRole('button', { name: 'Percentage: increase' }).tap()
  await expect(percent).toHaveValue('3.5')
})
