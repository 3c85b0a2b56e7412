import { refuse } from '../answers'
import { now, part, type World } from './world'

/** What a code is for; to sign in it also registers. */
export type Purpose = 'sign-in' | 'password' | 'address' | 'phone'

type Mail = { to: string; purpose: Purpose; code: string; at: number; isUsed: boolean }

const goodFor = 600
const lateAddress = 'late@example.com'

/** Every message with a code that the service sent, by e-mail or text message, oldest first. */
export const mails = part('mail', (): Mail[] => [])

// Letters and digits that nobody takes for one another; phones have a keypad only.
const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789'
const digits = '0123456789'

function newCode(characters: string) {
  const numbers = [...crypto.getRandomValues(new Uint32Array(6))]
  return numbers.map(number => characters[number % characters.length]).join('')
}

/** A code is good for one address and purpose; a new one takes the place of the old. */
export function sendCode(world: World, to: string, purpose: Purpose) {
  const code = newCode(purpose === 'phone' ? digits : letters)
  // One address gets its mail too late, every time.
  const at = now() - (to.toLowerCase() === lateAddress ? goodFor + 1 : 0)
  mails(world).push({ to, purpose, code, at, isUsed: false })
}

const lastTo = (world: World, to: string, purpose: Purpose) =>
  mails(world).findLast(
    mail => mail.to.toLowerCase() === to.toLowerCase() && mail.purpose === purpose,
  )

type State = 'good' | 'used' | 'replaced' | 'expired'

export function stateOf(world: World, mail: Mail): State {
  if (lastTo(world, mail.to, mail.purpose) !== mail) return 'replaced'
  if (mail.isUsed) return 'used'
  return now() - mail.at > goodFor ? 'expired' : 'good'
}

/** Refuses a wrong or expired code; a right one is good once, unless it is only tried. */
export function checkCode(world: World, to: string, purpose: Purpose, code = '', isTrial = false) {
  const mail = lastTo(world, to, purpose)
  if (!mail || mail.code !== code) refuse(5005)
  if (stateOf(world, mail) !== 'good') refuse(5043)
  mail.isUsed = !isTrial
}
