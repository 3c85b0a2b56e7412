// npm run test:browser [-- file or other words for Playwright]: the browser tests alone, on a fresh page.
import { runBrowserTests } from './lib/browserTests.mjs'
import { prepareTestBrowser } from './lib/chromium.mjs'
import { installPackages } from './lib/packages.mjs'
import { buildPage } from './lib/page.mjs'
import { main } from './lib/tools.mjs'

await main(async () => {
  await installPackages()
  const [chromium] = await Promise.all([prepareTestBrowser(), buildPage()])
  const { ok } = await runBrowserTests(chromium, process.argv.slice(2), { stdio: 'inherit' })
  process.exit(ok ? 0 : 1)
})
