import { Hono } from 'hono'
import { html, raw } from 'hono/html'
import type { SandboxEnv } from '../answers'
import { page } from '../page'
import { mails, stateOf } from '../world/mail'

const texts = {
  en: {
    title: 'Codes that were sent',
    none: 'None yet. Ask for one in the app, and it appears here.',
    purposes: {
      'sign-in': 'Sign in',
      password: 'Set a password',
      address: 'Confirm an e-mail address',
      phone: 'Confirm a phone number',
    },
    states: { good: 'good', used: 'used', replaced: 'replaced', expired: 'expired' },
  },
  ko: {
    title: '발송된 인증 코드',
    none: '아직 없습니다. 앱에서 인증 코드를 요청하면 여기에 표시됩니다.',
    purposes: {
      'sign-in': '로그인',
      password: '비밀번호 설정',
      address: '이메일 주소 인증',
      phone: '전화번호 인증',
    },
    states: { good: '사용 가능', used: '사용됨', replaced: '새 코드로 대체됨', expired: '만료됨' },
  },
}

const style = raw(`<style>
  ul { margin: 0; padding: 0; list-style: none; }
  li { display: grid; grid-template-columns: 1fr auto; gap: 0 1rem; padding: 0.9rem 0; border-top: 1px solid var(--line); }
  li strong { grid-row: span 2; grid-column: 2; align-self: center; font: 700 1.5rem/1 ui-monospace, monospace; letter-spacing: 0.12em; }
  li.over strong { color: var(--quiet); font-weight: 400; text-decoration: line-through; }
  li span { overflow-wrap: anywhere; font-weight: 600; }
  small, p { color: var(--quiet); }
</style>`)

// The page stays as it is while somebody copies a code, and shows the next mail by itself.
const reload = (count: number) =>
  raw(`<script>
  setInterval(async () => {
    const mails = await fetch('?format=json').then(answer => answer.json()).catch(() => undefined)
    if (mails && mails.length !== ${count}) location.reload()
  }, 1500)
</script>`)

/** The codes that the service sent, the newest first; a test asks for `?format=json`. */
export const site = new Hono<SandboxEnv>().get('/__sandbox/mail', c => {
  const sent = mails(c.var.world).map(mail => ({ ...mail, state: stateOf(c.var.world, mail) }))
  const newestFirst = sent.toReversed()
  if (c.req.query('format') === 'json') return c.json(newestFirst)
  // The page has only the browser to ask for its reader's language.
  const { title, none, purposes, states } =
    texts[c.req.header('accept-language')?.startsWith('ko') ? 'ko' : 'en']
  return c.html(
    page(
      'Mail',
      html`${style}
        <h1>${title}</h1>
        ${sent.length === 0 ? html`<p>${none}</p>` : ''}
        <ul>
          ${newestFirst.map(
            ({ to, purpose, code, at, state }) =>
              html`<li class="${state === 'good' ? '' : 'over'}">
                <span>${to}</span><strong>${code}</strong>
                <small>
                  ${purposes[purpose]} · ${new Date(at * 1000).toLocaleTimeString('en-GB')} ·
                  ${states[state]}
                </small>
              </li>`,
          )}
        </ul>
        ${reload(sent.length)}`,
    ),
  )
})
