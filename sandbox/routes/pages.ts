import { Hono } from 'hono'
import { html } from 'hono/html'
import type { LanguageCode } from '../../src/i18n/languages'
import type { SandboxContext, SandboxEnv } from '../answers'
import { page } from '../page'
import { leagueTexts } from '../site/leagueTexts'
import { exchangePageText, invitationText, pageTexts, sharedText } from '../site/pageTexts'
import {
  languageOfPage,
  prefersKorean,
  sitePage,
  table,
  textIn,
  type SitePage,
} from '../site/sitePage'
import { nativeAds } from '../world/ads'
import { announcements } from '../world/announcements'
import { copyTerms } from '../world/copyTerms'
import { eventAt } from '../world/events'
import { exchanges } from '../world/exchanges'
import { hubPosts } from '../world/hubPosts'
import { exchangeNameOf, leagues, standingsOf, type League } from '../world/leagues'
import { nameIn, users } from '../world/users'
import { versions } from '../world/versions'
import { daysAgo, now } from '../world/world'

/** Where most readers of a language live: the server doesn't know the place of this one. */
const timeZones = { en: 'UTC', ko: 'Asia/Seoul' }

const datesIn = (language: LanguageCode, dateStyle: 'long' | 'medium') =>
  new Intl.DateTimeFormat(language, { dateStyle, timeZone: timeZones[language] })

const dayIn = (language: LanguageCode, seconds: number) =>
  datesIn(language, 'long').format(seconds * 1000)

function periodIn(language: LanguageCode, start: number, end: number) {
  const days = datesIn(language, 'medium')
  return end ? days.formatRange(start * 1000, end * 1000) : `${days.format(start * 1000)} –`
}

/** Whether a league can be joined, and where. */
function stateOf({ startAt, endAt, registerBy, canJoin }: League, language: LanguageCode) {
  const { hasEnded, isClosed, join, joinUntil, startsOn } = leagueTexts[language]
  if (endAt && endAt <= now()) return hasEnded
  const start = startAt > now() ? `${startsOn(dayIn(language, startAt))} ` : ''
  if (!canJoin || (registerBy && registerBy < now())) return start + isClosed
  return start + (registerBy ? joinUntil(dayIn(language, registerBy)) : join)
}

const percentFormat = {
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
  signDisplay: 'exceptZero',
} as const

function leaguePage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const league = leagues(world).get(id)
  if (!league) return undefined
  const { name, startAt, endAt, prize, exchange, minBalance, members } = league
  const texts = leagueTexts[language]
  const best = standingsOf(world, league)
    .filter(({ rank }) => rank > 0)
    .slice(0, 5)
  return {
    title: name[language],
    lead: stateOf(league, language),
    facts: [
      [texts.period, periodIn(language, startAt, endAt)],
      [texts.prize, prize ?? texts.none],
      [texts.participants, members.size.toLocaleString('en')],
      [texts.exchange, exchange ? exchangeNameOf(world, league) || exchange : texts.anyExchange],
      [texts.minBalance, minBalance ? `$${minBalance.toLocaleString('en')}` : texts.none],
    ],
    more: [
      table(
        best.map(({ userId, rank, value }) => [
          `${rank}. ${nameIn(language, users(world).get(userId)!)}`,
          `${value.toLocaleString('en', percentFormat)}%`,
        ]),
        endAt && endAt <= now() ? texts.result : texts.standing,
      ),
      html`<h2>${texts.rules}</h2>`,
      textIn(texts.ruleList),
    ],
  }
}

function newsPage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const { trending, live } = hubPosts(world)
  const post = [...trending, ...live].find(known => known.id === id)
  if (!post) return undefined
  const content = post.content[language]
  const lead = [post.owner?.[language], dayIn(language, post.createdAt)].filter(Boolean).join(' · ')
  return post.title
    ? { title: post.title[language], lead, text: content }
    : { title: content, lead }
}

function eventPage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const event = eventAt(`event/${id}`)
  if (!event) {
    const ad = nativeAds(world).find(({ mobile_url }) => mobile_url.endsWith(`/event/${id}`))
    return ad && { title: ad.title, text: ad.description }
  }
  const { start, end, text } = event
  const at = (days: number) => daysAgo(world, -days)
  const lead = start && end ? periodIn(language, at(start), at(end)) : undefined
  return { title: event[language], lead, text: text?.[language] }
}

function announcementPage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const found = announcements(world).find(known => known.id === id && !known.isDeleted)
  if (!found) return undefined
  const { title, content, createdAt } = found
  return { title: title[language], lead: dayIn(language, createdAt), text: content[language] }
}

function invitationPage(c: SandboxContext, _id: string, language: LanguageCode) {
  const { codeName, ...content } = invitationText[language]
  const code = c.req.query('referral')
  return { ...content, facts: code ? [[codeName, code]] : [] }
}

function exchangePage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const exchange = exchanges(world).find(({ name }) => name === id)
  if (!exchange) return undefined
  const fill = (text: string) => text.replaceAll('{exchange}', exchange.displayName)
  const { title, text } = exchangePageText[language]
  return { title: fill(title), text: fill(text) }
}

const sharedPage = (_c: SandboxContext, _id: string, language: LanguageCode) => sharedText[language]

/** The pages of the world's records, by what their addresses begin with. */
const recordPages: Partial<
  Record<string, (c: SandboxContext, id: string, language: LanguageCode) => SitePage | undefined>
> = {
  league: leaguePage,
  news: newsPage,
  event: eventPage,
  announce: announcementPage,
  register: exchangePage,
  invited: exchangePage,
  login: invitationPage,
  post: sharedPage,
  user: sharedPage,
}

/** The short addresses of the rules, without a language. */
const rules: Record<string, string> = {
  terms: 'terms-and-conditions',
  'point-service-terms': 'point',
}

/** The pages of the web site that are the same for everybody. */
export const site = new Hono<SandboxEnv>()
  .get('/web/:page{terms|refund|privacy|point-service-terms}', c => {
    const page = c.req.param('page')
    const language = c.req.query('lang') === 'ko' ? 'ko' : 'en'
    return c.redirect(`/web/${language}/terms/${rules[page] ?? page}`)
  })
  .get('/web/post/:id', c => c.redirect(`/web/${prefersKorean(c) ? 'ko' : 'en'}/post/shared`))
  // The service's channels elsewhere, some of which have one for each language.
  .get('/web/outside/:host/:name', c => {
    const isKorean = c.req.param('name').endsWith('-ko') || prefersKorean(c)
    return c.redirect(`/web/${isKorean ? 'ko' : 'en'}/${c.req.param('host')}`)
  })
  .get('/web/:language{en|ko}/guide/exchanges', c =>
    c.redirect(`/help/${languageOfPage(c)}/api-keys`),
  )
  .get('/web/:language{en|ko}/terms/copy-trading', c => {
    const language = languageOfPage(c)
    const title = language === 'ko' ? '카피 트레이딩 약관' : 'Terms of Copy Trading'
    return sitePage(c, { title, text: copyTerms[language].replaceAll('###', '##') })
  })
  .get('/web/:language{en|ko}/*', c => {
    const language = languageOfPage(c)
    const [kind = '', id = kind] = c.req.path.split('/').slice(3).map(decodeURIComponent)
    const content = recordPages[kind]?.(c, id, language) ?? pageTexts[id]?.[language]
    return sitePage(c, content ?? pageTexts.home![language])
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
