// npm run pictures [-- screens and options]: screens as Android lays them out, beside the browser's.
// npm run pictures README: the screens that the README shows.
import { takePictures } from './lib/androidBuilds.mjs'
import { runBrowserTests } from './lib/browserTests.mjs'
import { prepareTestBrowser } from './lib/chromium.mjs'
import { installPackages } from './lib/packages.mjs'
import { buildPage } from './lib/page.mjs'
import { main } from './lib/tools.mjs'

await main(async () => {
  await installPackages()
  const [chromium] = await Promise.all([prepareTestBrowser(), buildPage()])
  const wanted = process.argv.slice(2)
  if (wanted[0] === 'README') {
    const args = ['--config', 'phone/pictures', 'readme.ts']
    const { ok } = await runBrowserTests(chromium, args, { stdio: 'inherit' })
    process.exit(ok ? 0 : 1)
  }
  console.log('Building the Android bundle ...')
  const { ok, output } = await takePictures(chromium, wanted)
  if (output) console.log(output)
  process.exit(ok ? 0 : 1)
})
