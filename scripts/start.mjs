// npm start: the app in the browser, beside a stand-in of the service with sample data.
import path from 'node:path'
import { installPackages } from './lib/packages.mjs'
import { buildPage } from './lib/page.mjs'
import { servePage } from './lib/pageServer.mjs'
import { freePorts } from './lib/ports.mjs'
import { howToSignIn, startSandbox } from './lib/sandbox.mjs'
import { main, root } from './lib/tools.mjs'

await main(async () => {
  const [port, sandboxPort] = await freePorts()
  await installPackages()
  const [service] = await Promise.all([startSandbox(sandboxPort), buildPage()])
  // Expo takes whatever listens in the project's folder for its own server, and would start none for a phone.
  process.chdir(path.parse(root).root)
  const { origin } = await servePage({ port, service })
  const answer = await fetch(origin)
  if (!answer.ok) throw new Error(`The page answers ${answer.status}.`)
  console.log(`\nQuillorn runs at ${origin} (Ctrl-C ends it)\n${howToSignIn(service)}\n`)
})
