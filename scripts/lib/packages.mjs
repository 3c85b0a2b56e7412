import { existsSync, readFileSync } from 'node:fs'
import path from 'node:path'
import { PlainError, root, run } from './tools.mjs'

// npm writes this list when it has installed everything.
const installedList = 'node_modules/.package-lock.json'

const readPackages = file => JSON.parse(readFileSync(path.join(root, file), 'utf8')).packages

/** Whether node_modules holds what package-lock.json names. */
function isInstalled() {
  if (!existsSync(path.join(root, installedList))) return false
  const installed = readPackages(installedList)
  return Object.entries(readPackages('package-lock.json')).every(([folder, wanted]) => {
    if (folder === '') return true
    const found = installed[folder]
    // Optional packages are there only on the systems that they are made for.
    return found ? found.version === wanted.version : Boolean(wanted.optional || wanted.devOptional)
  })
}

/** How many of the packages have arrived. */
function tellProgress() {
  const folders = Object.keys(readPackages('package-lock.json')).filter(folder => folder !== '')
  const arrived = folders.filter(folder => existsSync(path.join(root, folder, 'package.json')))
  console.log(`Packages: ${arrived.length} of ${folders.length}`)
}

/** Installs the packages when they are missing or package-lock.json has changed. */
export async function installPackages() {
  if (isInstalled()) return
  // Beside an older installation only the difference is installed, so that running servers live on. One
  // that was interrupted holds packages with half of their files, which npm would take for whole.
  const isFirst = !existsSync(path.join(root, installedList))
  console.log(
    isFirst
      ? 'Installing packages: 1 GB, which takes some minutes the first time ...'
      : 'Installing packages ...',
  )
  const progress = setInterval(tellProgress, 20_000)
  const args = [...(isFirst ? ['ci'] : ['install', '--no-save']), '--no-audit', '--no-fund']
  const npm = process.env.npm_execpath ? [process.execPath, process.env.npm_execpath] : ['npm']
  const { ok, output } = await run([...npm, ...args, '--loglevel=error'], {
    // Asked to end, npm goes on taking away what it has installed, under the feet of the next start.
    killSignal: isFirst ? 'SIGKILL' : 'SIGTERM',
  })
  clearInterval(progress)
  if (!ok) throw new PlainError(`${output}\nThe packages could not be installed.`)
}
