/*
 * Drives the timeline through a browser: who may read and press what, likes, filters, blocking,
 * deleting, and how lists catch up with changes made elsewhere. The tests change what the service
 * answers with `changeData` or `app.fault`, or hold an answer back with `holdAnswer` and let it go
 * at a chosen moment. They then check the lists on the screen and, where it matters, the requests
 * that were made. Waits for a request or response are set up before the step that causes it, or it
 * could slip by.
 */
import { callElsewhere } from '../steps/callElsewhere'
import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { jumpToEnd } from '../steps/jumpToEnd'
import { openSwitcher } from '../steps/openSwitcher'
import { returnLater } from '../steps/returnLater'
import { tapTwice } from '../steps/tapTwice'
import { touchBreak } from '../steps/touchBreak'
import {
  choose,
  expect,
  heart,
  openFeed,
  openPost,
  polar,
  row,
  second,
  sent,
  test,
} from './community'

/**
 * Text by which the tests find one post of the English feed. It starts with no likes, and the like
 * tests count from there.
 */
const hello = 'GM traders!'

test('a guest reads, and is asked to sign in for everything else', async ({ app }) => {
  const page = await app.open()
  await openFeed(page)
  // The filters, the menus and the follow buttons aren't merely disabled for a guest: they must
  // not be there at all.
  await expect(page.getByRole('switch')).toHaveCount(0)
  await expect(button(page, 'Actions')).toHaveCount(0)
  await expect(button(page, /Follow/)).toHaveCount(0)
  for (const press of [
    heart(page, hello),
    row(page, hello).getByRole('button', { name: 'Comment' }),
    button(page, 'Post Editor'),
  ]) {
    await press.click()
    await expect(button(page, 'Continue with Email')).toBeVisible()
    // Closes the request to sign in, which would otherwise lie over the next button of the loop.
    await page.keyboard.press('Escape')
  }
  await page.getByText(hello).click()
  await expect(page.getByRole('heading', { name: 'Post' })).toBeVisible()
  await expect(page.getByPlaceholder('Write a comment...')).toHaveCount(0)
  expect(await sent(app, '/like')).toEqual([])
})

test('a post or comment without a writer is left out, and takes nothing else away', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  type Written = { id: string; user: unknown }
  // Takes the writer from the one entry with this id and hands the others on as they are, so
  // whatever else goes missing is the app's doing.
  const strip = (all: Written[], id: string) =>
    all.map(written => (written.id === id ? { ...written, user: null } : written))
  // The feed wraps its posts in an object together with the mark of the next page, which has to be
  // passed on. The two lists below are plain arrays.
  await changeData(page, '/feed/all?*', ({ data, next }) => ({
    data: strip(data, 'text-only'),
    next,
  }))
  await changeData(page, '/timeline/1?*', data => strip(data, 'mine-korean'))
  await changeData(page, '/comments/7', data => strip(data, '7-c0'))
  await openFeed(page)
  await expect(page.getByText('My week in five charts')).toBeAttached()
  await expect(page.getByText('Is it just me')).toHaveCount(0)
  await page.getByRole('switch', { name: 'My Posts' }).click()
  await expect(page.getByText('Mistakes of the month')).toBeAttached()
  await expect(page.getByText('매매일지 쓰는 분')).toHaveCount(0)
  await openPost(app, page, '7')
  await expect(page.getByText('See reply (1)')).toBeAttached()
})

test('a feed goes on behind pages whose writers are all blocked', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  // The sample's third page is by somebody whom the user has blocked; here the first one is too.
  await page.route(/feed\/all\?c=en&n=$/, async route => {
    const response = await route.fetch()
    // Gives each post of the first page the same writer, one whom the user has blocked. The rest
    // of the answer stays as it was, including the way to the next page.
    const body = (await response.text()).replace(/("user":\{"id":)"\d+"/g, '$1"77"')
    await route.fulfill({ response, body })
  })
  await page.getByRole('tab', { name: 'Timeline' }).click()
  const like = button(page, /^Like/)
  // The first page has nothing left to show, so a like button can only come from a later page,
  // which the app has to fetch without any scrolling.
  await expect(like.first()).toBeVisible()
  await expect(page.getByText(hello)).toHaveCount(0)
  await jumpToEnd(like.first())
  // More than three requests mean that the feed went on past the third page as well, though that
  // one showed nothing either.
  await expect.poll(async () => (await app.requests('/v3/feed/all')).length).toBeGreaterThan(3)
})

test('a like shows in every list, and only to the one who gave it', async ({ app }) => {
  const page = await app.open({ signedInAs: [polar, second] })
  await openFeed(page)
  await expect(heart(page, hello)).toHaveText('Like 0')
  // An answer that is lost changes nothing about what was done.
  await app.fault({ path: '/v3/like', loseAnswer: true })
  await heart(page, hello).click()
  await expect(heart(page, hello)).toHaveText('Like 1')
  // The app keeps the like although it never heard back, and doesn't send it a second time.
  expect(await sent(app, '/like')).toHaveLength(1)

  await app.fault({ path: '/v3/like', method: 'POST', http: 500 })
  await heart(page, 'Is it just me').click()
  await closeAlert(page, /unexpected server error/)
  // The refused like is taken off the count again once the alert has been closed.
  await expect(heart(page, 'Is it just me')).toHaveText('Like 7')

  await page.getByText(hello).click()
  // The same button gives and takes back. The count goes from 1 to 0 here on the post's own
  // screen, the feed behind it must follow, and the press after that brings it to 1 again.
  await heart(page, hello).click()
  await expect(heart(page, hello)).toHaveText('Like 0')
  await page.keyboard.press('Escape')
  await expect(heart(page, hello)).toHaveText('Like 0')
  await heart(page, hello).click()
  await expect(heart(page, hello)).toHaveAttribute('aria-pressed', 'true')

  await openSwitcher(page)
  await page.getByRole('radio', { checked: false }).click()
  await openFeed(page)
  // The like of the first account counts for the second one too, but its heart isn't pressed.
  await expect(heart(page, hello)).toHaveText('Like 1')
  await expect(heart(page, hello)).toHaveAttribute('aria-pressed', 'false')
})

test('a count of likes is whole on a small phone, in wide letters too', async ({ app }) => {
  const page = await app.open({ signedInAs: polar, language: 'ko', width: 360 })
  // Keeps the first post alone and gives it a count of four digits, which is shown with a
  // separator and takes more room.
  await changeData(page, '/timeline/5?*', ([post]) => [{ ...post, likes_count: 1234 }])
  await openScreen(page, 'UserTimeline&id=5')
  const likes = page.getByText('좋아요 1,234')
  await expect(likes).toBeVisible()
  // Text that doesn't fit is wider than its box: 70 pixels of text in a box of 64 would give 6.
  // Zero means that nothing is cut off.
  const cutOff = () => likes.evaluate(text => text.scrollWidth - text.clientWidth)
  await expect.poll(cutOff).toBe(0)
})

test('a quick second tap on a heart takes no like back', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openFeed(page)
  await tapTwice(heart(page, hello), 350)
  await expect(heart(page, hello)).toHaveText('Like 1')
  // Leaves time for a late request. A like taken back would show up as a second entry in the list
  // below.
  await page.waitForTimeout(700)
  expect((await sent(app, '/like')).map(({ method }) => method)).toEqual(['POST'])
  await expect(heart(page, hello)).toHaveText('Like 1')
})

test('a like that comes while the next page loads stays', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openFeed(page)
  await expect(heart(page, hello)).toHaveText('Like 0')
  // The first page is already there, so this holds back the pages that follow.
  const answer = await holdAnswer(page, '/feed/all?c=en&n=*')
  await jumpToEnd(heart(page, hello))
  await expect.poll(async () => (await app.requests('/v3/feed/all')).length).toBeGreaterThan(1)
  // The like button is at the top, and the list may scroll in an area of its own, so whatever has
  // been scrolled is set back.
  await page.evaluate(() => {
    for (const area of document.querySelectorAll('*')) if (area.scrollTop > 0) area.scrollTop = 0
  })
  await heart(page, hello).click()
  await expect(heart(page, hello)).toHaveText('Like 1')
  const loaded = page.waitForResponse('**/v3/feed/all?*')
  answer()
  await loaded
  // The page has arrived but may not be drawn yet. Checked at once, the count could still be the
  // old one, and a like that is about to be overwritten would pass.
  await page.waitForTimeout(300)
  await expect(heart(page, hello)).toHaveText('Like 1')
})

test('whoever comes back a day later finds what is new, and no post that is still minutes old', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await openFeed(page)
  const minutesAgo = page.getByText(/minutes ago/)
  await expect(minutesAgo.first()).toBeVisible()
  // Nothing after "n=" means the first page, so the feed starts anew instead of going on from
  // where it was.
  const reloaded = page.waitForRequest('**/v3/feed/all?c=en&n=')
  await returnLater(page, 24)
  await reloaded
  await expect(minutesAgo).toHaveCount(0)
})

test('own posts come anew after a while, and before one is changed', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openFeed(page)
  await page.getByRole('switch', { name: 'My Posts' }).click()
  const mine = 'Mistakes of the month'
  await expect(heart(page, mine)).toHaveText('Like 3')
  await callElsewhere(app, 'POST', '/v3/like', { parent_id: 'mine' })
  // The feed still shows 3 after the like given elsewhere. Coming back after a day makes it ask
  // again, and then it shows 4.
  await returnLater(page, 24)
  await expect(heart(page, mine)).toHaveText('Like 4')

  await callElsewhere(app, 'POST', '/v3/epost', { id: 'mine', title: 'Written on a tablet' })
  // The list still has the old title, so the post is found by that. The new one in the editor
  // shows that the post was read again before the edit began.
  await choose(page, mine, 'Edit')
  await expect(page.getByPlaceholder('Title (optional)')).toHaveValue('Written on a tablet')
  await page.keyboard.press('Escape')
  await expect(page.getByText('Written on a tablet')).toBeVisible()
})

test('the filters show whom the user follows, their own posts, and another language', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await openFeed(page)
  await page.getByRole('switch', { name: 'Following' }).click()
  await expect(page.getByText('For those who follow me')).toBeVisible()
  await page.getByRole('switch', { name: 'My Posts' }).click()
  await expect(page.getByText('매매일지 쓰는 분')).toBeVisible()
  // The two filters exclude each other: turning on "My Posts" has turned "Following" off.
  await expect(page.getByRole('switch', { name: 'Following' })).not.toBeChecked()
  await page.getByRole('switch', { name: 'My Posts' }).click()

  // Empties the record of requests, so that what is counted below comes from the change of
  // language alone.
  await app.call('DELETE', '/__sandbox/requests')
  await button(page, 'Select Channel: English').click()
  await page.getByRole('radio', { name: '대한민국' }).click()
  await expect(page.getByText(hello)).toHaveCount(0)
  await expect(page.getByText('매매일지 쓰는 분')).toBeVisible()
  const asked = (await app.requests()).map(({ url }) => url).filter(url => url.includes('/feed/'))
  // The two requests may go out in either order, hence the sorting. The exact list also shows that
  // neither was made twice and none was still for English.
  expect(asked.sort()).toEqual(['/v3/feed/all?c=ko&n=', '/v3/feed/featured?c=ko&limit=2'])
})

test('nobody is followed anew while it is not known whom the user follows', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  const letThrough = await holdAnswer(page, '/following/1')
  // The app has to ask again whom the user follows, and this time the answer is held back.
  await page.reload()
  // To follow again would end the news of a trader's trades.
  const follow = button(page, 'Follow RisingTide').first()
  await expect(follow).toBeDisabled()
  await openFeed(page)
  await expect(button(page, '+ Follow')).toHaveCount(0)
  letThrough()
  await expect(button(page, '+ Follow').first()).toBeVisible()
  await page.getByRole('tab', { name: 'Leaderboard' }).click()
  // Now that the answer is there, the button that was disabled turns out to be one for a trader
  // who is followed already.
  await expect(follow).toHaveAttribute('aria-pressed', 'true')
})

test('a deleted post goes from every list, also when somebody has deleted it before', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await openPost(app, page, 'mine')
  const mine = 'Mistakes of the month'
  await expect(page.getByText(mine)).toBeVisible()
  await openFeed(page)
  await page.getByRole('switch', { name: 'My Posts' }).click()
  // The service answers the deletion with an error instead of carrying it out. The post must leave
  // the lists all the same, without an alert.
  await app.fault({ path: '/v3/post/mine', method: 'DELETE', envelope: { status: 5014 } })
  await choose(page, mine, 'Delete', 'Are you sure you want to delete this post?')
  await expect(page.getByText(mine)).toHaveCount(0)
  // Another tab, which had it open, has nothing to say about it.
  await page.getByRole('tab', { name: 'Leaderboard' }).click()
  await expect(page.getByRole('heading', { name: 'Post' })).toHaveCount(0)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.getByRole('tab', { name: 'Timeline' }).click()

  // From its own screen the way leads back, without a word about what is gone.
  await page.getByText('매매일지 쓰는 분').click()
  await expect(page.getByRole('heading', { name: 'Post' })).toBeVisible()
  await choose(page, '매매일지 쓰는 분', 'Delete', 'Are you sure you want to delete this post?')
  await expect(page.getByRole('heading', { name: 'Timeline' })).toBeVisible()
  await expect(page.getByText('매매일지 쓰는 분')).toHaveCount(0)
  await expect(page.getByRole('dialog')).toHaveCount(0)

  // Whoever asks for it all the same is told each time.
  for (let visit = 0; visit < 2; visit += 1) {
    await openPost(app, page, 'mine-korean')
    // The second visit matters: having closed this alert once must not silence it the next time.
    await closeAlert(page, 'The post has been deleted.')
    await expect(page.getByRole('heading', { name: 'Timeline' })).toBeVisible()
  }
})

test('what stands above the posts comes in its order, and moves nothing under a finger', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  const letThrough = await holdAnswer(page, '/feed/featured?*')
  await openFeed(page)
  const share = button(page, 'Share your daily report')
  // It doesn't wait long for what comes above it.
  await expect(share).toBeVisible()
  // Only an element that is on the screen has a box, so the button has to be visible before this
  // is called.
  const top = async () => (await share.boundingBox())!.y
  const alone = await top()
  // Whatever has moved takes no press that was meant for what stood there.
  const paused = touchBreak(page)
  letThrough()
  await paused
  await expect(share).toBeVisible()
  // The button was measured while it stood alone. What came in above it has pushed it down.
  expect(await top()).toBeGreaterThan(alone)
})

test('whom the user blocks is gone from the feed, and a report says when it failed', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await openFeed(page)
  await choose(page, hello, 'Block', 'You will no longer see posts from texastea.')
  await expect(page.getByText(hello)).toHaveCount(0)

  await choose(page, 'Is it just me', 'Report')
  await page.getByPlaceholder('Tell us why').fill('Spam')
  await app.fault({ path: '/v3/report', http: 500 })
  await button(page, 'Submit').click()
  await closeAlert(page, /^Report: .* Please try again\.$/)
  // The failed report stays open with its text, so "Submit" can be pressed again without typing.
  await expect(page.getByPlaceholder('Tell us why')).toHaveValue('Spam')
  await button(page, 'Submit').click()
  await expect(page.getByText('Thank you for your report!')).toBeVisible()
  // Both tries carry the same content: the one that failed and the one that went through.
  expect((await sent(app, '/report')).map(({ body }) => body)).toEqual(
    Array(2).fill({ parent_id: 'text-only', extra: 'Spam' }),
  )

  // Blocked from their profile, which lies above one of their posts, they leave nothing to go back to.
  await page.getByText('Is it just me').click()
  // Until the post is there, the last of these names is the one in the feed.
  await expect(page.getByPlaceholder('Write a comment...')).toBeVisible()
  await page.getByText('hahaha').last().click()
  await button(page, 'Actions').click()
  await button(page, 'Block').click()
  // The search stays within the dialog, since the menu has a button of the same name.
  await page
    .getByRole('dialog', { name: 'Block Account' })
    .getByRole('button', { name: 'Block' })
    .click()
  await expect(page.getByText('hahaha: This account is blocked.')).toBeVisible()
  // One step back from the profile must lead to the feed and skip the post of the blocked writer
  // that lay between them.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('heading', { name: 'Timeline' })).toBeVisible()
})
