import type { Page } from '@playwright/test'
import { closeDialog } from '../steps/closeAlert'
import { button, textbox } from '../steps/find'
import { expect, test, type App } from '../steps/fixtures'
import { openScreen } from '../steps/followLink'
import { holdAnswer } from '../steps/holdAnswer'
import { openAccountSettings } from '../steps/openAccountSettings'

const confirm = (page: Page) => button(page, '확인')

const closeAlert = (page: Page, text: string) => closeDialog(page, text, '확인')

async function openEditor(app: App) {
  const page = await app.open({ signedInAs: 'trader@example.com', language: 'ko' })
  await openScreen(page, 'ProfileEditor')
  await expect(textbox(page, '닉네임')).toHaveValue('PolarTrader')
  return page
}

test('a save that fails half way goes on where it stopped', async ({ app }) => {
  const page = await openEditor(app)
  const bodies = async (path: string) => (await app.requests(`/v3${path}`)).map(({ body }) => body)
  await textbox(page, '닉네임').fill('PolarTrader2')
  await textbox(page, '닉네임 (한국어)').fill('곰')
  await page.getByRole('button', { name: '대한민국' }).click()
  await page.getByRole('menuitem', { name: '삭제' }).click()
  await confirm(page).click()
  await closeAlert(page, '사용할 수 없는 닉네임입니다')
  expect(await bodies('/edit')).toEqual([])

  // The service changes the nickname, though nobody hears of it, and then fails.
  await textbox(page, '닉네임 (한국어)').fill('북극곰')
  await app.fault({ path: '/v3/edit', loseAnswer: true })
  await app.fault({ path: '/v3/edit_nickname', http: 500 })
  await confirm(page).click()
  await closeAlert(page, '알 수 없는 서버 오류')
  await expect(textbox(page, '닉네임 (한국어)')).toHaveValue('북극곰')

  // What is on its way stands still.
  const answer = await holdAnswer(page, '/edit_nickname')
  await confirm(page).click()
  const status = page.getByRole('textbox').last()
  await expect(status.click({ timeout: 1000 })).rejects.toThrow('intercepts pointer events')
  answer()
  await expect(page.getByRole('heading', { name: '프로필 수정' })).toBeHidden()
  expect(await bodies('/edit')).toEqual([{ name: 'PolarTrader2' }])
  expect(await bodies('/edit_nickname')).toHaveLength(2)
  expect(await bodies('/flag/remove')).toHaveLength(1)
})

test('a picture that is being saved takes no other change', async ({ app }) => {
  const page = await app.open({ signedInAs: 'trader@example.com' })
  await openAccountSettings(page)
  const picture = button(page, 'Change picture')
  const answer = await holdAnswer(page, '/edit')
  await picture.click()
  await page.getByRole('menuitem', { name: 'Delete' }).click()
  await expect(picture).toBeDisabled()
  answer()
  await expect(picture).toBeEnabled()
})
