import { existsSync, statSync } from 'node:fs'
import path from 'node:path'
import { PlainError, run, toolCommand } from './tools.mjs'

// Chromium without its windows: the same page for a third less of the processor's time.
const LIGHT = 'chromium-headless-shell'
const namesInPath = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  'microsoft-edge-stable',
]
const { env } = process
const usualPlaces = {
  darwin: ['Google Chrome', 'Chromium', 'Microsoft Edge'].flatMap(name =>
    ['/Applications', `${env.HOME}/Applications`].map(
      folder => `${folder}/${name}.app/Contents/MacOS/${name}`,
    ),
  ),
  win32: [
    'Google\\Chrome\\Application\\chrome.exe',
    'Microsoft\\Edge\\Application\\msedge.exe',
  ].flatMap(file =>
    [env.ProgramFiles, env['ProgramFiles(x86)'], env.LOCALAPPDATA].map(
      folder => `${folder}\\${file}`,
    ),
  ),
}

/** Whether a browser is there and starts. Ubuntu's package is only a note on where to get one. */
async function works(file) {
  if (!existsSync(file)) return false
  // Elsewhere the question for its version opens a window.
  return process.platform !== 'linux' || (await run([file, '--version'])).ok
}

async function findFirst(files) {
  for (const file of files) if (await works(file)) return file
}

const inPath = names =>
  names.flatMap(name =>
    (env.PATH ?? '').split(path.delimiter).map(folder => path.join(folder, name)),
  )

/** The browser that the developer has chosen. */
function findChosen() {
  const file = env.CHROME_PATH
  if (!file) return
  if (statSync(file, { throwIfNoEntry: false })?.isFile()) return file
  throw new PlainError(`CHROME_PATH names ${file}, which isn't a browser's program file.`)
}

const findLight = async () => findChosen() ?? findFirst(inPath([LIGHT]))

async function findWhole() {
  // Loaded only now: a fresh clone has no packages yet.
  const { chromium } = await import('@playwright/test')
  return (
    findChosen() ??
    findFirst([
      ...inPath(namesInPath),
      ...(usualPlaces[process.platform] ?? []),
      chromium.executablePath(),
    ])
  )
}

// Without such a font Chromium draws Korean as boxes. Other systems than Linux have one.
async function hasKoreanFont() {
  if (process.platform !== 'linux') return true
  if (existsSync('/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc')) return true
  const { ok, output } = await run(['fc-list', ':lang=ko'])
  return ok && output !== ''
}

/**
 * Installs one of Debian's packages where that is possible, and gives what was said about it. With several at
 * once, a missing one stops all.
 */
async function installPackage(name) {
  const mayInstall = process.getuid?.() === 0 && (await run(['apt-get', '--version'])).ok
  if (!mayInstall) return ''
  console.log(`Installing ${name} ...`)
  const options = { env: { DEBIAN_FRONTEND: 'noninteractive' } }
  const steps = [['update'], ['install', '--yes', '--no-install-recommends', name]]
  const said = []
  for (const step of steps) said.push((await run(['apt-get', '-qq', ...step], options)).output)
  return said.join('\n')
}

/** Installs the browser that Playwright has for everybody, which needs no rights, and gives what was said. */
async function installFromPlaywright() {
  console.log('Downloading Chromium ...')
  const command = toolCommand('playwright', 'install', '--no-shell', '--no-progress', 'chromium')
  return (await run(command)).output
}

async function withKoreanFont(browser) {
  if (!(await hasKoreanFont())) await installPackage('fonts-noto-cjk')
  if (!(await hasKoreanFont())) {
    console.log('No Korean font was found: install fonts-noto-cjk, or pictures show boxes.')
  }
  return browser
}

/** Chromium as people use it, installed where none is found. */
export async function prepareChromium() {
  const said = []
  for (const install of [() => installPackage('chromium'), installFromPlaywright]) {
    if (await findWhole()) break
    said.push(await install())
  }
  const browser = await findWhole()
  if (browser) return withKoreanFont(browser)
  // Each reason once, without where in the installer it came up.
  const lines = said.join('\n').split('\n')
  const reasons = [...new Set(lines)].filter(line => line && !/^\s+at /.test(line))
  throw new PlainError(
    `${reasons.join('\n')}

The tests need Chromium, Chrome or Edge: none was found, and Chromium couldn't be installed. Install one of them (on Debian: sudo apt-get install chromium fonts-noto-cjk), or name its program file in CHROME_PATH.`,
  )
}

/** The browser for the tests: the light one where it is there or can be installed. */
export async function prepareTestBrowser() {
  if (!(await findLight())) await installPackage(LIGHT)
  const browser = await findLight()
  return browser ? withKoreanFont(browser) : prepareChromium()
}
