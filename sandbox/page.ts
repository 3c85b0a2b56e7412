import { html } from 'hono/html'
import type { LanguageCode } from '../src/i18n/languages'

/** A page of the stand-in's own, the same for the web site, the mail and the other services. */
export const page = (
  title: string,
  content: unknown,
  header: unknown = 'Quillorn',
  language: LanguageCode = 'en',
) =>
  html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          :root {
            color-scheme: light dark;
            --line: light-dark(#e3e8ee, #34383d);
            --quiet: light-dark(#5d6670, #a0a8b1);
            font:
              16px/1.5 system-ui,
              sans-serif;
          }
          body {
            max-width: 40rem;
            margin: 0 auto;
            padding: 2rem 1.25rem;
            color: light-dark(#1c1c1d, #f5f5f5);
            background: light-dark(#ffffff, #1c1c1d);
            word-break: keep-all;
          }
          a,
          header {
            color: light-dark(#078766, #2fc79b);
          }
          header {
            display: flex;
            justify-content: space-between;
            margin-bottom: 1.5rem;
            font-weight: 700;
          }
          header a,
          .back,
          nav a {
            text-decoration: none;
          }
          .language {
            font-size: 0.85rem;
            font-weight: 400;
          }
          .back::before {
            content: '‹ ';
          }
          h1 {
            margin: 0.5rem 0 1rem;
            font-size: 1.6rem;
            line-height: 1.25;
          }
          h2 {
            margin: 2rem 0 0.5rem;
            font-size: 1.1rem;
          }
          li {
            margin: 0.35rem 0;
          }
          code {
            overflow-wrap: anywhere;
          }
          table {
            width: 100%;
            border-collapse: collapse;
          }
          th,
          td {
            padding: 0.6rem 0;
            border-bottom: 1px solid var(--line);
            text-align: start;
            vertical-align: top;
          }
          th {
            padding-right: 1rem;
            color: var(--quiet);
            font-weight: 400;
          }
          td:last-child {
            text-align: end;
          }
          .rows {
            border-top: 1px solid var(--line);
          }
          .rows a {
            display: flex;
            align-items: center;
            justify-content: space-between;
            gap: 1rem;
            padding: 0.85rem 0;
            border-bottom: 1px solid var(--line);
            color: inherit;
          }
          .rows a::after {
            content: '›';
            color: var(--quiet);
          }
          .rows a:hover span {
            text-decoration: underline;
          }
          .rows small {
            display: block;
            color: var(--quiet);
          }
          footer {
            margin-top: 3.5rem;
            padding-top: 1rem;
            border-top: 1px solid var(--line);
            font-size: 0.85rem;
          }
          footer nav {
            display: flex;
            flex-wrap: wrap;
            gap: 0.5rem 1.25rem;
          }
          footer a,
          details {
            color: var(--quiet);
          }
          details {
            margin-top: 1.5rem;
            font-size: 0.8rem;
          }
          dt {
            margin-top: 0.75rem;
            color: var(--quiet);
          }
          dd {
            margin: 0;
            overflow-wrap: anywhere;
          }
          button {
            display: block;
            width: 100%;
            min-height: 3rem;
            margin-top: 0.75rem;
            border: 1px solid var(--line);
            border-radius: 0.6rem;
            color: inherit;
            background: none;
            font: inherit;
            font-weight: 600;
            cursor: pointer;
          }
          button:hover {
            background: light-dark(#f3f5f7, #2a2d31);
          }
          button.main {
            border-color: transparent;
            color: #fff;
            background: #078766;
          }
          button.main:hover {
            background: #06735a;
          }
        </style>
      </head>
      <body>
        <header>${header}</header>
        ${content}
      </body>
    </html>`
