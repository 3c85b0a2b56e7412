/*
 * Drives the screen of a single post through a browser: writing, answering and deleting comments,
 * loading replies, and how pictures and marked text are shown. Comments are typed into one field,
 * which serves for replies too, so many checks are about what that field holds before and after an
 * answer. What the app should have sent is compared with `sent` or `app.requests`, and `app.call`
 * asks the service directly for the ids and names that the checks need.
 */
import type { Page } from '@playwright/test'
import { callElsewhere } from '../steps/callElsewhere'
import { changeData } from '../steps/changeData'
import { closeAlert } from '../steps/closeAlert'
import { button } from '../steps/find'
import { holdAnswer } from '../steps/holdAnswer'
import { choose, expect, heart, openFeed, openPost, polar, row, sent, test } from './community'

const field = (page: Page) => page.getByPlaceholder('Write a comment...')

test('a comment stands once, whatever becomes of its answer, and its text is never lost', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await openPost(app, page, '7')
  await field(page).fill('A thought')
  await app.fault({ path: '/v3/comment', envelope: { status: 5000, error: 'Not now' } })
  await button(page, 'Send').click()
  await closeAlert(page, 'Not now')
  await expect(field(page)).toHaveValue('A thought')

  await app.fault({ path: '/v3/comment', loseAnswer: true })
  await button(page, 'Send').click()
  await expect(field(page)).toHaveValue('')
  await expect(page.getByText('A thought')).toHaveCount(1)
  // The refused one and the one whose answer was lost. The app didn't send the second again,
  // though it never heard of its success.
  expect(await sent(app, '/comment')).toHaveLength(2)

  // What is typed meanwhile is the next comment.
  const answer = await holdAnswer(page, '/comment')
  await field(page).fill('One')
  await button(page, 'Send').click()
  await field(page).fill('One, and two')
  answer()
  // Only the text that was sent is cut from the front: "One, and two" without "One" leaves ", and
  // two".
  await expect(field(page)).toHaveValue(', and two')
  await expect(page.getByText('One', { exact: true })).toHaveCount(1)

  await choose(page, 'A thought', 'Delete', 'Are you sure you want to delete this comment?')
  await expect(page.getByText('A thought')).toHaveCount(0)
})

test('a reply goes below its comment and names whom it answers, and its count follows', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await openPost(app, page, '7')
  const reply = button(page, 'Reply')
  // The service gives the comments in the order of the screen, so the writer at a position belongs
  // to the "Reply" button at the same one.
  const { data: comments } = await app.call('GET', '/v3/comments/7')
  const writers = comments.map(({ user }: { user: { name: string } }) => user.name)
  await field(page).fill('a long text')
  await reply.nth(0).click()
  await expect(field(page)).toHaveValue(`@${writers[0]} a long text`)
  await reply.nth(1).click()
  // Choosing another comment replaces the name in front instead of adding a second one, and the
  // text typed before stays.
  await expect(field(page)).toHaveValue(`@${writers[1]} a long text`)
  await button(page, 'Send').click()
  await expect(field(page)).toHaveValue('')
  // The reply goes to the second comment, the one chosen last.
  expect((await sent(app, '/comment')).map(({ body }) => body)).toMatchObject([
    { parent_id: '7-c1' },
  ])
  await expect(row(page, 'a long text').getByText(`@${writers[1]}`)).toBeVisible()

  await choose(page, 'a long text', 'Delete', 'Are you sure you want to delete this comment?')
  await expect(page.getByText('a long text')).toHaveCount(0)
  await page.keyboard.press('Escape')
  // Opened anew, the post must not still count the reply that was just deleted.
  await openPost(app, page, '7')
  await expect(page.getByText('See reply (1)')).toBeVisible()
})

test('the menu of a comment opens at its dots, however much stands below them', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openPost(app, page, '7')
  await expect(page.getByText('See replies (40)')).toBeVisible()
  const dots = button(page, 'Actions').last()
  await dots.click()
  const [menu, anchor] = [await page.getByRole('menu').boundingBox(), await dots.boundingBox()]
  // The gap between the lower edge of the dots and the top of the menu. Dots at 500 with a height
  // of 24 and a menu at 528 give 4, which passes.
  expect(menu!.y - anchor!.y - anchor!.height).toBeLessThan(10)
})

test('an answer to a comment that has gone becomes a comment on the post', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openPost(app, page, 'mine')
  await expect(field(page)).toBeVisible()
  await field(page).fill('Soon gone')
  await button(page, 'Send').click()
  await expect(field(page)).toHaveValue('')
  // The comment just written stands last, so the last "Reply" is its own.
  await button(page, 'Reply').last().click()
  // Typing adds to the name that is already in the field, where filling would replace it.
  await field(page).pressSequentially('My answer')
  await expect(field(page)).toHaveValue('@PolarTrader My answer')

  const { data: comments } = await app.call('GET', '/v3/comments/mine')
  await callElsewhere(app, 'DELETE', `/v3/comment/${comments.at(-1).id}`)
  await button(page, 'Send').click()
  await closeAlert(page, 'Soon gone: This comment has been deleted.')
  // The name goes together with the comment it referred to, and the text stays. The next press
  // then sends it as a comment on the post.
  await expect(field(page)).toHaveValue('My answer')
  await button(page, 'Send').click()
  await expect(field(page)).toHaveValue('')
  const last = (await sent(app, '/comment')).at(-1)
  expect(last?.body).toMatchObject({ parent_id: 'mine', content: 'My answer' })
})

test('a notification about the post that is open brings the comment that it tells of', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  // The post first opens as if it had no comments, so that the one which appears later must have
  // been loaded after the notification.
  await changeData(page, '/comments/mine', () => [])
  const loaded = page.waitForResponse('**/v3/comments/mine')
  await openPost(app, page, 'mine')
  await loaded
  await expect(field(page)).toBeVisible()
  // From here on the service's own answer comes through. This has to happen after the first
  // loading and before the notification.
  await page.unroute('**/v3/comments/mine')
  await expect(button(page, 'Reply')).toHaveCount(0)

  await app.push({ data: { kind: 'comment', post_id: 'mine', account_id: '1' }, opened: true })
  // The locator has to match a single button, so exactly one comment has appeared.
  await expect(button(page, 'Reply')).toBeVisible()
})

test('a post with 1,000 comments asks only for the replies that there are', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openPost(app, page, 'busy')
  await expect(heart(page, 'Ask me anything')).toBeVisible()
  const { data: comments } = await app.call('GET', '/v3/comments/busy')
  // The addresses of replies that are worth asking for: those of comments which have at least one.
  const answered = comments
    .filter((comment: { comments_count: number }) => comment.comments_count > 0)
    .map(({ id }: { id: string }) => `/v3/comments/${id}`)
  const asked = async () =>
    (await app.requests()).map(({ url }) => url).filter(url => url.includes('/comments/busy-c'))
  await expect.poll(asked).not.toEqual([])
  // Once the first request is out, a second more lets the others follow, so that needless ones
  // would be seen too.
  await page.waitForTimeout(1000)
  expect((await asked()).filter(url => !answered.includes(url))).toEqual([])
  expect((await asked()).length).toBeLessThan(10)

  // Far below, where nobody would look for it, a new one comes into view.
  await field(page).fill('The last word')
  await button(page, 'Send').click()
  await expect(page.getByText('The last word')).toBeInViewport()
})

test('a picture that was seen in a list keeps its place in the post until it comes', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  // The smaller picture of the list has to be loaded before the post is opened, since its shape is
  // what the post can go by.
  const inList = page.waitForResponse(/mine.*width=800/)
  await openFeed(page)
  await page.getByRole('switch', { name: 'My Posts' }).click()
  await page.getByText('Mistakes of the month').scrollIntoViewIfNeeded()
  await inList
  // A handler that does nothing leaves the request open, so the large picture never comes and the
  // place kept for it can be measured.
  await page.route(/width=1200/, () => {})
  await page.getByText('Mistakes of the month').click()
  // As wide as the window, and two thirds as high.
  const picture = button(page, 'Enlarge picture')
  await expect.poll(async () => (await picture.boundingBox())?.height).toBe(260)
})

test('nobody passes markup or a ribbon of a picture off on the readers', async ({ app }) => {
  const page = await app.open({ signedInAs: polar, height: 800 })
  await openPost(app, page, 'marked-by-user')
  // Tags that a user typed are shown as plain text. In the post below, marked by the service, the
  // sentence appears without them.
  await expect(page.getByText(/^Free <tag bold=true/)).toBeVisible()
  await openPost(app, page, 'marked-by-service')
  await expect(page.getByText('PRO IPs are free for new keys')).toBeVisible()
  await openPost(app, page, 'ribbon')
  const picture = button(page, 'Enlarge picture')
  // Three times the window's height of 800 is as high as this picture gets.
  await expect.poll(async () => (await picture.boundingBox())?.height).toBe(2400)
})
