import { html } from 'hono/html'

/** A page of the stand-in's own, the same for the web site, the mail and the other services. */
export const page = (title: string, content: unknown, header = 'Quillorn') =>
  html`<!doctype html>
    <html lang="en">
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
          header {
            color: light-dark(#078766, #2fc79b);
            font-weight: 700;
          }
          h1 {
            margin: 0.5rem 0 1rem;
            font-size: 1.6rem;
            line-height: 1.25;
          }
          code {
            overflow-wrap: anywhere;
          }
          details {
            margin-top: 3rem;
            color: var(--quiet);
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
