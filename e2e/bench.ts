import { chromium, type Browser, type CDPSession, type Page } from '@playwright/test'
import { createSandbox } from '../sandbox/createSandbox'
import { SCREEN } from '../src/app/routes/names'
import { fillStore } from './steps/fillStore'
import { tab } from './steps/find'
import { openScreen } from './steps/followLink'
import { heardPrompts } from './steps/heardPrompts'

const rankRow = '[data-testid="rank-row"]'
const starts = 5
const slowdown = 4
const screens = 50
const longFrame = 32

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? 0
const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

type Servers = { origin: string; sandbox: string }

async function newPage(browser: Browser, { origin, sandbox }: Servers) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
  })
  // Functions that run in the page come with a helper of the translator, which isn't there.
  await context.addInitScript('globalThis.__name = value => value')
  await fillStore(context, origin, { OPENED_GUIDE: true, ...(await heardPrompts(sandbox)) })
  const page = await context.newPage()
  return { context, page, session: await context.newCDPSession(page) }
}

/** The time to the first ranking row, with nothing in the browser's cache, and the scripts loaded by then. */
async function measureStart(browser: Browser, servers: Servers) {
  const { context, page, session } = await newPage(browser, servers)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  await session.send('Network.enable')
  await session.send('Network.setCacheDisabled', { cacheDisabled: true })
  const scripts = new Set<string>()
  let bytes = 0
  session.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId)
  })
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength
  })
  const start = Date.now()
  await page.goto(servers.origin)
  await page.locator(rankRow).first().waitFor()
  const ms = Date.now() - start
  await context.close()
  return { ms, kilobytes: bytes / 1024 }
}

/** Flings the ranking of all traders until a thousand rows have gone by, and counts the late frames. */
async function countLongFrames(browser: Browser, servers: Servers, rate: number) {
  const { context, page, session } = await newPage(browser, servers)
  await page.goto(servers.origin)
  await tab(page, 'All').click()
  const firstRow = page.locator(rankRow).filter({ visible: true }).first()
  await firstRow.waitFor()
  const row = (await firstRow.boundingBox())!
  // At first, the page is still busy with what it has loaded.
  await pause(2000)
  await session.send('Emulation.setCPUThrottlingRate', { rate })
  await page.evaluate(limit => {
    const frames = { all: 0, late: 0 }
    Object.assign(window, { frames })
    let last = performance.now()
    const count = (now: number) => {
      frames.all += 1
      if (now - last > limit) frames.late += 1
      last = now
      requestAnimationFrame(count)
    }
    requestAnimationFrame(count)
  }, longFrame)
  for (let rows = 0; rows < 1000; rows += 50) {
    await session.send('Input.synthesizeScrollGesture', {
      x: 195,
      y: 600,
      yDistance: -row.height * 50,
      speed: 8000,
      // A finger's moves are lost in a browser without a window.
      gestureSourceType: 'mouse',
    })
  }
  const { late, all } = await page.evaluate(
    () => (window as unknown as { frames: { all: number; late: number } }).frames,
  )
  await context.close()
  return `${late} of ${all}`
}

async function usedMegabytes(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage')
  const { metrics } = await session.send('Performance.getMetrics')
  return metrics.find(({ name }) => name === 'JSHeapUsedSize')!.value / 1024 ** 2
}

/** Opens screens by the app's own links and closes each again; what stays in memory is a leak. */
async function measureLeft(page: Page, session: CDPSession) {
  await session.send('Performance.enable')
  const openAndClose = async (count: number) => {
    const routes = Object.values(SCREEN).filter(route => route !== 'Main')
    for (const route of routes.slice(0, count)) {
      await openScreen(page, `${route}&id=7`)
      await pause(250)
      await page.keyboard.press('Escape')
      await pause(250)
    }
  }
  // The first round loads the screens' code, which is kept on purpose.
  await openAndClose(screens)
  const before = await usedMegabytes(session)
  await openAndClose(screens)
  return (await usedMegabytes(session)) - before
}

async function bench() {
  const { servePage } = await import('../scripts/lib/pageServer.mjs')
  const sandbox = await createSandbox()
  const server = await servePage({ service: sandbox.origin })
  const servers = { origin: server.origin, sandbox: sandbox.origin }
  const browser = await chromium.launch({ executablePath: process.env.CHROME_PATH })

  /** One line of the table; what can't be measured says why. */
  const tell = async (name: string, measure: () => Promise<string>) => {
    const value = await measure().catch(
      (error: Error) => `not measured: ${error.message.split('\n')[0]}`,
    )
    console.log(`  ${name.padEnd(52)}${value}`)
  }

  try {
    console.log(`\nOn the production page, with the processor slowed ${slowdown} times:\n`)
    const results: Awaited<ReturnType<typeof measureStart>>[] = []
    await tell('Time to the first ranking row', async () => {
      while (results.length < starts) results.push(await measureStart(browser, servers))
      return `${median(results.map(({ ms }) => ms))} ms`
    })
    await tell('Scripts loaded by then, compressed', async () => {
      return `${median(results.map(({ kilobytes }) => kilobytes)).toFixed(0)} KB`
    })

    await tell(`Frames over ${longFrame} ms in a fling of 1,000 rows`, () =>
      countLongFrames(browser, servers, slowdown),
    )

    console.log('\nAt full speed:\n')
    await tell(`Frames over ${longFrame} ms in the same fling`, () =>
      countLongFrames(browser, servers, 1),
    )
    const { page, session } = await newPage(browser, servers)
    await page.goto(servers.origin)
    await tell(`Memory left after ${screens} screens`, async () => {
      return `${(await measureLeft(page, session)).toFixed(1)} MB`
    })
  } finally {
    await Promise.all([browser.close(), server.close(), sandbox.close()])
  }
}

void bench()
