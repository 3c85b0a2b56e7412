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

/** Installs the packages when they are missing or package-lock.json has changed. */
export async function installPackages() {
  if (isInstalled()) return
  console.log('Installing packages ...')
  // Beside an older installation only the difference is installed, so that running servers live on. One
  // that was interrupted holds packages with half of their files, which npm would take for whole.
  const isFirst = !existsSync(path.join(root, installedList))
  const args = [...(isFirst ? ['ci'] : ['install', '--no-save']), '--no-audit', '--no-fund']
  const npm = process.env.npm_execpath ? [process.execPath, process.env.npm_execpath] : ['npm']
  const { ok, output } = await run([...npm, ...args, '--loglevel=error'])
  if (!ok) throw new PlainError(`${output}\nThe packages could not be installed.`)
}
