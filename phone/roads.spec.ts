import { linkTo } from '../e2e/steps/followLink'
import type { LoggedRequest } from '../sandbox/controls'
import { SCREEN } from '../src/app/routes'
import { textOf } from './device/views'
import { expect, test } from './fixtures'
import { expectText, press, signIn, type } from './steps'

/** What the service was sent at addresses that end so. */
async function bodiesTo(sandbox: string, path: string) {
  const log: LoggedRequest[] = await (await fetch(`${sandbox}/__sandbox/requests`)).json()
  return log.filter(({ url }) => url.endsWith(path)).map(({ body }) => body)
}

test('whoever signs in can follow, like and post', async ({ start }) => {
  const phone = await start()
  await signIn(phone, 'trader@example.com')
  await press(phone, 'Follow SteadyFalcon', 'Timeline', 'Like 7')
  await expectText(phone, 'Like 8')

  await press(phone, 'Post Editor')
  await type(phone, { 'Title (optional)': 'Written on a phone' })
  await press(phone, 'Post')
  await expectText(phone, 'Written on a phone')
})

test('a key is connected', async ({ start }) => {
  const phone = await start({ signedInAs: 'second@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(`${SCREEN.ApiCreateContainer}&exchange=binance`))
  await press(phone, 'Enter manually')
  await type(phone, { 'Name (Optional)': 'Mine', 'API key': 'public-1', 'Secret key': 'secret-1' })
  await press(phone, 'I have connected my PRO IP to my Binance account.', 'Register')
  await expectText(phone, 'Mine')
})

test('a copy starts', async ({ start }) => {
  const phone = await start({ signedInAs: 'newcomer@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(`${SCREEN.StartCopy}&id=k2351-1`))
  await press(phone, /^ValidReady/, 'Next', 'Next')
  await type(phone, { 'Stop-Loss %': '12.5' })
  await press(phone, 'Next', 'Next')
  // The step before has a button of the same name, and stays until this one is loaded.
  await expectText(phone, 'We can’t wait to see you get started on your Copy Trading journey!')
  await press(phone, 'Next')
  await press(phone, 'I confirm that I have read and understood the above statements.')
  await press(phone, 'Agree and Start Copying')
  await expectText(phone, 'Congratulations!')
})

test('a price keeps all digits that are typed', async ({ start }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(`${SCREEN.PriceAlarmList}&exchange=binance&symbol=SOLUSDT`))
  for (const [keys, price] of [
    ['2000', '2,000.00'],
    ['67412.5', '67,412.5'],
    ['1500←←⌫2', '1,200.00'],
    ['10000←←⌫5', '10,500.00'],
    ['3050←←←⌫2', '2,050.00'],
  ] as const) {
    await type(phone, { 'Enter Target Price': keys })
    await expect.poll(() => phone.typedInto('Enter Target Price')).toBe(price)
  }
})

test('a form outlives a lost connection and a while in the background', async ({ start }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  const connect = (isConnected: boolean) =>
    phone.tell('ExpoNetwork', 'onNetworkStateChanged', {
      type: isConnected ? 'WIFI' : 'NONE',
      isConnected,
    })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(SCREEN.TimelinePostEditorContainer))
  await type(phone, { 'Title (optional)': 'Half a post' })
  connect(false)
  await expect.poll(phone.isCovered, { message: 'an alert tells of it' }).toBe(true)
  connect(true)
  await expect.poll(phone.isCovered, { message: 'the alert is withdrawn' }).toBe(false)
  phone.setInFront(false)
  phone.setInFront(true)
  await press(phone, 'Post', 'Timeline')
  await expectText(phone, 'Half a post')
})

test('a post that is being written outlives the app', async ({ start, sandbox }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(SCREEN.TimelinePostEditorContainer))
  await press(phone, 'Public - Anyone', 'Image')
  await type(phone, { 'Title (optional)': 'Half a post' })
  phone.setInFront(false)

  const later = await start({ after: phone })
  await expectText(later, 'Main Leaderboard')
  later.follow(linkTo(SCREEN.TimelinePostEditorContainer))
  await expectText(later, 'Private - Subscribers')
  // The message goes by itself, on a busy machine before the app has come to rest.
  await Promise.all([expectText(later, 'Half a post: This was posted.'), press(later, 'Post')])
  expect(await bodiesTo(sandbox, '/post')).toMatchObject([
    { title: 'Half a post', visibility: 0, images: [expect.any(String)] },
  ])
})

test('a press counts while the keyboard is up', async ({ start }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(`${SCREEN.Post}&id=7`))
  await type(phone, { 'Write a comment...': 'Half a comment' })
  await press(phone, 'Like 64')
  await expectText(phone, 'Like 65')
})

test('a message that starts the app draws nothing, and the app opens behind it', async ({
  start,
}) => {
  const data = { kind: 'post', post_id: '7', account_id: '1', title: 'New post' }
  const phone = await start({
    signedInAs: 'trader@example.com',
    message: { messageId: '1', notification: { title: 'New post' }, data },
  })
  await expect.poll(phone.isMessageDone).toBe(true)
  expect(phone.texts()).toEqual([])
  phone.open()
  await expectText(phone, 'Main Leaderboard')
})

test('a picture is posted', async ({ start }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(SCREEN.TimelinePostEditorContainer))
  await press(phone, 'Image')
  await type(phone, { 'Title (optional)': 'With a picture' })
  await press(phone, 'Post', 'Timeline', 'With a picture', 'Enlarge picture')
})

test('a tap on a message opens what it is about, whoever has shown it', async ({ start }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  const inFront = () => phone.screens().at(-1)?.route
  const messageOf = (kind: string) => ({
    messageId: kind,
    data: { kind, post_id: '7', account_id: '1', title: 'News' },
  })
  await expectText(phone, 'Main Leaderboard')
  phone.receive(messageOf('post'))
  await expect(() => phone.tapNotification('post')).toPass()
  await expect.poll(inFront).toBe(SCREEN.Post)

  phone.setInFront(false)
  phone.receive(messageOf('price-alarm'))
  phone.tapNotification('price-alarm')
  await expect.poll(inFront).toBe(SCREEN.PriceAlarmList)
})

test('the app begins anew in a new window', async ({ start }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(SCREEN.Settings))
  await press(phone, 'LanguageEnglish')
  phone.renew()
  await expectText(phone, 'Main Leaderboard')
  await press(phone, 'Timeline')
  phone.goBack()
  await expect.poll(phone.isLeft).toBe(true)
})

test('what was paid at PayPal is in the wallet on the way back', async ({ start, sandbox }) => {
  const phone = await start({ signedInAs: 'second@example.com' })
  await expectText(phone, 'Main Leaderboard')
  phone.follow(linkTo(SCREEN.Wallet))
  await press(phone, 'PayPal')
  await type(phone, { 'Specify the amount you want to deposit (USD)': '50' })
  await press(phone, 'Top-up')
  phone.setInFront(false)
  phone.setInFront(true)
  await expectText(phone, "$50 hasn't arrived in the wallet yet.")

  phone.setInFront(false)
  const [{ payment_id }] = (await bodiesTo(sandbox, '/check/paypal')) as [{ payment_id: string }]
  const body = new URLSearchParams({ choice: 'pay' })
  await fetch(`${sandbox}/paypal/${payment_id}`, { method: 'POST', body })
  phone.setInFront(true)
  await expectText(phone, '$50 is in the wallet.')
})

test('whoever was signed out elsewhere hears so with the next load', async ({ start, sandbox }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'Main Leaderboard')
  await expect.poll(phone.isAtRest).toBe(true)
  const refusal = { path: '/v3/*', envelope: { status: 5001, error: 'Sign in' }, times: 0 }
  await fetch(`${sandbox}/__sandbox/faults`, { method: 'POST', body: JSON.stringify(refusal) })
  phone.press('Timeline')
  await expect.poll(() => phone.texts().join()).toMatch(/You have been signed out of/)
})

test('a text that may shrink keeps its size where rounding takes a pixel from its height', async ({
  start,
}) => {
  const phone = await start({
    signedInAs: 'trader@example.com',
    stored: { language: 'ko', show_add_widget: true, timeline_promotion: true },
    screen: { width: 320, height: 780 },
  })
  await expectText(phone, '리더보드')
  await expect.poll(phone.isAtRest).toBe(true)
  phone.follow(linkTo(SCREEN.TimelinePostEditorContainer))
  const label = '+ 데일리 리포트 첨부하기'
  await expectText(phone, label)
  await expect.poll(phone.isAtRest).toBe(true)
  const { all, fitOf } = phone.views
  const text = all().find(view => view.name === 'RCTText' && textOf(view) === label)
  expect(fitOf(text!)?.scale).toBe(1)
})
