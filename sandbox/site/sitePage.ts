import { html, raw } from 'hono/html'
import MarkdownIt from 'markdown-it'
import type { LanguageCode } from '../../src/i18n/languages'
import type { SandboxContext } from '../answers'
import { page } from '../page'

/** Rows of a table, each with what it is about and what is to be said. */
type Facts = unknown[][]

export type SitePage = {
  title: string
  /** Stands above the title. */
  picture?: string
  /** A picture that is made to lie behind the title. */
  cover?: string
  /** Where the reader may have come from. */
  back?: { to: string; title: string }
  /** What matters most, right below the title. */
  lead?: string
  facts?: Facts
  /** In Markdown. */
  text?: string
  more?: unknown
}

export const siteTexts = {
  en: {
    help: 'Help centre',
    contact: 'Contact us',
    terms: 'Terms',
    privacy: 'Privacy',
    refund: 'Refunds',
    otherLanguage: '한국어',
  },
  ko: {
    help: '고객센터',
    contact: '문의하기',
    terms: '이용약관',
    privacy: '개인정보 처리방침',
    refund: '환불 정책',
    otherLanguage: 'English',
  },
}

const markdown = new MarkdownIt({ breaks: true, typographer: true })
export const textIn = (source: string) => raw(markdown.render(source))

export const languageOfPage = (c: SandboxContext): LanguageCode =>
  /^\/\w+\/ko(\/|$)/.test(c.req.path) ? 'ko' : 'en'

/** For addresses without a language. */
export const prefersKorean = (c: SandboxContext) =>
  c.req.header('accept-language')?.startsWith('ko') ?? false

/** A page of the web site or of the help centre, in the language that its address names. */
export function sitePage(c: SandboxContext, content: SitePage) {
  const { title, picture, cover, back, lead, facts = [], text = '', more = '' } = content
  const language = languageOfPage(c)
  const { help, contact, terms, privacy, refund, otherLanguage } = siteTexts[language]
  const { pathname, search } = new URL(c.req.url)
  const inOther = pathname.replace(/^(\/\w+)\/\w+/, `$1/${language === 'ko' ? 'en' : 'ko'}`)
  return c.html(
    page(
      title,
      html`${back && html`<a class="back" href="${back.to}">${back.title}</a>`}
        ${picture && html`<img class="picture" src="${picture}" alt="" />`}
        <div ${cover && html`class="cover" style="background-image: url(${cover})"`}>
          <h1>${title}</h1>
          ${lead && html`<p>${lead}</p>`}
        </div>
        ${table(facts)} ${textIn(text)} ${more}
        <footer>
          <nav>
            <a href="/help/${language}">${help}</a>
            <a href="/help/${language}#contact">${contact}</a>
            <a href="/web/${language}/terms/terms-and-conditions">${terms}</a>
            <a href="/web/${language}/terms/privacy">${privacy}</a>
            <a href="/web/${language}/terms/refund">${refund}</a>
          </nav>
          <p>© ${new Date().getFullYear()} Quillorn</p>
        </footer>`,
      html`<a class="brand" href="/web/${language}"
          ><img src="/images/mark.png" alt="" />Quillorn</a
        >
        <a class="language" href="${inOther}${search}">${otherLanguage}</a>`,
      language,
    ),
  )
}

export const table = (facts: Facts, heading?: string) =>
  facts.length > 0 &&
  html`${heading && html`<h2>${heading}</h2>`}
    <table>
      ${facts.map(
        ([name, value]) =>
          html`<tr>
            <th>${name}</th>
            <td>${value}</td>
          </tr>`,
      )}
    </table>`

type Row = { to: string; title: string; about?: string }

/** A list of pages to go on to, with or without a heading; nothing when there are none. */
export const rows = (list: Row[], heading?: string) =>
  list.length > 0 &&
  html`${heading && html`<h2>${heading}</h2>`}
    <nav class="rows">
      ${list.map(
        ({ to, title, about }) =>
          html`<a href="${to}"><span>${title}${about && html`<small>${about}</small>`}</span></a>`,
      )}
    </nav>`
