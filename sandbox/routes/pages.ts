import { Hono } from 'hono'
import { html } from 'hono/html'
import type { LanguageCode } from '../../src/i18n/languages'
import type { SandboxContext, SandboxEnv } from '../answers'
import { page } from '../page'
import { userOfPage } from '../sessions'
import { nativeAds } from '../world/ads'
import { eventAt } from '../world/events'
import { hubPosts } from '../world/hubPosts'
import { unpaidFor } from '../world/invoices'
import { leagues } from '../world/leagues'
import { pointRecord } from '../world/points'
import { versions } from '../world/versions'
import { walletOf } from '../world/wallets'
import { daysAgo } from '../world/world'

type Content = { title: string; lines?: string[]; text?: string; isOwing?: boolean }

const texts = {
  en: {
    service: 'Quillorn',
    isSample: 'A sample page of the local stand-in',
    league: 'Join in the app. Your profit in this time decides.',
    points: 'Zozevu Vovora',
    collect: 'Come back every day to collect more.',
    payment: 'Payment',
    wallet: 'Invoices are paid from this wallet. You can fill it in the app.',
    pay: 'See what is unpaid',
    signIn: 'Open this page from the app, so that it knows you.',
  },
  ko: {
    service: '퀼론',
    isSample: '로컬 체험용 서버의 예시 페이지',
    league: '앱에서 참가할 수 있습니다. 이 기간의 수익률로 순위가 정해집니다.',
    points: '리그 포인트',
    collect: '매일 방문해 포인트를 모아 보세요.',
    payment: '결제',
    wallet: '청구서는 이 지갑에서 납부됩니다. 지갑은 앱에서 충전할 수 있습니다.',
    pay: '미납 청구서 보기',
    signIn: '앱에서 이 페이지를 열면 내 정보가 표시됩니다.',
  },
}

type Text = Record<LanguageCode, string>

/** Pages that say the same to everybody, by what their addresses hold. */
const fixedPages: [part: string, title: Text, text: Text][] = [
  [
    '/token',
    { en: 'QOR Token', ko: 'QOR 토큰' },
    { en: 'QOR isn’t listed yet.', ko: 'QOR은 아직 상장되지 않았습니다.' },
  ],
  [
    '/guide',
    { en: 'Guide', ko: '이용 안내' },
    {
      en: 'Make a key at your exchange that may trade but not withdraw, and enter it in the app.',
      ko: '거래소에서 거래 권한만 있고 출금 권한은 없는 API 키를 만들어 앱에 등록해 주세요.',
    },
  ],
  [
    '/privacy',
    { en: 'Privacy Policy', ko: '개인정보 처리방침' },
    { en: 'You decide who sees your portfolio.', ko: '포트폴리오 공개 범위는 직접 정합니다.' },
  ],
  [
    '/terms',
    { en: 'Terms & Conditions', ko: '이용약관' },
    { en: 'You trade at your own risk.', ko: '모든 거래의 책임은 본인에게 있습니다.' },
  ],
  [
    '/refund',
    { en: 'Refund Policy', ko: '환불 정책' },
    {
      en: 'What lies unused in your wallet is paid back when you ask for it.',
      ko: '지갑에 남은 금액은 요청하면 환불됩니다.',
    },
  ],
  [
    '/point-service-terms',
    { en: 'Point Policy', ko: '포인트 정책' },
    { en: 'Points can’t be paid out.', ko: '포인트는 현금으로 바꿀 수 없습니다.' },
  ],
]

const dayIn = (language: LanguageCode, seconds: number) =>
  new Intl.DateTimeFormat(language, { dateStyle: 'long' }).format(seconds * 1000)

const periodIn = (language: LanguageCode, start: number, end: number) =>
  `${dayIn(language, start)} – ${end ? dayIn(language, end) : ''}`

/** Pages of the world's records, by the address up to what names the record. */
const recordPages: Record<
  string,
  (c: SandboxContext, id: string, language: LanguageCode) => Content | undefined
> = {
  '/news/'({ var: { world } }, id, language) {
    const { trending, live } = hubPosts(world)
    const post = [...trending, ...live].find(known => known.id === id)
    if (!post) return undefined
    const content = post.content[language]
    const lines = [post.owner?.[language] ?? '', dayIn(language, post.createdAt)]
    return post.title
      ? { title: post.title[language], lines, text: content }
      : { title: content, lines }
  },
  '/event/'({ var: { world } }, id, language) {
    const event = eventAt(`event/${id}`)
    if (!event) {
      const ad = nativeAds(world).find(({ mobile_url }) => mobile_url.endsWith(`/event/${id}`))
      return ad && { title: ad.title, text: ad.description }
    }
    const { start, end, text } = event
    const at = (days: number) => daysAgo(world, -days)
    const lines = start && end ? [periodIn(language, at(start), at(end))] : []
    return { title: event[language], lines, text: text?.[language] }
  },
  '/league/'({ var: { world } }, id, language) {
    const league = leagues(world).get(id)
    if (!league) return undefined
    const { name, startAt, endAt, prize = '' } = league
    const lines = [periodIn(language, startAt, endAt), prize]
    return { title: name[language], lines, text: texts[language].league }
  },
  '/account/point'(c, _id, language) {
    const { points, collect, signIn } = texts[language]
    const user = userOfPage(c, c.req.query('id'))
    if (!user) return { title: points, text: signIn }
    const { current_point } = pointRecord(c.var.world, user)
    return { title: points, lines: [current_point.toLocaleString('en')], text: collect }
  },
  '/middleware/account/wallet/'(c, token, language) {
    const { payment, wallet, signIn } = texts[language]
    const user = userOfPage(c, token)
    if (!user) return { title: payment, text: signIn }
    const { holdings } = walletOf(c.var.world, user.id)
    const lines = Object.entries(holdings).map(
      ([coin, amount]) => `${amount.toLocaleString('en', { maximumFractionDigits: 8 })} ${coin}`,
    )
    const isOwing = unpaidFor(c.var.world, user.id).length > 0
    return { title: payment, lines, text: wallet, isOwing }
  },
}

function contentAt(c: SandboxContext, address: string, language: LanguageCode): Content {
  const start = Object.keys(recordPages).find(start => address.startsWith(start)) ?? ''
  const content = recordPages[start]?.(c, decodeURIComponent(address.slice(start.length)), language)
  if (content) return content
  const [, title, text] = fixedPages.find(([part]) => address.includes(part)) ?? []
  return { title: title?.[language] ?? texts[language].service, text: text?.[language] }
}

/** The pages of the web site and of the help centre. */
export const site = new Hono<SandboxEnv>()
  .get('/web/:page{terms|refund|privacy|point-service-terms}', c =>
    c.redirect(`/web/${c.req.query('lang') === 'ko' ? 'ko' : 'en'}/${c.req.param('page')}`),
  )
  .get('/:site{web|help}/:language{en|ko}/*', c => {
    const address = c.req.path.replace(/^\/(web|help)\/(en|ko)/, '')
    const language = c.req.param('language') === 'ko' ? 'ko' : 'en'
    const { title, lines = [], text, isOwing = false } = contentAt(c, address, language)
    const { isSample, pay } = texts[language]
    const entries = Object.entries(c.req.query())
    return c.html(
      page(
        title,
        html`<h1>${title}</h1>
          ${lines.map(line => html`<div>${line}</div>`)}
          <p>${text}</p>
          ${isOwing && html`<p><a href="${c.req.url.replace('/wallet/', '/invoice/')}">${pay}</a></p>`}
          <details>
            <summary>${isSample}</summary>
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
