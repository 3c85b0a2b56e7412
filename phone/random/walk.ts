import { setTimeout as wait } from 'node:timers/promises'
import { heardPrompts } from '../../e2e/steps/heardPrompts'
import { createSandbox } from '../../sandbox/createSandbox'
import { samplePeople } from '../../sandbox/world/samplePeople'
import { randomFrom, type Random } from '../../sandbox/world/world'
import { signInAt, storedOf } from '../accounts'
import { createStores } from '../device/store'
import { openPhone } from '../openPhone'
import { textsIn, viewsInFront } from './inFront'

/** What a walk tells while it goes on. A fault has to be mended, a hint may be one or not. */
export type News =
  | { kind: 'step'; step: number; route: string }
  | { kind: 'note'; text: string }
  | { kind: 'fault' | 'hint'; text: string; detail?: string }

export const emails = samplePeople.flatMap(({ user }) => user.email ?? [])

const screens = [
  { width: 320, height: 568 },
  { width: 360, height: 740 },
  { width: 412, height: 915 },
]

/** Whose phone it is, how large, and what it has stored. */
async function choosePhone({ pick, chance }: Random, service: string) {
  const found = await Promise.all(
    [!chance(0.06) && pick(emails), chance(0.4) && pick(emails)].map(
      email => email && signInAt(service, email),
    ),
  )
  const accounts = found.filter(account => typeof account === 'object')
  const ids = accounts.map(({ id }) => id)
  const language = chance(0.6) ? 'en' : 'ko'
  const screen = pick(screens)
  const hasHeard = chance(0.6)
  const stored = {
    OPENED_GUIDE: !chance(0.05),
    language,
    show_add_widget: chance(0.8),
    KEY_ENABLE_DEVELOPER_MODE: chance(0.1),
    ...(hasHeard && { timeline_promotion: true, ...(await heardPrompts(service, ids)) }),
    ...storedOf(accounts),
  }
  const who = ids.length > 0 ? `account ${ids.join(' and ')}` : 'a guest'
  return { ids, screen, stored, name: `${who}, ${language}, ${screen.width} × ${screen.height}` }
}

/** A phone that is used at random. The same seed has the same person on the same phone take the same steps. */
export async function beginWalk(seed: number, tell: (news: News) => void) {
  let random = randomFrom(`${seed}`)
  const service = await createSandbox()
  const { ids, screen, stored, name } = await choosePhone(random, service.origin)
  tell({ kind: 'note', text: name })

  const stores = createStores(stored)
  let phone = await openPhone(service.origin, stores, { screen })
  /** Gives the app time to come to rest. */
  const rest = async (most = 2500, quiet = 120) => {
    const end = performance.now() + most
    while (performance.now() < end && phone.parts.quietFor() < quiet) await wait(25)
  }
  /** After a start the busiest machine may take its time. */
  const untilOpen = async () => {
    while (textsIn(viewsInFront(phone)).length === 0) await wait(100)
    await rest(5000)
  }

  /** How many steps the service's trouble still lasts. */
  let troubled = 0
  const setTrouble = async (fault?: object) => {
    const address = `${service.origin}/__sandbox/faults`
    await fetch(address, { method: 'DELETE' })
    if (fault) await fetch(address, { method: 'POST', body: JSON.stringify(fault) })
  }

  return {
    /** The phone as it is now: the system may have ended the app meanwhile. */
    get phone() {
      return phone
    },
    get random() {
      return random
    },
    /** Each step has dice of its own: what one has found on a busy machine changes none of the others. */
    async beginStep(step: number) {
      random = randomFrom(`${seed} ${step}`)
      if (troubled === 0) return
      troubled -= 1
      if (troubled > 0) return
      tell({ kind: 'note', text: 'the service is well again' })
      await setTrouble()
    },
    accountIds: ids,
    note: (text: string) => tell({ kind: 'note', text }),
    fault: (text: string, detail?: string) => tell({ kind: 'fault', text, detail }),
    hint: (text: string, detail?: string) => tell({ kind: 'hint', text, detail }),

    /** The system ends the app, and its user, a link or a message starts it anew. */
    async reopen(options: { message?: object; link?: string } = {}) {
      phone.close()
      phone = await openPhone(service.origin, stores, { screen, ...options })
      if (options.message) {
        await wait(400)
        phone.open()
      }
      await untilOpen()
    },
    rest,
    untilOpen,
    /** Has the service go wrong for so many steps. */
    async trouble(fault: object, steps: number) {
      troubled = steps
      await setTrouble(fault)
    },
    isTroubled: () => troubled > 0,
    async end() {
      phone.close()
      await service.close()
    },
  }
}

export type Walk = Awaited<ReturnType<typeof beginWalk>>
