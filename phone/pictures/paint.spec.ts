import { expect, test } from '../fixtures'
import { expectText } from '../steps'
import { paint } from './paint'

test('what the phone shows can be drawn', async ({ start }) => {
  const phone = await start({ signedInAs: 'trader@example.com' })
  await expectText(phone, 'PolarTrader')
  const page = paint(phone)
  expect(page).toContain('PolarTrader')
  expect(page).toContain('<path')
})
