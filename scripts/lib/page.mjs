import { createHash } from 'node:crypto'
import { mkdir, readFile, readdir, rename, rm, writeFile } from 'node:fs/promises'
import path from 'node:path'
import { PlainError, root, runExpo } from './tools.mjs'

export const pageFolder = path.join(root, 'dist/web')

const sources = [
  'src',
  'public',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tsconfig.json',
  'scripts/lib/page.mjs',
]
const stampFile = '.built-from'

/** One hash over every file that the page is made from. */
async function hashSources() {
  const files = await Promise.all(
    sources.map(async source => {
      const entries = await readdir(path.join(root, source), {
        recursive: true,
        withFileTypes: true,
      }).catch(() => undefined)
      if (!entries) return [path.join(root, source)]
      return entries
        .filter(entry => entry.isFile())
        .map(({ parentPath, name }) => path.join(parentPath, name))
    }),
  )
  const hash = createHash('sha256')
  const names = files
    .flat()
    .filter(name => !/\.test\.tsx?$/.test(name))
    .sort()
  const contents = await Promise.all(names.map(name => readFile(name).catch(() => undefined)))
  names.forEach((name, index) => {
    if (contents[index]) hash.update(path.relative(root, name)).update('\0').update(contents[index])
  })
  return hash.digest('hex')
}

const readStamp = () => readFile(path.join(pageFolder, stampFile), 'utf8').catch(() => undefined)

function isRunning(pid) {
  try {
    return process.kill(pid, 0)
  } catch {
    return false
  }
}

/** Takes away the drafts of builds that were interrupted. */
async function removeLeftovers() {
  const dist = path.dirname(pageFolder)
  const left = (await readdir(dist).catch(() => [])).filter(name => {
    const [, pid] = /^web-(\d+)/.exec(name) ?? []
    return pid && !isRunning(Number(pid))
  })
  await Promise.all(left.map(name => rm(path.join(dist, name), { recursive: true, force: true })))
}

const sharedScript = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/

/** What only later screens share comes with the first of them, and leaves the line to the first ranking. */
async function loadSharedLater(folder) {
  const file = path.join(folder, 'index.html')
  const html = await readFile(file, 'utf8')
  const [tag, address] = sharedScript.exec(html) ?? []
  if (!tag) return
  // The bundler's runtime puts its function for loading a screen's script here. What is shared comes first: a
  // screen that is asked for once more runs as soon as its own script is there. With an empty path it is all that
  // is asked for (`src/app/loadCode.js`).
  const loader = `<script>{
      let loadScript
      Object.defineProperty(window, '__loadBundleAsync', {
        get: () => loadScript && (path => loadScript('${address}').then(() => path && loadScript(path))),
        set: load => (loadScript = load),
      })
    }</script>`
  await writeFile(file, html.replace(tag, loader))
}

/** Exports the production page when its sources have changed since the last time. */
export async function buildPage() {
  const stamp = await hashSources()
  if ((await readStamp()) === stamp) return
  console.log('Building the page ...')
  await removeLeftovers()
  // Made aside and put in place whole: a page that is being served never mixes two builds.
  const draft = `${pageFolder}-${process.pid}`
  const old = `${draft}-old`
  try {
    const { ok, output } = await runExpo([
      'export',
      '--platform',
      'web',
      '--output-dir',
      path.relative(root, draft),
    ])
    if (!ok) throw new PlainError(`${output}\nThe page could not be built.`)
    await loadSharedLater(draft)
    await writeFile(path.join(draft, stampFile), stamp)
    await mkdir(path.dirname(pageFolder), { recursive: true })
    await rename(pageFolder, old).catch(() => {})
    await rename(draft, pageFolder)
  } finally {
    await Promise.all([draft, old].map(folder => rm(folder, { recursive: true, force: true })))
  }
}
