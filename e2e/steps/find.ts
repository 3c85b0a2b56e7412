import type { Page } from '@playwright/test'

// Each is found by what a screen reader calls it, from the first letter to the last.
type Name = string | RegExp

export const button = (page: Page, name: Name) => page.getByRole('button', { name, exact: true })
export const heading = (page: Page, name: Name) => page.getByRole('heading', { name, exact: true })
export const textbox = (page: Page, name: Name) => page.getByRole('textbox', { name, exact: true })
export const tab = (page: Page, name: Name) => page.getByRole('tab', { name, exact: true })
