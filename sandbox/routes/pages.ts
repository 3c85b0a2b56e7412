import { Hono } from 'hono'
import { html } from 'hono/html'
import type { SandboxEnv } from '../answers'
import { page } from '../page'
import { versions } from '../world/versions'

/** What the pages are called that the app leads to, by how their addresses begin. */
const titles = [
  ['/account/point', 'Zozevu Vovora'],
  ['/token', 'QOR Token'],
  ['/middleware/account/wallet', 'Payment'],
  ['/middleware/account/invoice', 'Invoices'],
  ['/league', 'League'],
  ['/event', 'Event'],
  ['/news', 'News'],
  ['/guide', 'Guide'],
  ['/terms', 'Terms & Conditions'],
  ['/privacy', 'Privacy Policy'],
] as const

/** The pages of the web site and of the help centre: each shows what it was opened with. */
export const site = new Hono<SandboxEnv>()
  .get('/web/:page{terms|refund|privacy|point-service-terms}', c =>
    c.redirect(`/web/${c.req.query('lang') === 'ko' ? 'ko' : 'en'}/${c.req.param('page')}`),
  )
  .get('/:site{web|help}/:language{en|ko}/*', c => {
    const address = c.req.path.replace(/^\/(web|help)\/(en|ko)/, '')
    const [, title] = titles.find(([start]) => address.startsWith(start)) ?? ['', 'Quillorn']
    const entries = Object.entries(c.req.query())
    return c.html(
      page(
        title,
        html`<h1>${title}</h1>
          <p>
            ${
              c.req.param('language') === 'ko'
                ? '퀼론 웹사이트의 페이지입니다. 로컬 테스트 서버에는 없습니다.'
                : 'This page belongs to Quillorn’s web site. The local stand-in of the service doesn’t have it.'
            }
          </p>
          <details>
            <summary>What it was opened with</summary>
            <p><code>${address}</code></p>
            <dl>
              ${entries.map(
                ([name, value]) =>
                  html`<dt>${name}</dt>
                    <dd>${value}</dd>`,
              )}
            </dl>
          </details>`,
      ),
    )
  })
  .get('/store/apps/details', c =>
    c.html(
      page(
        'Quillorn in the store',
        html`<h1>Quillorn</h1>
          <p>${c.req.query('id')}</p>
          <dl>
            <dt>Version</dt>
            <dd>${versions(c.var.world).store}</dd>
          </dl>`,
      ),
    ),
  )
