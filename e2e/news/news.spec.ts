import { closeAlert } from '../steps/closeAlert'
import { drag } from '../steps/drag'
import { tab } from '../steps/find'
import { eventsOf, expect, test, traceOf } from '../steps/fixtures'
import { linkTo, openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { jumpToEnd } from '../steps/jumpToEnd'
import { selectedTab, tabBar } from '../steps/tabBar'
import { tryAgain } from '../steps/tryAgain'

test('each page of the news loads, grows and is refreshed by itself', async ({ app }) => {
  const page = await app.open({ link: linkTo('News') })
  await page.route(/official\/posts\?category=media/, route =>
    route.fulfill({ json: { status: 200, data: [] } }),
  )
  await expect(tab(page, 'All')).toHaveAttribute('aria-selected', 'true')
  await tab(page, 'Official').click()
  const card = (text: string) => page.getByRole('button', { name: text }).first()
  await expect(card('What changes for exchange keys')).toBeVisible()

  const nextPages = /official\/posts\?category=announcement&before=2/
  await page.route(nextPages, route => route.fulfill({ status: 500 }))
  await jumpToEnd(card('What changes for exchange keys'))
  await expect(page.getByRole('link', { name: 'Try Again' })).toBeVisible()
  await page.unroute(nextPages)
  await page.getByRole('link', { name: 'Try Again' }).click()
  const cursors = async () =>
    (await app.requests('/v3/official/posts'))
      .map(({ url }) => new URL(url, app.service).searchParams)
      .filter(query => query.get('category') === 'announcement')
      .map(query => query.get('before'))
  await expect.poll(async () => new Set(await cursors()).size).toBeGreaterThan(2)
  expect((await cursors()).at(-1)).toContain('+09:00')

  // The posts that are read most are the same on two pages, and no page loads another one's.
  await tab(page, 'Breaking').click()
  await expect(page.getByText(/^Last updated on \d\d:\d\d$/).filter({ visible: true })).toHaveCount(
    1,
  )
  const before = (await app.requests()).length
  const post = page.getByRole('link', { name: /Bitcoin edges higher/ })
  await drag(page, post, 0, 300)
  await expect.poll(async () => (await app.requests()).length).toBeGreaterThan(before)
  const reloads = (await app.requests()).slice(before).map(({ url }) => url.split('?')[0])
  expect(new Set(reloads)).toEqual(new Set(['/v3/hub/trending']))

  await tab(page, 'Media').click()
  await expect(page.getByText('No posts yet.')).toBeVisible()
})

test('what the first page couldn’t load it says once, below what came, and loads with the next try', async ({
  app,
}) => {
  const parts = ['/v3/price/*', '/v3/official/posts', '/v3/hub/trending']
  for (const path of parts) await app.fault({ path, http: 500, times: 0 })
  const page = await app.open({ link: linkTo('News') })
  // The other pages lie beside the first.
  const another = page.getByText('Try Again').first()
  const headings = page.getByRole('heading', { name: /^(Price Alert|Breaking News)$/ })
  await expect(page.getByRole('link', { name: 'Quillorn Grand Prix' }).first()).toBeVisible()
  await expect(another).toBeVisible()
  await expect(headings).toHaveCount(0)
  await app.call('POST', '/__sandbox/reset')
  await tryAgain(another)
  await expect(headings).toHaveCount(2)
})

test('a swipe over the events turns the events, one beside them the page', async ({ app }) => {
  const page = await app.open({ link: linkTo('News') })
  const event = (name: string) => page.getByRole('link', { name })
  const isCentred = (name: string) =>
    expect
      .poll(async () => {
        const { x, width } = (await event(name).boundingBox())!
        return Math.round(x + width / 2)
      })
      .toBe(195)
  await isCentred('Quillorn Grand Prix')
  await drag(page, event('Quillorn Grand Prix'), -200, 0)
  await isCentred('Find your traders')
  await expect(tab(page, 'All')).toHaveAttribute('aria-selected', 'true')
  // First it stays with the user's choice, then it goes on.
  await page.waitForTimeout(5000)
  await isCentred('Find your traders')
  await expect(async () => isCentred('One million followers')).toPass({ timeout: 8000 })

  await drag(
    page,
    page.getByRole('button', { name: /Scheduled maintenance on Sunday/ }).first(),
    -250,
    0,
  )
  await expect(tab(page, 'Official')).toHaveAttribute('aria-selected', 'true')
})

test('the mouse drags a row of prices, and neither turns the page nor presses one', async ({
  app,
}) => {
  const page = await app.open({ link: linkTo('News') })
  const price = page.getByRole('button', { name: /^ETHUSDT ?\$/ })
  await price.hover()
  const { x, y } = (await price.boundingBox())!
  await page.mouse.down()
  await page.mouse.move(x - 60, y + 10, { steps: 5 })
  await page.mouse.up()
  await expect.poll(async () => (await price.boundingBox())!.x).toBeLessThan(x - 60)
  await expect(tab(page, 'All')).toHaveAttribute('aria-selected', 'true')
})

test('banners fit into a phone that is folded while it shows them', async ({ app }) => {
  const page = await app.open({ width: 560 })
  // The leaderboard has one of them, by chance.
  const names = /^(Quillorn Grand Prix|Find your traders|One million|20% off|Market quiz|Ask us)/
  const banner = page.getByRole('link', { name: names }).filter({ visible: true }).first()
  const width = async () => Math.round((await banner.boundingBox())!.width)
  const isAsWideAs = async (wide: number, narrow: number) => {
    await expect.poll(width).toBe(wide)
    await page.setViewportSize({ width: 344, height: 844 })
    await expect.poll(width).toBe(narrow)
    await page.setViewportSize({ width: 560, height: 844 })
  }
  await isAsWideAs(410, 304)
  await tabBar(page).getByRole('tab', { name: 'Account' }).click()
  await isAsWideAs(410, 304)
  await openScreen(page, 'News')
  await isAsWideAs(405, 310)
})

test('the ticker moves until it is held, and leads to the market or to the log-in', async ({
  app,
}) => {
  const page = await app.open({ link: linkTo('News') })
  const coin = page.getByRole('button', { name: /^ETHUSDT [\d,.]+ USD/ })
  const place = async () => (await coin.boundingBox())!.x
  const start = await place()
  await expect.poll(place).toBeLessThan(start - 10)
  await coin.hover()
  const held = await place()
  await page.waitForTimeout(500)
  expect(Math.abs((await place()) - held)).toBeLessThan(2)
  await coin.click()
  await expect(page.getByRole('heading', { name: 'News' })).toHaveCount(0)
  expect(await eventsOf(page)).toContain('(action) news_all__top_price_item_pressed')
})

test('an announcement that has gone leads back, a failed one offers another try', async ({
  app,
}) => {
  const page = await app.open({ link: linkTo('News') })
  await tab(page, 'Official').click()
  await page.getByRole('button', { name: /Half the fee on every copy/ }).click()
  await closeAlert(page, 'It may have been removed')
  await expect(tab(page, 'Official')).toBeVisible()

  // Its alert belongs to it: it goes when a link leads on, and nobody comes back to what has gone.
  const announcement = (id: string) => openScreen(page, `AnnouncementDetail&id=${id}`)
  const removed = page.getByText('It may have been removed')
  const other = page.getByRole('heading', { name: 'Price alerts now cover 2,000 pairs' })
  await announcement('39')
  await expect(page.getByRole('dialog')).toContainText('It may have been removed')
  await announcement('45')
  await expect(other).toBeVisible()
  await expect(removed).toBeHidden()
  await page.getByRole('button', { name: 'Previous' }).click()
  await expect(tab(page, 'Official')).toBeVisible()

  // An answer that comes while another one is read waits for the user's return.
  const letThrough = await holdAnswer(page, '/official/post/39*')
  await announcement('39')
  await announcement('45')
  await expect(other).toBeVisible()
  letThrough()
  await page.waitForTimeout(1000)
  await expect(removed).toBeHidden()
  await page.getByRole('button', { name: 'Previous' }).click()
  await closeAlert(page, 'It may have been removed')
  await expect(tab(page, 'Official')).toBeVisible()

  await app.fault({ path: '/v3/official/post/*', http: 500, times: 2 })
  await page.getByRole('button', { name: /What changes for exchange keys/ }).click()
  const again = page.getByRole('button', { name: 'Try Again' })
  await expect(again).toBeVisible()
  await tryAgain(again)
  await expect(page.getByRole('heading', { name: /^What changes for exchange keys/ })).toBeVisible()
  await page.getByRole('button', { name: 'Previous' }).click()
  await expect(tab(page, 'Official')).toBeVisible()
})

test('an announcement that was read before is read again in the language chosen since', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openScreen(page, 'AnnouncementDetail&id=45')
  await expect(
    page.getByRole('heading', { name: 'Price alerts now cover 2,000 pairs' }),
  ).toBeVisible()
  await page.getByRole('button', { name: 'Previous' }).click()
  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByRole('button').filter({ hasText: 'Language' }).click()
  await page.getByRole('radio', { name: '한국어' }).click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(selectedTab(page, '리더보드')).toBeVisible()
  await openScreen(page, 'AnnouncementDetail&id=45')
  await expect(page.getByRole('heading', { name: /2,000개 페어 지원$/ })).toBeVisible()
})

test('a picture in an announcement leads where its link does', async ({ app }) => {
  const page = await app.open({ link: linkTo('AnnouncementDetail&id=42') })
  const opening = page
    .context()
    .waitForEvent('request', request => request.url() === 'https://help.quillorn.example/')
  await page.getByRole('link', { name: 'Each exchange counts separately' }).click()
  await opening
})

test('the table is sorted by what was pressed last, whichever answer comes last', async ({
  app,
}) => {
  const page = await app.open({
    link: linkTo('Market&exchange=binance'),
    signedInAs: 'trader@example.com',
  })
  // A row is used again wherever the list needs one, so their order in the page says nothing.
  const expectFirst = (symbol: string) =>
    expect
      .poll(() =>
        page.getByRole('button', { name: /: Alert$/ }).evaluateAll(buttons => {
          const top = (button: Element) => button.getBoundingClientRect().top
          return buttons.sort((a, b) => top(a) - top(b))[0]?.getAttribute('aria-label')
        }),
      )
      .toBe(`${symbol}: Alert`)
  const heading = (name: RegExp) => page.getByRole('button', { name })
  await expectFirst('BTCUSDT')
  const letThrough = await holdAnswer(page, '/price/binance')
  await heading(/^Change/).click()
  await expectFirst('EVERGREENSUSDT')
  await heading(/^Change/).click()
  await expectFirst('BABAUSDT')
  letThrough()
  await page.waitForTimeout(300)
  await expectFirst('BABAUSDT')
  // From any other order the first heading gives the volume, then the names.
  await heading(/^Token/).click()
  await expectFirst('BTCUSDT')
  await heading(/^Token/).click()
  await expectFirst('AAVEUSDT')
  // A link to another exchange keeps the order.
  await openScreen(page, 'Market&exchange=upbit')
  await expectFirst('KRW-AAVE')
  const sorts = (await traceOf(page, 'track')).filter(([name]) => name === '(action) market__sort')
  expect(sorts).toHaveLength(4)
})
