// npm run bench: how fast the app starts and scrolls, and what it keeps in memory. It fails on nothing.
import { prepareChromium } from './lib/chromium.mjs'
import { installPackages } from './lib/packages.mjs'
import { buildPage } from './lib/page.mjs'
import { main, run } from './lib/tools.mjs'

await main(async () => {
  await installPackages()
  const [chromium] = await Promise.all([prepareChromium(), buildPage()])
  await run([process.execPath, '--import', 'tsx', 'e2e/bench.ts'], {
    stdio: 'inherit',
    env: { CHROME_PATH: chromium },
  })
})
