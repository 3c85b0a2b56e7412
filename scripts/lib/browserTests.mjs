import { readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { root, run, toolCommand } from './tools.mjs'

/** The tests of a report that passed only when they were tried once more. */
const atSecondTry = ({ suites = [], specs = [] }) => [
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, title }) => `${file}: ${title}`),
  ...suites.flatMap(atSecondTry),
]

/** Tells each minute how far the tests are, by the line that Playwright writes for each. */
function followProgress(name) {
  let written = ''
  const timer = setInterval(() => {
    const [, all] = /^Running (\d+) tests/m.exec(written) ?? []
    const ended = written.match(/^ +\S+ +\d+ \S+:\d+:\d+ /gm) ?? []
    if (all) console.log(`${name}: ${ended.length} of ${all}`)
  }, 60_000)
  return { onOutput: text => (written += text), stop: () => clearInterval(timer) }
}

/** Runs tests with Playwright, which gets `args`, and counts them. */
export async function runPlaywright(name, args, { env, ...options } = {}) {
  // A folder for each run: several may go on at the same time.
  const folder = `test-results/${process.pid}`
  const report = path.join(tmpdir(), `quillorn-browser-${process.pid}.json`)
  const { onOutput, stop } = followProgress(name)
  const { ok, output } = await run(
    toolCommand('playwright', 'test', '--reporter', 'list,json', '--output', folder, ...args),
    { env: { ...env, PLAYWRIGHT_JSON_OUTPUT_FILE: report }, onOutput, ...options },
  )
  stop()
  const result = await readFile(report, 'utf8')
    .then(JSON.parse)
    .catch(() => ({}))
  await rm(report, { force: true })
  if (ok) await rm(path.join(root, folder), { recursive: true, force: true })
  return {
    ok,
    // A failure is found among its own lines, not between hundreds of tests that passed.
    output: output.replace(/^ +(✓|ok) .*\n/gm, ''),
    passed: (result.stats?.expected ?? 0) + (result.stats?.flaky ?? 0),
    failed: result.stats?.unexpected ?? 0,
    atSecondTry: atSecondTry(result),
  }
}

/** Runs the browser tests on the page as it was last built. */
export const runBrowserTests = (chromium, args = [], options = {}) =>
  runPlaywright('Browser tests', args, { env: { CHROME_PATH: chromium }, ...options })
