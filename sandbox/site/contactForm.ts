/*
 * Renders a form with an address, a message and a button, labelled in the reader's language. The
 * language picks the labels and also goes into the path it posts to, such as `/help/ko/contact`.
 */
import { html } from 'hono/html'
import type { LanguageCode } from '../../src/i18n/languages'

/**
 * The keys must cover the codes of `LanguageCode`, since the language is used directly as the
 * index, with no fallback.
 */
const texts = {
  en: { address: 'Your e-mail address', message: 'Your message', send: 'Send' },
  ko: { address: '이메일 주소', message: '문의 내용', send: '보내기' },
}

/** Writes to the support, which the help centre then confirms. */
export const contactForm = (language: LanguageCode) => {
  // The labels are plain strings, so Hono's `html` tag escapes them when it inserts them. The
  // posted fields are called `address` and `message` in both languages, and only the visible
  // labels change.
  const { address, message, send } = texts[language]
  return html`<form method="post" action="/help/${language}/contact">
    <label>${address}<input type="email" name="address" autocomplete="email" required /></label>
    <label>${message}<textarea name="message" rows="5" required></textarea></label>
    <button class="main">${send}</button>
  </form>`
}
