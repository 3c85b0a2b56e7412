import type { Locator, Page } from '@playwright/test'
import { callElsewhere } from '../steps/callElsewhere'
import { closeAlert, closeDialog } from '../steps/closeAlert'
import { button } from '../steps/find'
import { holdAnswer } from '../steps/holdAnswer'
import { openAccountSettings } from '../steps/openAccountSettings'
import { openSomePostAs } from '../steps/somePost'
import { tabBar } from '../steps/tabBar'
import { waitOut } from '../steps/waitOut'
import { choose, expect, openFeed, openPost, polar, second, sent, test } from './community'
import { addPicture, content, title, writeAnew, write } from './editor'

const field = (page: Page) => page.getByPlaceholder('Write a comment...').filter({ visible: true })

/** As when the system ends the app while another one is in front. */
async function restart(page: Page) {
  // The browser encrypts behind each change; a phone has it at once.
  await page.waitForTimeout(300)
  await page.reload()
}

test('a new post outlives another account and the end of the app, until its writer goes back', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: [polar, second] })
  await writeAnew(page)
  await expect(tabBar(page)).toBeHidden()
  await title(page).fill('Half a post')
  await content(page).fill('For my followers')
  await button(page, 'Public - Anyone').click()
  await addPicture(page)
  await expect(button(page, 'Delete Image')).toBeVisible()

  await openSomePostAs(app, page, '2')
  await writeAnew(page)
  await expect(title(page)).toHaveValue('')
  await title(page).fill('Somebody else')
  await openSomePostAs(app, page, '1')
  await restart(page)

  await writeAnew(page)
  await expect(title(page)).toHaveValue('Half a post')
  await expect(content(page)).toHaveValue('For my followers')
  await expect(button(page, 'Private - Subscribers')).toBeVisible()
  await expect(button(page, 'Delete Image')).toBeVisible()
  await page.keyboard.press('Escape')
  await write(page)
  await expect(title(page)).toHaveValue('')
  await expect(button(page, 'Public - Anyone')).toBeVisible()
})

test('a shared picture outlives the app before a word is written', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openFeed(page)
  await button(page, 'Share your daily report').click()
  await expect(button(page, 'Delete Image')).toBeVisible()
  await restart(page)
  await writeAnew(page)
  await expect(button(page, 'Delete Image')).toBeVisible()
})

test('a post that fails when its editor is left waits for the next one that opens empty', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  await writeAnew(page)
  await title(page).fill('First')
  await app.fault({ path: '/v3/post', envelope: { status: 5000, error: 'Not now' } })
  const answer = await holdAnswer(page, '/post')
  await button(page, 'Post').click()
  await page.keyboard.press('Escape')
  await write(page)
  await expect(title(page)).toHaveValue('')
  await title(page).fill('Second')
  answer()
  await closeAlert(page, 'First: Not now')
  await expect(title(page)).toHaveValue('Second')
  await page.keyboard.press('Escape')
  await write(page)
  await expect(title(page)).toHaveValue('First')
})

test('whoever goes back after silence, to look whether it went through, finds the text again once', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  const endInSilence = async (path: string, button: Locator) => {
    await app.fault({ path, drop: true })
    await button.click()
    await waitOut(page, page.getByText(/please look under “Timeline”/))
    await closeAlert(page, /please look under “Timeline”/)
    await page.keyboard.press('Escape')
  }
  await writeAnew(page)
  await page.clock.install()
  await title(page).fill('Unheard')
  await endInSilence('/v3/post', button(page, 'Post'))
  await write(page)
  await expect(title(page)).toHaveValue('Unheard')
  await page.keyboard.press('Escape')
  await write(page)
  await expect(title(page)).toHaveValue('')

  await openPost(app, page, '7')
  await field(page).fill('Unheard too')
  await endInSilence('/v3/comment', button(page, 'Send'))
  await openPost(app, page, '7')
  await expect(field(page)).toHaveValue('Unheard too')
})

test('a post whose pictures arrive while another account is current isn’t lost without a word', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: [polar, second] })
  await writeAnew(page)
  await title(page).fill('With a picture')
  const answer = await holdAnswer(page, '/image/sign?*')
  await addPicture(page)
  await button(page, 'Post').click()
  await openSomePostAs(app, page, '2')
  answer()
  await openSomePostAs(app, page, '1')
  await expect(page.getByText(/^With a picture: Your post wasn’t published/)).toBeVisible()
  await writeAnew(page)
  await expect(title(page)).toHaveValue('With a picture')
})

test('what was sent when the app ended is looked for before it is sent again', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  const loseAnswer = (path: string) =>
    page.route(`**/v3${path}`, async route => {
      await route.fetch()
    })
  await writeAnew(page)
  await title(page).fill('Only once')
  await loseAnswer('/post')
  await button(page, 'Post').click()
  await expect.poll(() => sent(app, '/post')).toHaveLength(1)
  await restart(page)
  await page.unroute('**/v3/post')
  // Another phone of the same user.
  await callElsewhere(app, 'POST', '/v3/post', { title: 'Another one', visibility: 1 })
  await writeAnew(page)
  await expect(title(page)).toHaveValue('Only once')
  await button(page, 'Post').click()
  await expect(page.getByText('Only once', { exact: true })).toHaveCount(1)
  expect(await sent(app, '/post')).toHaveLength(2)

  await openPost(app, page, '7')
  await field(page).fill('This too')
  await loseAnswer('/comment')
  await button(page, 'Send').click()
  await expect.poll(() => sent(app, '/comment')).toHaveLength(1)
  await restart(page)
  await page.unroute('**/v3/comment')
  await openPost(app, page, '7')
  await button(page, 'Send').click()
  await expect(field(page)).toHaveValue('')
  await expect(page.getByText('This too', { exact: true })).toHaveCount(1)
  expect(await sent(app, '/comment')).toHaveLength(1)
})

test('a changed post waits for its next editor, unless it was changed elsewhere since', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: polar })
  const chooseEdit = () => choose(page, 'Views', 'Edit')
  const edit = async () => {
    await openPost(app, page, 'mine')
    await chooseEdit()
  }
  await edit()
  await title(page).fill('Changed')
  await app.follow(page, 'qor://x?link=timeline')
  await expect(tabBar(page)).toBeVisible()
  await restart(page)
  await edit()
  await expect(title(page)).toHaveValue('Changed')

  await app.fault({ path: '/v3/epost', envelope: { status: 5000, error: 'Not now' } })
  const answer = await holdAnswer(page, '/epost')
  await button(page, 'Save').click()
  await page.keyboard.press('Escape')
  // Whoever would change it again waits for that.
  await chooseEdit()
  answer()
  await closeAlert(page, 'Changed: Not now')
  await expect(title(page)).toHaveValue('Changed')

  await app.follow(page, 'qor://x?link=timeline')
  await expect(tabBar(page)).toBeVisible()
  await callElsewhere(app, 'POST', '/v3/epost', { id: 'mine', title: 'Elsewhere', visibility: 1 })
  await edit()
  await expect(title(page)).toHaveValue('Elsewhere')
})

test('half a comment outlives a post that can’t be shown for a while', async ({ app }) => {
  const page = await app.open({ signedInAs: polar })
  await openPost(app, page, '7')
  await field(page).fill('Half a')
  await app.fault({ path: '/v3/post/7', envelope: { status: 5000, error: 'Not now' } })
  await openPost(app, page, '7')
  await closeAlert(page, 'Not now')
  await expect(field(page)).toBeHidden()
  await openPost(app, page, '7')
  await expect(field(page)).toHaveValue('Half a')
})

test('half a reply waits below its post for whoever has begun it, and nobody else', async ({
  app,
}) => {
  const page = await app.open({ signedInAs: [polar, second] })
  await openPost(app, page, '7')
  await button(page, 'Reply').first().click()
  await field(page).press('End')
  await field(page).pressSequentially('half')
  const reply = await field(page).inputValue()
  expect(reply).toMatch(/^@.+ half$/)
  await openPost(app, page, 'mine')
  await expect(field(page)).toHaveValue('')
  await openSomePostAs(app, page, '2')
  await expect(field(page)).toHaveValue('')
  await openSomePostAs(app, page, '1')
  await expect(field(page)).toHaveValue(reply)
  await expect(page.getByText('Replying to')).toBeVisible()

  await page.keyboard.press('Escape')
  await openPost(app, page, '7')
  await expect(field(page)).toHaveValue('')
})

test('signing out forgets what was written, a session that ended does not', async ({ app }) => {
  const page = await app.open({ signedInAs: [polar, second] })
  await openPost(app, page, '7')
  await field(page).fill('Of the first')
  await openSomePostAs(app, page, '2')
  await field(page).fill('Of the second')
  const drafts = () =>
    page.evaluate(() => Object.keys(localStorage).filter(key => key.endsWith(':drafts')))
  await expect.poll(drafts).toHaveLength(2)
  await openAccountSettings(page)
  await button(page, 'Sign Out').click()
  await closeDialog(page, 'Are you sure you want to sign out?', 'Sign out')
  await expect.poll(drafts).toEqual(['quillorn:user_1_storage:drafts'])

  await openPost(app, page, '7')
  await expect(field(page)).toHaveValue('Of the first')
  await callElsewhere(app, 'POST', '/v3/logout')
  await restart(page)
  await closeAlert(page, /^You have been signed out of/)
  expect(await drafts()).toEqual(['quillorn:user_1_storage:drafts'])
})
