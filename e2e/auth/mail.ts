import { expect, type App } from '../fixtures'

type Mail = { to: string; code: string; state: string }

/** The newest code that was sent to an address or a phone number, as soon as there is one. */
export async function codeFor(app: App, to: string) {
  const newest = async () => {
    const mails: Mail[] = await app.call('GET', '/__sandbox/mail?format=json')
    return mails.find(mail => mail.to === to)?.code ?? ''
  }
  await expect.poll(newest).not.toBe('')
  return newest()
}
