import { setTimeout as wait } from 'node:timers/promises'
import type { Page } from '@playwright/test'
import { followLink, linkTo, withParameters } from '../../e2e/steps/followLink'
import { expect } from '../fixtures'
import type { Phone } from '../openPhone'
import { nameLike } from './names'
import type { Scene } from './scenes'

/** The app on one of the two, in the hands of somebody who goes the same way on both. */
type Side = {
  follow: (link: string) => void | Promise<void>
  press: (name: RegExp) => void | Promise<void>
  /** Waits until nothing moves any more. */
  settle: () => Promise<void>
}

export const phoneSide = (phone: Phone): Side => ({
  follow: phone.follow,
  press: name => expect(() => phone.press(name)).toPass({ timeout: 10_000 }),
  async settle() {
    await expect.poll(phone.isAtRest).toBe(true)
    // A sheet still rises.
    await wait(1000)
  },
})

const roles = [
  ...(['button', 'checkbox', 'combobox', 'link'] as const),
  ...(['menuitem', 'radio', 'switch', 'tab'] as const),
]

export const browserSide = (page: Page): Side => ({
  follow: link => followLink(page, link),
  press: name =>
    roles
      .map(role => page.getByRole(role, { name }))
      .reduce((all, some) => all.or(some))
      .filter({ visible: true })
      .last()
      .tap({ timeout: 10_000 }),
  async settle() {
    let before
    for (let tries = 0; tries < 20; tries++) {
      const now = (await page.screenshot()).toString('base64')
      if (now === before) return
      before = now
      await wait(500)
    }
  },
})

/** Goes to a scene, as far as the way leads. */
export async function walkTo({ link, press }: Scene, side: Side) {
  await side.settle()
  await side.follow(linkTo(link.includes('&') ? link : withParameters(link)))
  await side.settle()
  for (const name of press) {
    await side.press(nameLike(name))
    await side.settle()
  }
}
