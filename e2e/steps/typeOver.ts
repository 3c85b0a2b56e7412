import { expect, type Locator } from '@playwright/test'

/** Enters a field that selects what it holds, and types key by key once it has. */
export async function typeOver(field: Locator, text: string) {
  await field.focus()
  const isSelected = (input: HTMLInputElement) =>
    input.selectionEnd! - input.selectionStart! === input.value.length
  await expect.poll(() => field.evaluate(isSelected)).toBe(true)
  await field.page().keyboard.type(text)
}
