import { existsSync } from 'node:fs'
import path from 'node:path'
import { PlainError, run } from './tools.mjs'

// Chromium without its windows: the same page for a third less of the processor's time.
const LIGHT = 'chromium-headless-shell'
const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
const otherPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
]

const findBrowser = (names, places = []) =>
  [
    process.env.CHROME_PATH,
    ...names.flatMap(name =>
      (process.env.PATH ?? '').split(path.delimiter).map(folder => path.join(folder, name)),
    ),
    ...places,
  ].find(file => file && existsSync(file))

const findLight = () => findBrowser([LIGHT])
const findWhole = () => findBrowser(browserNames, otherPlaces)

// Without such a font Chromium draws Korean as boxes. Other systems than Linux have one.
async function hasKoreanFont() {
  if (process.platform !== 'linux') return true
  if (existsSync('/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc')) return true
  const { ok, output } = await run(['fc-list', ':lang=ko'])
  return ok && output !== ''
}

/** Installs one of Debian's packages where that is possible. With several at once, a missing one stops all. */
async function install(name) {
  const mayInstall = process.getuid?.() === 0 && (await run(['apt-get', '--version'])).ok
  if (!mayInstall) return
  console.log(`Installing ${name} ...`)
  const env = { DEBIAN_FRONTEND: 'noninteractive' }
  await run(['apt-get', 'update'], { env })
  await run(['apt-get', 'install', '--yes', '--no-install-recommends', name], { env })
}

async function withKoreanFont(browser) {
  if (!(await hasKoreanFont())) await install('fonts-noto-cjk')
  if (!(await hasKoreanFont())) {
    console.log('No Korean font was found: install fonts-noto-cjk, or pictures show boxes.')
  }
  return browser
}

/** Chromium as people use it, installed from Debian's packages where that is possible. */
export async function prepareChromium() {
  if (!findWhole()) await install('chromium')
  const browser = findWhole()
  if (browser) return withKoreanFont(browser)
  throw new PlainError(
    'The browser tests need Chromium: install it (on Debian: apt-get install chromium fonts-noto-cjk), or name it in CHROME_PATH.',
  )
}

/** The browser for the tests: the light one where it is there or can be installed. */
export async function prepareTestBrowser() {
  if (!findLight()) await install(LIGHT)
  const browser = findLight()
  return browser ? withKoreanFont(browser) : prepareChromium()
}
