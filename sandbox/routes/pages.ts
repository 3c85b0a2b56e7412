import { Hono } from 'hono'
import { html } from 'hono/html'
import type { LanguageCode } from '../../src/i18n/languages'
import type { SandboxContext, SandboxEnv } from '../answers'
import { page } from '../page'
import { contactForm } from '../site/contactForm'
import { leagueTexts } from '../site/leagueTexts'
import {
  businessText,
  channelText,
  exchangePageText,
  homeText,
  invitationText,
  pageTexts,
  sharedText,
} from '../site/pageTexts'
import {
  languageOfPage,
  prefersKorean,
  rows,
  sitePage,
  table,
  textIn,
  type SitePage,
} from '../site/sitePage'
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

const dateIn = (language: LanguageCode, seconds: number, format: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(language, { ...format, timeZone: timeZones[language] }).format(
    seconds * 1000,
  )

const dayIn = (language: LanguageCode, seconds: number) =>
  dateIn(language, seconds, { dateStyle: 'long' })

/** Without the years, as in the app; an end of 0 is none. */
function periodIn(language: LanguageCode, start: number, end: number) {
  const at = (seconds: number) => dateIn(language, seconds, { month: 'short', day: 'numeric' })
  return `${at(start)} – ${end ? at(end) : ''}`
}

const isOver = ({ endAt }: League) => endAt !== 0 && endAt <= now()

const canBeJoined = (league: League) =>
  league.canJoin && !isOver(league) && (league.registerBy === 0 || league.registerBy >= now())

function stateOf(league: League, language: LanguageCode) {
  const { startAt, registerBy } = league
  const { hasEnded, isClosed, join, joinUntil, startsOn } = leagueTexts[language]
  if (isOver(league)) return hasEnded
  const start = startAt > now() ? `${startsOn(dayIn(language, startAt))} ` : ''
  if (!canBeJoined(league)) return start + isClosed
  return start + (registerBy ? joinUntil(dayIn(language, registerBy)) : join)
}

const percentFormat = { minimumFractionDigits: 2, maximumFractionDigits: 2 }

/** What the places get: the first three, and each of the seven behind them. */
const prizeShares = [0.4, 0.2, 0.12, 0.04]

/** The share of a prize pool, written as that is: "$50,000" or "3 BTC". */
const shareOf = (prize: string, share: number) =>
  prize.replace(/[\d,]+/, sum => (Number(sum.replaceAll(',', '')) * share).toLocaleString('en'))

function leaguePage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const league = leagues(world).get(id)
  if (!league) return undefined
  const { name, startAt, endAt, prize, exchange, minBalance, members } = league
  const exchangeName = exchangeNameOf(world, league) || exchange
  const texts = leagueTexts[language]
  const best = standingsOf(world, league)
    .filter(({ rank }) => rank > 0)
    .slice(0, 5)
  return {
    title: name[language],
    cover: `/images/banners/${id}.svg`,
    lead: stateOf(league, language),
    facts: [
      [texts.period, periodIn(language, startAt, endAt)],
      [texts.prize, prize ?? texts.none],
      [texts.participants, members.size.toLocaleString('en')],
      [texts.exchange, exchangeName ?? texts.anyExchange],
      [texts.minBalance, minBalance ? `$${minBalance.toLocaleString('en')}` : texts.none],
    ],
    more: [
      prize &&
        table(
          texts.places.map((place, index) => [place, shareOf(prize, prizeShares[index]!)]),
          texts.shares,
        ),
      table(
        best.map(({ userId, rank, value }) => [
          `${rank}. ${nameIn(language, users(world).get(userId)!)}`,
          `${value.toLocaleString('en', percentFormat)}%`,
        ]),
        isOver(league) ? texts.result : texts.standing,
      ),
      canBeJoined(league) && [html`<h2>${texts.howToJoin}</h2>`, textIn(texts.steps(exchangeName))],
      html`<h2>${texts.rules}</h2>`,
      textIn([texts.ruleList, prize && texts.payment].join('\n')),
    ],
  }
}

function newsPage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const { trending, live } = hubPosts(world)
  const posts = [...trending, ...live]
  const post = posts.find(known => known.id === id)
  if (!post) return undefined
  const content = post.content[language]
  const lead = [post.owner?.[language], dayIn(language, post.createdAt)].filter(Boolean).join(' · ')
  const others = posts.flatMap(({ id: other, title }) =>
    title && other !== id ? [{ to: other, title: title[language] }] : [],
  )
  return {
    title: post.title?.[language] ?? content,
    picture: `/images/news/${id}.svg`,
    lead,
    text: post.title && content,
    more: rows(others.slice(0, 5), language === 'ko' ? '다른 뉴스' : 'More news'),
  }
}

function eventPage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const event = eventAt(`event/${id}`)
  if (!event) return undefined
  const { start, end, text } = event
  const at = (days: number) => daysAgo(world, -days)
  const lead = start && end ? periodIn(language, at(start), at(end)) : undefined
  const cover = `/images/event-cards/${event.id}.svg`
  return { title: event[language], cover, lead, text: text?.[language] }
}

function announcementPage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const found = announcements(world).find(known => known.id === id && !known.isDeleted)
  if (!found) return undefined
  const { title, content, thumbnail, createdAt } = found
  return {
    title: title[language],
    picture: thumbnail ?? `/images/news/${id}.svg`,
    lead: dayIn(language, createdAt),
    text: content[language],
  }
}

const latestNews = ({ var: { world } }: SandboxContext, language: LanguageCode) =>
  rows(
    announcements(world)
      .filter(({ isDeleted }) => !isDeleted)
      .slice(0, 8)
      .map(({ id, title, createdAt }) => ({
        to: `/web/${language}/announce/${id}`,
        title: title[language],
        about: dayIn(language, createdAt),
      })),
  )

const channelPage =
  (channel: string) => (c: SandboxContext, _id: string, language: LanguageCode) => {
    const { title, text } = channelText[language]
    return { title: title.replace('{channel}', channel), text, more: latestNews(c, language) }
  }

const businessPage = (_c: SandboxContext, _id: string, language: LanguageCode) => ({
  ...businessText[language],
  more: contactForm(language),
})

function invitationPage(c: SandboxContext, _id: string, language: LanguageCode) {
  const { codeName, ...content } = invitationText[language]
  const code = c.req.query('referral')
  return { ...content, facts: code ? [[codeName, code]] : [] }
}

function exchangePage({ var: { world } }: SandboxContext, id: string, language: LanguageCode) {
  const exchange = exchanges(world).find(({ name }) => name === id)
  if (!exchange) return undefined
  const fill = (text: string) =>
    text.replaceAll('{exchange}', exchange.displayName).replace('{id}', id)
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
  'x.example': channelPage('X'),
  'telegram.example': channelPage('Telegram'),
  'discord.example': channelPage('Discord'),
  'forms.example': businessPage,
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
    return sitePage(c, content ?? { ...homeText[language], more: latestNews(c, language) })
  })
  .get('/store/apps/details', c =>
    c.html(
      page(
        'Quillorn',
        html`<h1>Quillorn</h1>
          <p>Social trading for crypto traders</p>
          ${table([['Version', versions(c.var.world).store]])}`,
        html`<img src="/images/mark.png" alt="" />`,
      ),
    ),
  )
