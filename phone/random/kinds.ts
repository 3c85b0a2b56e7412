import { setTimeout as wait } from 'node:timers/promises'
import { linkTo } from '../../e2e/steps/followLink'
import { samplePassword } from '../../sandbox/world/samplePeople'
import { SCREEN } from '../../src/app/routes'
import { isOnScreen, middleOf, nameOf, viewAt, viewsInFront } from './inFront'
import { keys, linkFrom, messageFrom, screenLinkFrom, troubleFrom } from './samples'
import {
  choose,
  fields,
  goBack,
  pressables,
  pressCalled,
  returnIfLeft,
  touch,
  typeInto,
  untilTouchable,
} from './touches'
import { emails, type Walk } from './walk'

type Kind = (walk: Walk) => unknown

const press: Kind = async walk => {
  const { phone, random, note, hint } = walk
  if (random.chance(0.95)) await untilTouchable(walk)
  const all = pressables(phone)
  const near = all.filter(isOnScreen)
  const some = near.length > 0 && random.chance(0.75) ? near : all
  if (some.length === 0) return back(walk)
  const target = choose(random, some)
  const name = nameOf(target.view)
  const inTheWay = touch(phone, target)
  note(`press ${name}${inTheWay ? `, beneath ${nameOf(inTheWay)}` : ''}`)
  if (inTheWay && phone.parts.quietFor() > 400) hint(`${name} is beneath ${nameOf(inTheWay)}`)
  if (!random.chance(0.08)) return
  note('and again at once')
  touch(phone, target)
}

const write: Kind = async walk => {
  const { phone, random, note } = walk
  const some = fields(phone)
  if (some.length === 0) return press(walk)
  const field = choose(random, some)
  const text = random.pick(keys)
  note(`type ${JSON.stringify(text)} into ${nameOf(field.view)}`)
  typeInto(phone, field, text)
  if (!random.chance(0.15)) return
  await walk.rest()
  note('press Enter')
  const { views, keyboard } = phone.parts
  views.send(field.view, 'topSubmitEditing', { text: keyboard.textIn(field.view) })
}

const back: Kind = async walk => {
  walk.note('go back')
  await goBack(walk)
}

const pressArrow: Kind = ({ phone, note }) => {
  const header = viewsInFront(phone).findLast(
    ({ view }) => view.name === 'RNSScreenStackHeaderConfig',
  )
  if (!header || !phone.views.hasArrow(header.view)) return
  note('press the arrow back')
  phone.parts.views.send(header.around[0]!, 'topHeaderBackButtonClicked')
}

const scroll: Kind = ({ phone, random, note }) => {
  const some = viewsInFront(phone).filter(
    placed => placed.view.name.endsWith('ScrollView') && isOnScreen(placed),
  )
  if (some.length === 0) return
  const { view } = choose(random, some)
  const way = random.pick([0, 300, 1500, 100_000])
  const isSideways = view.name.includes('Horizontal')
  note(`scroll ${isSideways ? 'sideways' : 'down'} to ${way}`)
  phone.parts.takeStep('After scrolling')
  phone.parts.views.drag(view, isSideways ? { x: way, y: 0 } : { x: 0, y: way })
}

const pullDown: Kind = ({ phone, note }) => {
  const list = viewsInFront(phone).findLast(({ view }) => view.name === 'AndroidSwipeRefreshLayout')
  if (!list) return
  note('pull down')
  phone.parts.views.send(list.view, 'topRefresh')
}

const ways = [
  ...[250, -250, 3].map(x => ({ x, y: 0 })),
  ...[400, -400, 900].map(y => ({ x: 0, y })),
]

const drag: Kind = async walk => {
  const { phone, random, note } = walk
  const { gestures } = phone.parts
  const inFront = viewsInFront(phone)
  const some = inFront.filter(placed => {
    if (!placed.isOpen || !isOnScreen(placed) || !gestures.isHeard(placed.view.id)) return false
    const hit = viewAt(inFront, middleOf(placed.seen))
    return hit && [hit.view, ...hit.around].some(({ id }) => id === placed.view.id)
  })
  if (some.length === 0) return
  const { view } = choose(random, some)
  const way = random.pick(ways)
  note(`drag ${nameOf(view)} by ${way.x}, ${way.y}`)
  phone.parts.takeStep('After a drag')
  const lift = gestures.hold(view.id, way)
  if (random.chance(0.2)) {
    note('go back before the finger is lifted')
    phone.goBack()
    await wait(100)
  }
  lift()
}

const followLink: Kind = ({ phone, random, note }) => {
  const link = linkFrom(random)
  note(`link ${link.slice(0, 200)}`)
  phone.follow(link)
}

const leave: Kind = async ({ phone, note }) => {
  note('leave the app and come back')
  phone.setInFront(false)
  await wait(50)
  phone.setInFront(true)
}

const renew: Kind = ({ phone, note }) => {
  note('the window is made anew')
  phone.renew()
}

const getMessage: Kind = async ({ phone, random, note, accountIds }) => {
  const data = messageFrom(random, accountIds)
  const messageId = String(random.whole(1, 1e9))
  const isAway = random.chance(0.5)
  note(`${isAway ? 'while away, ' : ''}get the message ${JSON.stringify(data)}`)
  if (isAway) phone.setInFront(false)
  phone.receive({ messageId, data })
  await wait(200)
  // The app doesn't show each message.
  if (random.chance(0.8) && phone.parts.isShown(messageId)) {
    note('tap on it')
    phone.tapNotification(messageId)
  }
  if (isAway) phone.setInFront(true)
}

const signOut: Kind = async walk => {
  walk.note('sign out')
  walk.phone.follow(linkTo(SCREEN.AccountSettings))
  await pressCalled(walk, /^(Sign Out|로그아웃)$/)
  await pressCalled(walk, /^(Sign Out|로그아웃|Confirm|확인)$/)
}

const signIn: Kind = async walk => {
  const email = walk.random.pick(emails)
  walk.note(`sign in as ${email}`)
  const fill = async (text: string) => {
    await walk.rest()
    const field = fields(walk.phone).at(-1)
    if (field) typeInto(walk.phone, field, text)
  }
  walk.phone.follow(linkTo(SCREEN.LoginNew))
  await pressCalled(walk, /^(Continue with Email|Email 계정)/)
  await fill(email)
  await pressCalled(walk, /^(Continue|계속하기)$/)
  await fill(samplePassword)
  await pressCalled(walk, /^(Sign in|로그인)$/)
}

const endApp: Kind = async ({ random, note, reopen, accountIds }) => {
  const [isOpenedByUser, isOpenedByLink] = [random.chance(0.5), random.chance(0.5)]
  if (isOpenedByUser) {
    note('the system ends the app, its user opens it')
    await reopen()
  } else if (isOpenedByLink) {
    const link = screenLinkFrom(random)
    note(`the system ends the app, a link opens it: ${link.slice(0, 200)}`)
    await reopen({ link })
  } else {
    note('the system ends the app, a message starts it, its user opens it')
    const data = messageFrom(random, accountIds)
    await reopen({ message: { messageId: '1', notification: { title: 'News' }, data } })
  }
}

const loseNetwork: Kind = async ({ phone, note }) => {
  note('the network is gone for a moment')
  const connect = (isConnected: boolean) =>
    phone.tell('ExpoNetwork', 'onNetworkStateChanged', {
      type: isConnected ? 'WIFI' : 'NONE',
      isConnected,
    })
  connect(false)
  await wait(300)
  connect(true)
}

const troubleService: Kind = async ({ random, note, trouble }) => {
  const fault = troubleFrom(random)
  note(`the service goes wrong: ${JSON.stringify(fault)}`)
  await trouble(fault, random.whole(4, 18))
}

/** What a step may be, and how often, in a thousand. */
const kinds: [times: number, kind: Kind][] = [
  [550, press],
  [120, write],
  [90, back],
  [15, pressArrow],
  [45, scroll],
  [10, pullDown],
  [35, drag],
  [60, followLink],
  [20, leave],
  [5, renew],
  [15, getMessage],
  [7, signOut],
  [8, signIn],
  [6, endApp],
  [7, loseNetwork],
  [7, troubleService],
]
const all = kinds.flatMap(([times, kind]) => Array.from({ length: times }, () => kind))

export async function takeStep(walk: Walk) {
  await walk.random.pick(all)(walk)
  // Now and then the next step comes before the app is done with this one.
  if (walk.random.chance(0.85)) await walk.rest()
  await returnIfLeft(walk)
}
