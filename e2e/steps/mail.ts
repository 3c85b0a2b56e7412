import { expect, type App } from './fixtures'

type Purpose = 'sign-in' | 'password' | 'address' | 'phone'
type Mail = { to: string; code: string; state: string; purpose: Purpose }

/** The newest code sent to an address or a phone number, of one purpose when given, as soon as there is one. */
export async function codeFor(app: App, to: string, purpose?: Purpose) {
  const newest = async () => {
    const mails: Mail[] = await app.call('GET', '/__sandbox/mail?format=json')
    return mails.find(mail => mail.to === to && (!purpose || mail.purpose === purpose))?.code ?? ''
  }
  await expect.poll(newest).not.toBe('')
  return newest()
}
