import { availableParallelism } from 'node:os'
import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: '.',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: Math.ceil(availableParallelism() / 2),
  reporter: 'list',
  // Long enough for a slow machine that does other things beside: a test that passes never waits for them.
  timeout: 180_000,
  expect: { timeout: 30_000 },
})
