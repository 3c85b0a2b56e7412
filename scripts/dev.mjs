// npm run dev: Expo's development server, which reloads the page at every change, beside the stand-in.
import { installPackages } from './lib/packages.mjs'
import { freePorts } from './lib/ports.mjs'
import { howToSignIn, startSandbox } from './lib/sandbox.mjs'
import { main, runExpo } from './lib/tools.mjs'

await main(async () => {
  const [port, sandboxPort] = await freePorts()
  await installPackages()
  const service = await startSandbox(sandboxPort)
  console.log(`${howToSignIn(service)}\n`)
  const { ok } = await runExpo(['start', '--web', '--port', String(port)], {
    // At a terminal Expo shows a code for its own app on a phone, which can't run this one.
    stdio: ['ignore', 'pipe', 'inherit'],
    onOutput: text => process.stdout.write(text),
    env: {
      // Set, it would keep Expo from looking for changes.
      CI: 'false',
      EXPO_PUBLIC_SERVICE_URL: service,
      BROWSER: 'none',
    },
  })
  process.exit(ok ? 0 : 1)
})
