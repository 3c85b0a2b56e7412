/*
 * Drives the post editor through a browser: new posts, pictures, edits, links that open it and its
 * length limit. The usual path is to sign in, open the editor, spoil or hold back an answer, press
 * the button, and then compare the screen with the requests that `sent` lists. A fault has to be
 * set before the press that should meet it, and one request uses it up, so the next press goes
 * through.
 */
import { callElsewhere } from '../steps/callElsewhere'
import { closeAlert } from '../steps/closeAlert'
import { button, heading } from '../steps/find'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { touchBreak } from '../steps/touchBreak'
import { choose, expect, openPost, polar, second, sent, test } from './community'
import { addPicture, content, title, write, writeAnew } from './editor'

test('a post stands once though its answer was lost, and leaves the editor', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await writeAnew(page)
  await button(page, 'Post').click()
  await closeAlert(page, 'Your post is empty.')

  await title(page).fill('Hello world')
  await app.fault({ path: '/v3/post', envelope: { status: 5000, error: 'Not now' } })
  await button(page, 'Post').click()
  await closeAlert(page, 'Not now')
  await expect(title(page)).toHaveValue('Hello world')

  await app.fault({ path: '/v3/post', loseAnswer: true })
  await button(page, 'Post').dblclick()
  await expect(page.getByRole('heading', { name: 'Timeline' })).toBeVisible()
  await expect(page.getByText('Hello world', { exact: true })).toHaveCount(1)
  // One was refused and one lost its answer. The empty try was never sent, the double click
  // counted as one press, and the lost answer led to no second sending.
  expect(await sent(app, '/post')).toHaveLength(2)

  // The next one begins empty.
  await write(page)
  await expect(title(page)).toHaveValue('')
  await title(page).fill('And again')
  await button(page, 'Post').click()
  await expect(page.getByText('And again: This was posted.')).toBeVisible()
  await expect(page.getByText('And again', { exact: true })).toBeVisible()
})

test('a second tap on "Post" presses nothing of the feed that has taken its place', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await writeAnew(page)
  await title(page).fill('Tapped twice')
  // A trial waits until the button could be clicked but doesn't click it, so the real press below
  // comes without delay.
  await button(page, 'Post').click({ trial: true })
  // Whatever lies over the screen then is gone in a moment.
  const paused = touchBreak(page)
  await button(page, 'Post').click()
  await paused
  await expect(page.getByRole('heading', { name: 'Timeline' })).toBeVisible()
  await expect(page.getByText('You got 5LP!')).toBeVisible()
})

test('a post waits for its pictures, and goes nowhere without one that failed', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await writeAnew(page)
  await content(page).fill('With a picture')
  await app.fault({ path: '/v3/image/sign', http: 500 })
  await addPicture(page)
  await closeAlert(page, /unexpected server error/)

  await app.fault({ path: '/uploads/*', method: 'PUT', http: 500 })
  // Signing takes 1.5 seconds, so "Post" is pressed while the picture is still on its way, and its
  // upload fails only after that press.
  await app.fault({ path: '/v3/image/sign', delayMs: 1500 })
  await page.waitForTimeout(700)
  await addPicture(page)
  await button(page, 'Post').click()
  await closeAlert(page, /couldn’t be uploaded/)
  expect(await sent(app, '/post')).toEqual([])

  await app.fault({ path: '/uploads/*', method: 'PUT', delayMs: 1500 })
  await addPicture(page)
  await button(page, 'Post').click()
  await expect(page.getByRole('heading', { name: 'Timeline' })).toBeVisible()
  // Arrays have to match in length here, so this means one post with one picture: the two that
  // failed before leave nothing behind in it.
  expect((await sent(app, '/post')).map(({ body }) => body)).toMatchObject([
    { images: [expect.stringContaining('/images/uploads/')] },
  ])
})

test('whoever leaves before the pictures have arrived hears that nothing was posted', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await writeAnew(page)
  await title(page).fill('Left behind')
  await app.fault({ path: '/uploads/*', method: 'PUT', delayMs: 1500 })
  await addPicture(page)
  await button(page, 'Post').click()
  // The upload is still held up at this moment, so leaving gives up a post that hasn't been sent
  // yet.
  await page.keyboard.press('Escape')
  await expect(page.getByText(/^Left behind: Your post wasn’t published/)).toBeVisible()
  expect(await sent(app, '/post')).toEqual([])
})

test('an answer that finds another screen in front takes only the editor away', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await writeAnew(page)
  await title(page).fill('From beneath')
  const answer = await holdAnswer(page, '/post')
  await button(page, 'Post').click()
  await openPost(app, page, '7')
  await expect(page.getByPlaceholder('Write a comment...')).toBeVisible()
  // The wait is set up before the answer is let go, because a response that had already come would
  // go unnoticed.
  const posted = page.waitForResponse('**/v3/post')
  answer()
  await posted
  await expect(page.getByText('From beneath: This was posted.')).toBeVisible()
  await expect(heading(page, 'Post')).toBeVisible()
  // The post lay above the editor. If one step back reaches the feed, the editor between them has
  // gone.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('heading', { name: 'Timeline' })).toBeVisible()
  await expect(page.getByText('From beneath', { exact: true })).toBeVisible()
})

test('an edit opens above a draft, changes the post everywhere, and cuts nothing off', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: second })
  await writeAnew(page)
  await title(page).fill('My draft')
  await openPost(app, page, 'long')
  await choose(page, 'Written elsewhere', 'Edit')
  await expect(title(page)).toHaveValue('Written elsewhere')
  // From the bottom up lie the feed, the draft, the post and the edit. The first step back
  // uncovers the post with its comment field, the second the draft with its title unchanged.
  for (const beneath of ['', 'My draft']) {
    await page.keyboard.press('Escape')
    if (beneath) await expect(title(page)).toHaveValue(beneath)
    else await expect(page.getByPlaceholder('Write a comment...')).toBeVisible()
  }
  await openPost(app, page, 'long')
  await choose(page, 'Written elsewhere', 'Edit')
  await title(page).fill('Written here')
  await button(page, 'Save').click()
  await expect(page.getByText('Written here: Your changes have been saved.')).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Timeline' })).toBeVisible()
  const [edit] = await sent(app, '/epost')
  // This text is longer than the 2,000 characters that a new post may have. Changing the title
  // alone must still send it whole.
  expect(Object(edit?.body).content).toHaveLength(3000)
  // Opening the post again adds no request: one showing, two edits and one "Save" make the four
  // counted below.
  await openPost(app, page, 'long')
  await expect(page.getByText('Written here', { exact: true })).toBeVisible()
  // Once to show it, and once more before each change and each "Save".
  expect(await app.requests('/v3/post/long')).toHaveLength(4)
})

test('a corrected title undoes nothing that another device has changed since', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openPost(app, page, 'mine')
  const changeElsewhere = (visibility: number, images: string[]) =>
    callElsewhere(app, 'POST', '/v3/epost', { id: 'mine', title: 'Old', visibility, images })
  const [gone, other] = ['gone', 'other'].map(name => `${app.service}/${name}.png`)
  await changeElsewhere(1, [gone!, other!])
  await choose(page, 'Views', 'Edit')
  await title(page).fill('Corrected')
  await addPicture(page)
  // The editor was opened with visibility 1 and both pictures. While it is still open, the post
  // gets visibility 0 and loses the first picture.
  await changeElsewhere(0, [other!])

  await app.fault({ path: '/v3/post/mine', http: 500 })
  await button(page, 'Save').click()
  await closeAlert(page, /Nothing was changed/)
  // Both are the changes made elsewhere. "Save" reads the post anew first, and since that failed,
  // no edit was sent.
  expect(await sent(app, '/epost')).toHaveLength(2)
  await app.fault({ path: '/v3/epost', envelope: { status: 5000, error: 'Not now' } })
  await button(page, 'Save').click()
  await closeAlert(page, 'Not now')
  // What is shown is what the next press sends.
  await expect(button(page, 'Delete Image')).toHaveCount(2)
  await button(page, 'Save').dblclick()
  await expect(page.getByText('Corrected: Your changes have been saved.')).toBeVisible()
  // Skips the two changes made elsewhere and the refused one. The double click may add a single
  // edit, so nothing is left over.
  const [, , , edit, ...more] = await sent(app, '/epost')
  expect(more).toEqual([])
  // The title comes from the editor, the visibility and the remaining picture from the other
  // device, and the added picture follows at the end.
  expect(edit!.body).toMatchObject({
    title: 'Corrected',
    visibility: 0,
    images: [other, expect.stringContaining('/')],
  })
})

test('a link opens an empty new post, whatever it says', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openScreen(
    page,
    'TimelinePostEditorContainer&postMode=1&id=mine&content=Bought&images=https://example.com/a.png',
  )
  await expect(content(page)).toHaveValue('')
  await expect(button(page, 'Post')).toBeVisible()
})

test('a long text comes whole when it is pasted, and typing ends where it is too long', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await writeAnew(page)
  // Puts the whole text in at the cursor in one go, as a paste does, so the field needs the focus
  // first.
  const paste = (text: string) =>
    content(page).evaluate((_, pasted) => document.execCommand('insertText', false, pasted), text)
  await content(page).click()
  await paste('a'.repeat(1999))
  await content(page).pressSequentially('bcde')
  // 1,999 letters and "b" and "c" make 2,001; "d" and "e" no longer go in. Typing stops one past
  // the limit, so the counter can show that it is too long.
  await expect(page.getByText('2001/2000')).toBeInViewport()
  await content(page).clear()
  await paste('a\n'.repeat(2045) + 'b')
  // 2,045 pairs of a letter and a line break make 4,090, and the last "b" makes 4,091: nothing was
  // cut off.
  await expect(page.getByText('4091/2000')).toBeInViewport()
  await button(page, 'Post').click()
  await closeAlert(page, 'A post takes 2,000 characters.')
  await expect(page.getByText('4091/2000')).toBeInViewport()
})
