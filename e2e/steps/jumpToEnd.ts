import type { Locator } from '@playwright/test'

/** Puts the list that a row stands in to its very end at once, as the scroll bar does. */
export const jumpToEnd = (row: Locator) =>
  row.evaluate(element => {
    const scrolls = (area: Element) => /auto|scroll/.test(getComputedStyle(area).overflowY)
    let area = element
    while (area.parentElement && !scrolls(area)) area = area.parentElement
    area.scrollTop = area.scrollHeight
  })
