import { defineConfig } from '@playwright/test'
import browser from '../../playwright.config'
import phone from '../playwright.config'

export default defineConfig(browser, {
  testDir: '.',
  testMatch: ['pictures.ts', 'readme.ts'],
  outputDir: '../../test-results/pictures',
  workers: phone.workers,
  // A slow machine may take its time: nothing is tested here.
  timeout: 600_000,
  use: { trace: 'off' },
})
