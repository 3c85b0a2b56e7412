import { availableParallelism } from 'node:os'
import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: '.',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: Math.ceil(availableParallelism() / 2),
  // A second try tells a slow machine from a fault; which tests needed it is told with the results.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  // Long enough for a slow machine that does other things beside: a test that passes never waits for them.
  timeout: 180_000,
  expect: { timeout: 30_000 },
})
