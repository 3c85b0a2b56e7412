/*
 * Drives the screen on which a user makes a picture of their results. The saved file itself is
 * examined: it is decoded in the browser, and the code on it is read back in Node. Other tests
 * cover the fonts, figures that are tiny or missing, the way into a post, and what is remembered
 * of the choices. Most of them start from a card that is already drawn, with its hint to swipe in
 * view.
 */
import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import jsQR from 'jsqr'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'

async function openCard(app: App, signedInAs = 'trader@example.com', width = 390) {
  const page = await app.open({ signedInAs, width })
  await openScreen(page, 'Share')
  await expect(page.getByText('SWIPE TO ROTATE')).toBeVisible()
  return page
}

/**
 * Drags 160 pixels to the left with the button held. The eight steps make a movement of it, where
 * a single jump might not be taken for a swipe.
 */
async function turn(page: Page) {
  await expect(page.getByTestId('touch-break')).toHaveCount(0)
  await page.mouse.move(260, 350)
  await page.mouse.down()
  await page.mouse.move(100, 350, { steps: 8 })
  await page.mouse.up()
}

/** Saves the card and reads the code on the picture. */
async function save(page: Page) {
  await button(page, 'Share').click()
  // The wait has to start before the press, or a quick download would be missed.
  const saving = page.waitForEvent('download')
  await button(page, 'Save Image').click()
  const file = readFileSync(await (await saving).path())
  await expect(page.getByText('Photo saved to gallery.')).toBeVisible()
  // The browser does the decoding, so no PNG library is needed here. What goes in and out of
  // evaluate has to be serializable, hence base64 both ways.
  const { width, height, pixels } = await page.evaluate(async base64 => {
    const picture = await createImageBitmap(
      await (await fetch(`data:image/png;base64,${base64}`)).blob(),
    )
    const canvas = new OffscreenCanvas(picture.width, picture.height)
    const drawing = canvas.getContext('2d')!
    drawing.drawImage(picture, 0, 0)
    const { data } = drawing.getImageData(0, 0, picture.width, picture.height)
    let text = ''
    // One byte a pixel is enough for black and white.
    for (let at = 0; at < data.length; at += 4) text += String.fromCharCode(data[at]!)
    return { width: picture.width, height: picture.height, pixels: btoa(text) }
  }, file.toString('base64'))
  const grey = Buffer.from(pixels, 'base64')
  // jsQR expects four bytes a pixel, so each grey value is written four times: the one at index 2
  // fills the bytes 8 to 11.
  const colours = new Uint8ClampedArray(grey.length * 4)
  grey.forEach((value, at) => colours.fill(value, at * 4, at * 4 + 4))
  // Where no code can be read this is undefined, and the comparison with the wanted address fails.
  return { width, height, code: jsQR(colours, width, height)?.data }
}

for (const design of ['Design 1', 'Design 2']) {
  test(`both sides in ${design} make a picture of one size, and their code leads to the user`, async ({
    app,
  }) => {
    // The two designs are opened at different widths, 390 and 820, yet both have to give 1800 by
    // 1800. The size of the picture must not depend on the window.
    const page = await openCard(app, undefined, design === 'Design 1' ? 390 : 820)
    await expect(page.getByText('+ 1,240.35%').first()).toBeVisible()
    await button(page, 'Edit').last().click()
    await page.getByRole('radio', { name: design }).click()
    await page.keyboard.press('Escape')
    // The editor has to be gone first, as the next steps press buttons on the card.
    await expect(page.getByRole('radio', { name: design })).toHaveCount(0)
    const address = expect.stringMatching(/\/ko\/login\?referral=ETFN4PP$/)
    const wanted = { width: 1800, height: 1800, code: address }
    expect(await save(page)).toEqual(wanted)
    // The two designs also share out the two ways of turning the card: a swipe and a key.
    if (design === 'Design 1') await turn(page)
    // Not everybody can swipe.
    else await button(page, 'SWIPE TO ROTATE').press('Enter')
    // This text shows that the other side is up, so that the second picture isn't one of the first
    // side again.
    await expect(page.getByText('Code: ETFN4PP')).toBeVisible()
    expect(await save(page)).toEqual(wanted)
  })
}

test('a card is drawn in its own fonts, and opens without one that fails', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com', language: 'ko' })
  // Has to be in place before the screen asks for its fonts.
  await page.route(/NotoSansKR_700Bold/, route => route.abort())
  await openScreen(page, 'Share')
  for (const [text, font] of [
    ['수익률', 'NotoSansKR-Bold error'],
    ['420일', 'NotoSansKR-Regular loaded'],
    ['+ 1,240.35%', 'Roboto-Bold loaded'],
    ['USDT', 'Roboto-Regular loaded'],
  ] as const) {
    const drawn = page.getByText(text, { exact: true }).first()
    // Runs inside the page and so can use nothing from around it. It puts the family that the text
    // asks for next to the load state of the font of that name. If none is registered, the state
    // reads 'undefined' and the test fails.
    const fontOf = (node: Element) => {
      const { fontFamily } = getComputedStyle(node)
      const file = [...document.fonts].find(({ family }) => family === fontFamily)
      return `${fontFamily} ${file?.status}`
    }
    expect(await drawn.evaluate(fontOf)).toBe(font)
  }
})

test('a profit too small to be written has no plus', async ({ app }) => {
  const page = await openCard(app, 'just-above@example.com')
  await expect(page.getByText('+ $0.01')).toBeVisible()
  // The exact match is the point: '+ 0.00%' wouldn't be found by it.
  await expect(page.getByText('0.00%', { exact: true }).first()).toBeAttached()
})

test('a card goes into a post, unless the user has changed their mind', async ({ app }) => {
  const page = await openCard(app)
  await expect(page.getByText('+ 1,240.35%').first()).toBeVisible()
  await button(page, 'Share').click()
  await app.fault({ path: '/v3/image/sign', http: 500 })
  await button(page, 'Timeline').click()
  await closeAlert(page, /unexpected server error/)

  // The upload now takes 3 seconds, which leaves time to cancel it.
  await app.fault({ path: '/v3/image/sign', delayMs: 3000 })
  await button(page, 'Timeline').click()
  await button(page, 'Cancel').click()
  await expect(button(page, 'Timeline')).toHaveCount(0)
  await button(page, 'Share').click()
  // Five seconds are well past the delay of three, so a late answer would have opened the post by
  // now.
  await page.waitForTimeout(5000)
  await expect(button(page, 'Post')).toHaveCount(0)

  // Two quick presses must still lead to one post: with two such buttons the locator would be
  // ambiguous and the next check would fail.
  await button(page, 'Timeline').dblclick()
  await expect(button(page, 'Post')).toBeVisible()
})

test('without its figures a card tells nothing and can’t be shared', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  // Set once the app is open and before the card asks for its figures.
  await app.fault({ path: '/v3/pgraph/*', http: 500, times: 0 })
  await openScreen(page, 'Share')
  await expect(button(page, 'Try Again')).toBeVisible()
  await button(page, 'Share').click()
  // Gives a sheet the time to appear, since a check right after the press would pass too early.
  await page.waitForTimeout(500)
  await expect(button(page, 'Save Image')).toHaveCount(0)
  await expect(page.getByText('Profits')).toHaveCount(0)
})

test('what was chosen stands there again, and the tabs are back after it', async ({ app }) => {
  const page = await openCard(app)
  await expect(page.getByRole('tab')).toHaveCount(0)
  await button(page, 'Edit').last().click()
  await page.getByRole('checkbox', { name: /^Profits/ }).click()
  await button(page, 'All').click()
  await page.getByRole('radio', { name: 'Last 90 days' }).click()
  await expect(page.getByRole('radio', { name: 'Last 90 days', checked: true })).toBeVisible()
  await button(page, 'Confirm').click()
  await expect(button(page, 'Confirm')).toHaveCount(0)
  await expect(button(page, 'Last 90 days')).toBeVisible()
  // The first Escape closes the editor and the second leaves the card, which brings the tabs back.
  await page.keyboard.press('Escape')
  await expect(button(page, 'Last 90 days')).toHaveCount(0)
  await page.keyboard.press('Escape')
  await expect(page.getByRole('tab').first()).toBeVisible()
  await openScreen(page, 'Share')
  // Neither the profits nor their 90 days may be on the card when it is opened again, while the
  // balance, which nobody touched, still is.
  await expect(page.getByText('90 days')).toHaveCount(0)
  await expect(page.getByText('Profits')).toHaveCount(0)
  await expect(page.getByText('Balance')).toBeVisible()
})
