import type { Page } from '@playwright/test'

/** The app's bottom tabs; a screen may have tabs of its own. */
export const tabBar = (page: Page) =>
  page.getByRole('tablist').filter({ hasText: /Portfolio|포트폴리오/ })

/** The tab in view, if it is this one. */
export const selectedTab = (page: Page, name: string) =>
  tabBar(page).getByRole('tab', { name, selected: true })
