import { availableParallelism } from 'node:os'
import { defineConfig } from '@playwright/test'

const executablePath = process.env.CHROME_PATH ?? '/usr/bin/chromium'

/** A page for each core, as far as memory goes. The whole browser needs two cores for that. */
function countPages() {
  const cores = availableParallelism()
  if (!executablePath.includes('headless-shell')) return Math.ceil(cores / 2)
  const gigabytes = process.availableMemory() / 2 ** 30
  return Math.max(1, Math.min(cores, Math.floor(gigabytes)))
}

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: countPages(),
  // A second try tells a slow machine from a fault; which tests needed it is told with the results.
  retries: process.env.CI ? 1 : 0,
  reporter: 'list',
  // Long enough for a slow machine that does other things beside: a test that passes never waits for them.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  use: {
    launchOptions: { executablePath },
    trace: { mode: 'retain-on-failure', screenshots: false },
  },
})
