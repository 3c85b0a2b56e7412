// npm test: every check of the project. With --builds also what only the Android side needs.
import { readFile, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import path from 'node:path'
import {
  buildAndroidBundle,
  buildNativeProject,
  buildNativeProjectWithServices,
  runPhoneTests,
} from './lib/androidBuilds.mjs'
import { runBrowserTests } from './lib/browserTests.mjs'
import { prepareTestBrowser } from './lib/chromium.mjs'
import { installPackages } from './lib/packages.mjs'
import { buildPage } from './lib/page.mjs'
import { main, run, toolCommand } from './lib/tools.mjs'
import { inTurn } from './lib/turns.mjs'

const withBuilds = process.argv.includes('--builds')
let passed = 0
let failed = 0

/** Runs one check and tells its result in a line, with all that it wrote when it failed. */
async function check(name, work) {
  const start = Date.now()
  const outcome = await work().catch(error => ({ ok: false, output: error.message }))
  const seconds = Math.round((Date.now() - start) / 1000)
  const counts =
    outcome.passed === undefined ? '' : `: ${outcome.passed} passed, ${outcome.failed} failed`
  console.log(`${outcome.ok ? 'ok    ' : 'FAILED'}  ${name}${counts} (${seconds} s)`)
  for (const test of outcome.atSecondTry ?? []) console.log(`        at the second try: ${test}`)
  if (!outcome.ok) console.log(`\n${outcome.output}\n`)
  passed += outcome.passed ?? 0
  // A check that fails without a failed test counts as one, so that the sum never hides it.
  failed += outcome.ok ? 0 : outcome.failed || 1
  return outcome
}

/** A build counts as one test. */
const build = (name, work) =>
  check(name, async () => {
    const { ok, output } = await work()
    return { ok, output, passed: ok ? 1 : 0, failed: ok ? 0 : 1 }
  })

async function runFastTests() {
  const report = path.join(tmpdir(), `quillorn-fast-${process.pid}.json`)
  const outcome = await run(toolCommand('jest', '--json', '--outputFile', report))
  const counts = await readFile(report, 'utf8')
    .then(JSON.parse)
    .catch(() => ({}))
  await rm(report, { force: true })
  return {
    ...outcome,
    passed: counts.numPassedTests ?? 0,
    failed: (counts.numFailedTests ?? 0) + (counts.numRuntimeErrorTestSuites ?? 0),
  }
}

await main(async () => {
  await installPackages()
  const chromium = await prepareTestBrowser()

  const [page] = await Promise.all([
    build('Page', async () => {
      await buildPage()
      return { ok: true }
    }),
    check('Formatting', () =>
      run(toolCommand('prettier', '--no-color', '--check', '.', '--log-level', 'warn')),
    ),
    check('Lint', () => run(toolCommand('eslint', '.'))),
    check('Types', () => run(toolCommand('tsc', '--noEmit'))),
    check('Fast tests', runFastTests),
  ])
  if (page.ok) await inTurn(() => check('Browser tests', () => runBrowserTests(chromium)))
  if (withBuilds) {
    await Promise.all([
      build('Android bundle', buildAndroidBundle),
      build('Native project', buildNativeProject),
      build('Native project with services outside', buildNativeProjectWithServices),
    ])
    // Afterwards, since each bundle begins by clearing what another may be made of.
    await inTurn(() => check('Android app', runPhoneTests))
  }

  console.log(`\n${passed} passed, ${failed} failed`)
  process.exitCode = failed === 0 ? 0 : 1
})
