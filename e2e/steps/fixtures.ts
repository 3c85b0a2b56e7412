import { test as base, expect, type BrowserContext, type Page } from '@playwright/test'
import type { Fault, LoggedRequest, PushRequest } from '../../sandbox/controls'
import { createSandbox } from '../../sandbox/createSandbox'
import { samplePassword as password } from '../../sandbox/world/samplePeople'
import { fillStore, type StoredValues } from './fillStore'
import { followLink } from './followLink'
import { heardPrompts } from './heardPrompts'

export { expect, password }

type OpenOptions = {
  /** An address within the app. */
  path?: string
  /** A link from outside that starts the app. */
  link?: string
  language?: 'en' | 'ko'
  theme?: 'light' | 'dark'
  width?: number
  height?: number
  /** E-mail addresses of the accounts on the device, the current one first. */
  signedInAs?: string | string[]
  /** The first launch of an installation opens the guide; the tests start after it unless told. */
  isFirstLaunch?: boolean
  /** The app speaks up unasked on the leaderboard; most tests begin when all of that was heard. */
  hasPrompts?: boolean
  /** More of what the device has stored. */
  stored?: StoredValues
}

type Servers = { sandbox: string; origin: string }

export const test = base.extend<{ app: App }, { servers: Servers }>({
  servers: [
    // eslint-disable-next-line no-empty-pattern -- Playwright reads the names of the fixtures from here
    async ({}, use) => {
      // The scripts are modules, which the test runner can load but not translate.
      const { servePage } = await import('../../scripts/lib/pageServer.mjs')
      const sandbox = await createSandbox()
      const page = await servePage({ service: sandbox.origin })
      await use({ sandbox: sandbox.origin, origin: page.origin })
      await Promise.all([page.close(), sandbox.close()])
    },
    { scope: 'worker' },
  ],

  app: async ({ browser, servers }, use) => {
    await call(servers.sandbox, 'POST', '/__sandbox/reset')
    const errors: Error[] = []

    const signIn = async (email: string) => {
      const body = { email, password }
      const { data } = await call(servers.sandbox, 'POST', '/v3/signin/email', body)
      return { id: data.user_id, accessToken: data.access_token }
    }

    const open = async ({
      link,
      path = link ? `/return.html?link=${encodeURIComponent(link)}` : '/',
      language = 'en',
      theme = 'light',
      width = 390,
      height = 844,
      signedInAs = [],
      isFirstLaunch = false,
      hasPrompts = false,
      stored = {},
    }: OpenOptions = {}): Promise<Page> => {
      const context = await browser.newContext({
        baseURL: servers.origin,
        locale: language === 'ko' ? 'ko-KR' : 'en-US',
        colorScheme: theme,
        viewport: { width, height },
        hasTouch: true,
      })
      const accounts = await Promise.all([signedInAs].flat().map(signIn))
      await call(servers.sandbox, 'DELETE', '/__sandbox/requests')
      const ids = accounts.map(({ id }) => id)
      const heard = hasPrompts ? {} : await heardPrompts(servers.sandbox, ids)
      await fillStore(context, servers.origin, {
        ...(!isFirstLaunch && { OPENED_GUIDE: true }),
        ...(accounts.length > 0 && {
          UserStore: JSON.stringify(accounts[0]),
          'app-accounts': JSON.stringify(accounts),
        }),
        ...heard,
        ...stored,
      })
      const page = await context.newPage()
      page.on('pageerror', error => errors.push(error))
      // Whatever has just opened takes no press for a moment. Pressing again and again meanwhile would scroll
      // what is to be pressed out of view.
      await page.addLocatorHandler(page.getByTestId('touch-break').first(), async () => {})
      await page.goto(path)
      await page.locator('#root > *').first().waitFor({ state: 'attached' })
      return page
    }

    await use({
      service: servers.sandbox,
      open,
      follow: followLink,
      requests: async path => {
        const all: LoggedRequest[] = await call(servers.sandbox, 'GET', '/__sandbox/requests')
        return all.filter(({ url }) => path === undefined || url.split('?')[0] === path)
      },
      fault: fault => call(servers.sandbox, 'POST', '/__sandbox/faults', fault),
      push: message =>
        expect
          .poll(
            async () => (await call(servers.sandbox, 'POST', '/__sandbox/push', message)).delivered,
          )
          .toBeGreaterThan(0),
      call: (method, path, body) => call(servers.sandbox, method, path, body),
    })

    await Promise.all(browser.contexts().map(closeContext))
    expect(errors, 'errors that the page raised').toEqual([])
  },
})

/** Ends whatever a test left open. An answer that was still on its way to a page is no failure. */
async function closeContext(context: BrowserContext) {
  const ignoring = { behavior: 'ignoreErrors' } as const
  await Promise.all([context, ...context.pages()].map(owner => owner.unrouteAll(ignoring)))
  await context.close()
}

type Traced = { quillornTrace: { list: () => { call: string; values: unknown[] }[] } }

/** What the app told the services outside, oldest first: the values of each call of that name. */
export const traceOf = (page: Page, call: string) =>
  page.evaluate(
    call =>
      (window as unknown as Traced).quillornTrace
        .list()
        .filter(entry => entry.call === call)
        .map(({ values }) => values),
    call,
  )

/** The names of the events that analytics was told, oldest first. */
export const eventsOf = async (page: Page) =>
  (await traceOf(page, 'track')).map(([name]) => String(name))

/** Everything that the app has kept or told anyone but the service. */
export const leftBehind = (page: Page) =>
  page.evaluate(() => {
    const { quillornTrace } = window as unknown as Traced
    return JSON.stringify([quillornTrace.list(), { ...localStorage }, { ...sessionStorage }])
  })

export type App = {
  /** The origin of the stand-in of the service. */
  service: string
  /** Opens the app as a fresh installation, on a device as described. */
  open: (options?: OpenOptions) => Promise<Page>
  /** Gives the open app a link from outside, as the system does. */
  follow: (page: Page, link: string) => Promise<void>
  /** What the service was asked since the app was opened, oldest first; one path only when given, like "/v3/me". */
  requests: (path?: string) => Promise<LoggedRequest[]>
  /** Makes the next answers of a path go wrong. */
  fault: (fault: Fault) => Promise<unknown>
  /** Sends a push message as soon as the page listens. */
  push: (message: PushRequest) => Promise<unknown>
  /** Any other call to the stand-in of the service. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- each test knows the answer that it asks for
  call: (method: string, path: string, body?: object) => Promise<any>
}

async function call(sandbox: string, method: string, path: string, body?: object) {
  const answer = await fetch(sandbox + path, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body && JSON.stringify(body),
  })
  return answer.json()
}
