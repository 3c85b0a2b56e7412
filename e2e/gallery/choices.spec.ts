import { expect, test } from '../steps/fixtures'

test('check boxes and switches turn over by finger, mouse and keys', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelCheckBox', width: 1000 })
  const log = page.getByTestId('gallery-log')
  const box = page.getByRole('checkbox', { name: 'Stop loss' }).first()
  await box.tap()
  await expect(box).toBeChecked()
  await box.click()
  await expect(box).not.toBeChecked()
  await box.press('Space')
  await expect(box).toBeChecked()
  await box.press('Enter')
  await expect(log.getByText('onChange')).toHaveText([/false$/, /true$/, /false$/, /true$/])

  await page.getByText('ZelSwitch', { exact: true }).click()
  const mirror = page.getByRole('switch', { name: 'Push messages' })
  await mirror.press('Space')
  await expect(mirror).toBeChecked()
  const knob = mirror.locator('> div').last()
  const leftOfKnob = async () =>
    Math.round((await knob.boundingBox())!.x - (await mirror.boundingBox())!.x)
  await expect.poll(leftOfKnob).toBe(28)

  // The screen has the last word.
  const kept = page.getByRole('switch', { name: 'Mirror mode' })
  await kept.tap()
  await expect(log.getByText('onPress true')).toHaveCount(2)
  await expect(kept).not.toBeChecked()
})

test('a radio group keeps its choice, and only the marks can be pressed', async ({ app }) => {
  const page = await app.open({ path: '/gallery/RadioGroup', width: 1000 })
  const log = page.getByTestId('gallery-log').getByText('handleRadioButtonsOnPress')
  const option = (name: string) => page.getByRole('radio', { name })
  await expect(option('People that I follow')).toBeChecked()
  await page.getByText('Everyone', { exact: true }).tap()
  await expect(option('People that I follow')).toBeChecked()

  await option('Everyone').tap()
  await expect(option('Everyone')).toBeChecked()
  await option('Everyone').tap()
  await page.keyboard.press('ArrowUp')
  await expect(option('받지 않음')).toBeChecked()
  await expect(option('받지 않음')).toBeFocused()
  await expect(log).toHaveText([/"none"$/, /"all"$/, /"all"$/])

  // One press of Tab leaves the group. In the next one nothing is chosen yet.
  await page.keyboard.press('Tab')
  await expect(option('English')).toBeFocused()
  await expect(option('English')).not.toBeChecked()
  await page.keyboard.press('Space')
  await expect(option('English')).toBeChecked()
})

test('tabs report every press, and the arrow keys move between them', async ({ app }) => {
  const page = await app.open({ path: '/gallery/ZelTab', width: 1000 })
  const round = page.getByRole('tablist').first()
  const tab = (name: string) => round.getByRole('tab', { name })
  await tab('24 Hours').tap()
  await tab('24 Hours').press('ArrowRight')
  await expect(tab('30 Days')).toBeFocused()
  await expect(tab('24 Hours')).toHaveAttribute('aria-selected', 'true')
  await page.keyboard.press('Enter')
  await expect(tab('30 Days')).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByTestId('gallery-log').getByText('onSelect')).toHaveText([
    /"month"/,
    /"day"/,
  ])

  const quarters = page.getByRole('tablist').nth(5).getByRole('tab')
  const widths = await quarters.evaluateAll(all =>
    all.map(one => one.getBoundingClientRect().width),
  )
  for (const width of widths) expect(width).toBeCloseTo(widths[0]!, 0)
})

test('a toggle reports each new press, and again what the screen has taken back', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/BorderToggle', width: 1000 })
  const toggle = page.getByRole('radiogroup').first()
  const press = (name: string) => toggle.getByRole('radio', { name, exact: true }).tap()
  const log = page.getByTestId('gallery-log').getByText('onSelect')
  await expect(log).toHaveCount(0)
  await press('Profit')
  await press('Profit')
  await expect(log).toHaveCount(1)
  await press('Balance')
  await press('Balance')
  await expect(log).toHaveCount(2)
  await page.getByRole('button', { name: 'Reset' }).tap()
  await press('Balance')
  await expect(log).toHaveText([/"Balance"/, /"Balance"/, /"Profit"/])
  await expect(toggle.getByRole('radio', { name: 'Balance' })).toBeChecked()
})

test('a select box opens its list where there is room, for finger and keyboard', async ({
  app,
}) => {
  const page = await app.open({ path: '/gallery/ZelSelectBoxSmall', width: 1000 })
  const boxes = page.getByRole('combobox')
  const option = (name: string) => page.getByRole('option', { name })
  const log = page.getByTestId('gallery-log').getByText('onSelect')
  const period = boxes.first()

  const widthOf = async () => (await period.boundingBox())?.width
  const width = await widthOf()
  await period.tap()
  await option('All').tap()
  await expect(page.getByRole('listbox')).toHaveCount(0)
  await expect(period).toHaveText(/^All/)
  await expect.poll(widthOf).toBe(width)

  await period.press('Enter')
  await expect(option('All')).toBeFocused()
  await page.keyboard.press('ArrowUp')
  await page.keyboard.press('Space')
  await expect(period).toHaveText(/^30 Days/)
  await expect(period).toBeFocused()
  await period.press('Space')
  await expect(option('30 Days')).toBeFocused()
  await page.keyboard.press('Escape')
  await expect(page.getByRole('listbox')).toHaveCount(0)

  const low = boxes.last()
  await low.click()
  const list = page.getByRole('listbox').locator('../..')
  const roomAbove = async () => {
    const own = await list.boundingBox()
    const box = await low.boundingBox()
    return own && box && box.y - (own.y + own.height)
  }
  await expect.poll(roomAbove).toBeGreaterThan(0)
  await page.mouse.click(500, 20)
  await expect(page.getByRole('listbox')).toHaveCount(0)
  await expect(log).toHaveText([/"30 Days"/, /"All"/])

  await boxes.nth(5).tap({ force: true })
  await expect(page.getByRole('listbox')).toHaveCount(0)
  await page.getByRole('combobox', { name: 'All Exchanges' }).tap()
  await expect(log.first()).toHaveText(/onSelect $/)
})
