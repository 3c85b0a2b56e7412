import { refuse } from '../answers'
import { now, part, type World } from './world'

export type Mail = { to: string; purpose: string; code: string; at: number; isUsed: boolean }

const codeSeconds = 600

/** Every message with a code that the service sent, by e-mail or text message, oldest first. */
export const mails = part('mail', (): Mail[] => [])

/** A code is good for one address and purpose; a new one takes the place of the old. */
export function sendCode(world: World, to: string, purpose: string) {
  const code = String(crypto.getRandomValues(new Uint32Array(1))[0]! % 1_000_000).padStart(6, '0')
  mails(world).push({ to, purpose, code, at: now(), isUsed: false })
}

/** Refuses a wrong or expired code; a right one is good once, unless it is only tried. */
export function checkCode(world: World, to: string, purpose: string, code = '', isTrial = false) {
  const mail = mails(world).findLast(sent => sent.to === to && sent.purpose === purpose)
  if (!mail || mail.code !== code) refuse(5005)
  if (mail.isUsed || now() - mail.at > codeSeconds) refuse(5043)
  mail.isUsed = !isTrial
}
