import { expect, type Locator } from '@playwright/test'

/**
 * Presses "Try Again", if it is still there: what has failed also comes by itself after some seconds, and the button
 * goes before a slow press.
 */
export const tryAgain = (button: Locator) =>
  expect(async () => {
    if (await button.isVisible()) await button.click({ timeout: 3000 })
  }).toPass()
