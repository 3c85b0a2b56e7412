// npm run test:phone [-- words for Playwright]: the Android bundle, fresh, on the stand-in of a phone.
import { runPhoneTests } from './lib/androidBuilds.mjs'
import { installPackages } from './lib/packages.mjs'
import { main } from './lib/tools.mjs'

await main(async () => {
  await installPackages()
  console.log('Building the Android bundle ...')
  const { ok, output } = await runPhoneTests(process.argv.slice(2), { stdio: 'inherit' })
  if (output) console.log(output)
  process.exit(ok ? 0 : 1)
})
