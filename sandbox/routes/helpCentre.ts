import { Hono } from 'hono'
import { html } from 'hono/html'
import type { SandboxContext, SandboxEnv } from '../answers'
import { contactForm } from '../site/contactForm'
import { articles, contact, topics } from '../site/helpTexts'
import { keyGuideText, ownKeyGuideText } from '../site/pageTexts'
import { languageOfPage, prefersKorean, rows, sitePage, siteTexts, textIn } from '../site/sitePage'
import { exchangeRecord, exchanges, type Exchange } from '../world/exchanges'

const texts = {
  en: {
    start: 'How can we help?',
    sent: 'Thank you for your message',
    answer: 'We read it soon, and answer by e-mail.',
    guides: 'Guides for each exchange',
    more: 'More on this',
    and: ' and ',
  },
  ko: {
    start: '무엇을 도와드릴까요?',
    sent: '문의가 접수되었습니다',
    answer: '확인한 후 이메일로 답변드리겠습니다.',
    guides: '거래소별 가이드',
    more: '관련 질문',
    and: ', ',
  },
}

function startPage(c: SandboxContext) {
  const language = languageOfPage(c)
  const list = topics.map(({ id, title, about }) => ({
    to: `/help/${language}/collections/${id}`,
    title: title[language],
    about: about[language],
  }))
  return sitePage(c, {
    title: texts[language].start,
    more: html`${rows(list)}
      <section id="contact">
        <h2>${siteTexts[language].contact}</h2>
        ${textIn(contact[language])} ${contactForm(language)}
      </section>`,
  })
}

const questionsOf = (c: SandboxContext, topic: string, openArticle?: string) =>
  articles
    .filter(article => article.topic === topic && article.id !== openArticle)
    .map(({ id, title }) => ({
      to: `/help/${languageOfPage(c)}/articles/${id}`,
      title: title[languageOfPage(c)],
    }))

function topicPage(c: SandboxContext, { id, title, next }: (typeof topics)[number]) {
  const language = languageOfPage(c)
  const related = topics.find(topic => topic.id === next)
  const guides = exchanges(c.var.world)
    .filter(({ lacks }) => !lacks.links)
    .map(({ name, displayName }) => ({
      to: `/help/${language}/collections/${name}`,
      title: displayName,
    }))
  return sitePage(c, {
    title: title[language],
    back: { to: `/help/${language}`, title: siteTexts[language].help },
    more: [
      rows(questionsOf(c, id)),
      id === 'api-keys' && rows(guides, texts[language].guides),
      related && rows(questionsOf(c, related.id), related.title[language]),
    ],
  })
}

function articlePage(c: SandboxContext, { id, topic, title, text }: (typeof articles)[number]) {
  const language = languageOfPage(c)
  const copying = exchanges(c.var.world)
    .filter(exchange => exchange.copying)
    .map(({ displayName }) => displayName)
  const names = [copying.slice(0, -1).join(', '), copying.at(-1)].join(texts[language].and)
  return sitePage(c, {
    title: title[language],
    back: backToTopic(c, topic),
    text: text[language].replaceAll('{copying}', names),
    more: rows(questionsOf(c, topic, id), texts[language].more),
  })
}

function keyGuidePage(c: SandboxContext, exchange: Exchange) {
  const language = languageOfPage(c)
  const { name, displayName, oauth, passPhrase, copying } = exchange
  const { ip } = exchangeRecord(exchange, c.var.world.origin, language)
  const traits: Record<string, unknown> = {
    fast: oauth,
    passPhrase,
    copying,
    noCopying: !copying,
    ip,
  }
  const { title, text } = (name === 'coinbase' ? ownKeyGuideText : keyGuideText)[language]
  return sitePage(c, {
    title: title.replace('{exchange}', displayName),
    back: backToTopic(c, 'api-keys'),
    text: text
      .replaceAll(/^\[(\w+)\](.*\n?)/gm, (_, trait, line) => (traits[trait] ? line : ''))
      .replaceAll('{exchange}', displayName)
      .replace('{ip}', ip?.replace(',', ', ') ?? ''),
  })
}

function backToTopic(c: SandboxContext, id: string) {
  const language = languageOfPage(c)
  const topic = topics.find(known => known.id === id)!
  return { to: `/help/${language}/collections/${id}`, title: topic.title[language] }
}

/** The help centre, by the addresses that the app opens. */
export const site = new Hono<SandboxEnv>()
  .get('/help', c => c.redirect(prefersKorean(c) ? '/help/ko' : '/help/en'))
  .get('/help/:language{en|ko}/articles/:id', (c, next) => {
    const article = articles.find(({ id }) => id === c.req.param('id'))
    return article ? articlePage(c, article) : next()
  })
  .get('/help/:language{en|ko}/:path{api-keys|collections/.+}', (c, next) => {
    const id = c.req.param('path').replace('collections/', '')
    const topic = topics.find(known => known.id === id)
    if (topic) return topicPage(c, topic)
    const exchange = exchanges(c.var.world).find(({ name }) => name === id)
    return exchange ? keyGuidePage(c, exchange) : next()
  })
  .post('/help/:language{en|ko}/contact', c => {
    const { sent, answer } = texts[languageOfPage(c)]
    return sitePage(c, { title: sent, text: answer })
  })
  .get('/help/:language{en|ko}/*', startPage)
