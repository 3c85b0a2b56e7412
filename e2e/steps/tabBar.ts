import type { Page } from '@playwright/test'

/** The app's bottom tabs; a screen may have tabs of its own. */
export const tabBar = (page: Page) =>
  page.getByRole('tablist').filter({ hasText: /Portfolio|포트폴리오/ })
