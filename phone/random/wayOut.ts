import { setTimeout as wait } from 'node:timers/promises'
import { textOf } from '../device/views'
import type { Phone } from '../openPhone'
import { isOnScreen, nameOf, routeInFront, screenIn, textsIn, viewsInFront } from './inFront'
import { goBack, pressables, touch } from './touches'
import type { Walk } from './walk'

/** What a person would take for another view than before: figures may change by themselves. */
const viewOf = (phone: Phone) =>
  [
    phone.parts.windowInFront()?.id,
    screenIn(viewsInFront(phone))?.view.id,
    ...textsIn(viewsInFront(phone)).map(({ view }) => textOf(view).replace(/[\d.,%$+-]+/g, '')),
  ].join()

/**
 * A question, an offer or a tour wants an answer, and doesn't let go back. What closes comes first: a tour asks whether
 * it is to end, and "Cancel" would lead back into it.
 */
const answers = [
  /^(Close|닫기|종료)$/,
  /^(Cancel|No|Later|Next|Finish|Got it|Done|Start|Confirm|OK|취소|받지 않기|나중에 하기|다음|완료|확인)$/,
]

/** Goes back until that leads out of the app, which has to be possible from anywhere. */
export async function findWayOut(walk: Walk) {
  const { phone, note, fault, rest } = walk
  note('go back until the app is left')
  let still = 0
  for (let count = 0; count < 45; count += 1) {
    const before = viewOf(phone)
    if (await goBack(walk)) return
    if (viewOf(phone) !== before) {
      still = 0
      continue
    }
    still += 1
    await wait(300)
    if (still < 4) continue
    const near = pressables(phone).filter(isOnScreen)
    const [answer] = answers.flatMap(names => near.filter(({ view }) => names.test(nameOf(view))))
    if (!answer) break
    note(`going back does nothing, press ${nameOf(answer.view)}`)
    touch(phone, answer)
    await rest()
    still = 0
  }
  const texts = textsIn(viewsInFront(phone)).map(({ view }) => textOf(view))
  fault(`There is no way back from ${routeInFront(phone)}`, texts.join(' | '))
  note('the app is started anew')
  await walk.reopen()
}
