import type { Page } from '@playwright/test'

/** Presses keys as quick fingers do, who wait for nothing that a key does. */
export const pressQuickly = (page: Page, keys: Iterable<string>) =>
  Promise.all([...keys].map(key => page.keyboard.press(key)))

/** Puts syllables together as a Korean keyboard does: each by the looks that it has on the way. */
export async function composeSyllables(page: Page, ...syllables: string[][]) {
  const keyboard = await page.context().newCDPSession(page)
  for (const looks of syllables) {
    for (const text of looks) {
      const caret = { selectionStart: text.length, selectionEnd: text.length }
      await keyboard.send('Input.imeSetComposition', { text, ...caret })
    }
    await keyboard.send('Input.insertText', { text: looks.at(-1)! })
  }
  await keyboard.detach()
}
