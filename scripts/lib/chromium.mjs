import { existsSync } from 'node:fs'
import path from 'node:path'
import { PlainError, run } from './tools.mjs'

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']
const otherPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
]

const findBrowser = () =>
  [
    process.env.CHROME_PATH,
    ...browserNames.flatMap(name =>
      (process.env.PATH ?? '').split(path.delimiter).map(folder => path.join(folder, name)),
    ),
    ...otherPlaces,
  ].find(file => file && existsSync(file))

// Without such a font Chromium draws Korean as boxes. Other systems than Linux have one.
async function hasKoreanFont() {
  if (process.platform !== 'linux') return true
  if (existsSync('/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc')) return true
  const { ok, output } = await run(['fc-list', ':lang=ko'])
  return ok && output !== ''
}

/** The browser for the tests, installed from Debian's packages with a Korean font where that is possible. */
export async function prepareChromium() {
  const missing = [
    !findBrowser() && 'chromium',
    !(await hasKoreanFont()) && 'fonts-noto-cjk',
  ].filter(Boolean)
  if (missing.length > 0) {
    const mayInstall = process.getuid?.() === 0 && (await run(['apt-get', '--version'])).ok
    if (mayInstall) {
      console.log(`Installing ${missing.join(' and ')} ...`)
      const env = { DEBIAN_FRONTEND: 'noninteractive' }
      await run(['apt-get', 'update'], { env })
      await run(['apt-get', 'install', '--yes', '--no-install-recommends', ...missing], { env })
    }
  }
  const browser = findBrowser()
  if (!browser) {
    throw new PlainError(
      'The browser tests need Chromium: install it (on Debian: apt-get install chromium fonts-noto-cjk), or name it in CHROME_PATH.',
    )
  }
  if (!(await hasKoreanFont())) {
    console.log('No Korean font was found: install fonts-noto-cjk, or pictures show boxes.')
  }
  return browser
}
