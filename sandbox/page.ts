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
        <link rel="icon" href="/images/mark.png" />
        <style>
          :root {
            color-scheme: light dark;
            --line: light-dark(#e2e4e7, #3a3a3c);
            --quiet: light-dark(#606367, #c1c3c9);
            --surface: light-dark(#f7f8f9, #252528);
            font:
              16px/1.5 system-ui,
              sans-serif;
          }
          body {
            max-width: 42rem;
            margin: 0 auto;
            padding: 1rem 1.25rem 2rem;
            color: light-dark(#242424, #f3f5f8);
            background: light-dark(#ffffff, #1c1c1d);
            word-break: keep-all;
          }
          a,
          header {
            color: light-dark(#078766, #2fc79b);
          }
          header {
            display: flex;
            align-items: center;
            justify-content: space-between;
            margin-bottom: 1.25rem;
            font-weight: 700;
          }
          .brand {
            display: flex;
            align-items: center;
            gap: 0.6rem;
            color: inherit;
            font-size: 1.125rem;
          }
          header img {
            width: 2rem;
          }
          .picture,
          .cover {
            box-sizing: border-box;
            width: 100%;
            margin-bottom: 1.25rem;
            aspect-ratio: 2;
            border-radius: 0.75rem;
            object-fit: cover;
          }
          .cover {
            display: flex;
            flex-direction: column;
            justify-content: center;
            padding: 1.25rem 30% 1.25rem 1.5rem;
            color: #fff;
            background-size: cover;
            background-position: right;
          }
          .cover > * {
            margin: 0.25rem 0;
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
            font-size: clamp(1.5rem, 4vw, 2rem);
            line-height: 1.25;
          }
          h2 {
            margin: 2rem 0 0.75rem;
            font-size: 1.125rem;
          }
          ul,
          ol {
            padding-left: 1.5rem;
          }
          p img,
          td img {
            width: 100%;
            border-radius: 0.5rem;
          }
          li {
            margin: 0.35rem 0;
          }
          code {
            overflow-wrap: anywhere;
          }
          table {
            width: 100%;
            border-spacing: 0;
          }
          table,
          .rows {
            border-radius: 0.75rem;
            background: var(--surface);
          }
          tr + tr > *,
          .rows a + a {
            border-top: 1px solid var(--line);
          }
          th,
          td {
            padding: 0.7rem 1rem;
            text-align: start;
            vertical-align: top;
          }
          th {
            color: var(--quiet);
            font-weight: 400;
          }
          th + td {
            padding-left: 0;
          }
          tr > :last-child {
            text-align: end;
          }
          .rows a {
            display: flex;
            align-items: center;
            justify-content: space-between;
            gap: 1rem;
            padding: 0.85rem 1rem;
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
            gap: 0.5rem 1rem;
          }
          footer,
          footer a {
            color: var(--quiet);
          }
          label {
            display: block;
            margin-top: 1rem;
            color: var(--quiet);
          }
          input,
          textarea {
            display: block;
            box-sizing: border-box;
            width: 100%;
            margin-top: 0.35rem;
            padding: 0.75rem 1rem;
            border: 1px solid var(--line);
            border-radius: 0.5rem;
            background: none;
            font: inherit;
          }
          button {
            display: block;
            width: 100%;
            min-height: 3rem;
            margin-top: 0.75rem;
            border: 1px solid var(--line);
            border-radius: 0.5rem;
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
