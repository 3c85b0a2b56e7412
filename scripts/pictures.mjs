// npm run pictures [-- screens and options]: screens as Android lays them out, beside the browser's.
import { takePictures } from './lib/androidBuilds.mjs'
import { prepareTestBrowser } from './lib/chromium.mjs'
import { installPackages } from './lib/packages.mjs'
import { buildPage } from './lib/page.mjs'
import { main } from './lib/tools.mjs'

await main(async () => {
  await installPackages()
  const [chromium] = await Promise.all([prepareTestBrowser(), buildPage()])
  console.log('Building the Android bundle ...')
  const { ok, output } = await takePictures(chromium, process.argv.slice(2))
  if (output) console.log(output)
  process.exit(ok ? 0 : 1)
})
