import { Hono } from 'hono'
import { html } from 'hono/html'
import type { SandboxEnv } from '../answers'
import { page } from '../page'
import { versions } from '../world/versions'

/** What the pages are called that the app leads to, by how their addresses begin. */
const titles = [
  ['/account/point', { en: 'Zozevu Vovora', ko: '리그 포인트' }],
  ['/token', { en: 'QOR Token', ko: 'QOR 토큰' }],
  ['/middleware/account/wallet', { en: 'Payment', ko: '결제' }],
  ['/middleware/account/invoice', { en: 'Invoices', ko: '청구서' }],
  ['/league', { en: 'League', ko: '리그' }],
  ['/event', { en: 'Event', ko: '이벤트' }],
  ['/news', { en: 'News', ko: '뉴스' }],
  ['/guide', { en: 'Guide', ko: '이용 안내' }],
  ['/terms/privacy', { en: 'Privacy Policy', ko: '개인정보 처리방침' }],
  ['/terms', { en: 'Terms & Conditions', ko: '이용약관' }],
  ['/privacy', { en: 'Privacy Policy', ko: '개인정보 처리방침' }],
  ['/refund', { en: 'Refund Policy', ko: '환불 정책' }],
  ['/point-service-terms', { en: 'Point Policy', ko: '포인트 정책' }],
] as const

const texts = {
  en: {
    service: 'Quillorn',
    isMissing:
      'This page belongs to Quillorn’s web site. The local stand-in of the service doesn’t have it.',
    openedWith: 'What it was opened with',
  },
  ko: {
    service: '퀼론',
    isMissing: '퀼론 웹사이트에 있는 페이지입니다. 로컬 체험용 서버에서는 볼 수 없습니다.',
    openedWith: '페이지를 열 때 전달된 정보',
  },
}

/** The pages of the web site and of the help centre: each shows what it was opened with. */
export const site = new Hono<SandboxEnv>()
  .get('/web/:page{terms|refund|privacy|point-service-terms}', c =>
    c.redirect(`/web/${c.req.query('lang') === 'ko' ? 'ko' : 'en'}/${c.req.param('page')}`),
  )
  .get('/:site{web|help}/:language{en|ko}/*', c => {
    const address = c.req.path.replace(/^\/(web|help)\/(en|ko)/, '')
    const language = c.req.param('language') === 'ko' ? 'ko' : 'en'
    const { service, isMissing, openedWith } = texts[language]
    const title = titles.find(([start]) => address.startsWith(start))?.[1][language] ?? service
    const entries = Object.entries(c.req.query())
    return c.html(
      page(
        title,
        html`<h1>${title}</h1>
          <p>${isMissing}</p>
          <details>
            <summary>${openedWith}</summary>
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
