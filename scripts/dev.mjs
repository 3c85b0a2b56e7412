// npm run dev: Expo's development server, which reloads the page at every change, beside the stand-in.
import { spawn } from 'node:child_process'
import { installPackages } from './lib/packages.mjs'
import { freePorts } from './lib/ports.mjs'
import { startSandbox } from './lib/sandbox.mjs'
import { main, root, toolCommand } from './lib/tools.mjs'

await main(async () => {
  const [port, sandboxPort] = await freePorts()
  await installPackages()
  const service = await startSandbox(sandboxPort)
  const [command, ...args] = toolCommand('expo', 'start', '--web', '--port', String(port))
  const expo = spawn(command, args, {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_SERVICE_URL: service,
      BROWSER: 'none',
    },
  })
  process.once('exit', () => expo.kill())
  expo.on('exit', code => process.exit(code ?? 0))
})
