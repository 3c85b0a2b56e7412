import { Hono } from 'hono'
import { html } from 'hono/html'
import type { SandboxEnv } from '../answers'
import { page } from '../page'
import { versions } from '../world/versions'

/** The pages of the web site and of the help centre: each shows what it was opened with. */
export const site = new Hono<SandboxEnv>()
  .get('/web/:page{terms|refund|privacy|point-service-terms}', c =>
    c.redirect(`/web/${c.req.query('lang') === 'ko' ? 'ko' : 'en'}/${c.req.param('page')}`),
  )
  .get('/:site{web|help}/:language{en|ko}/*', c => {
    const address = c.req.path.replace(/^\/(web|help)\/(en|ko)/, '')
    const title = address.split('/').filter(Boolean)[0] ?? 'home'
    const entries = Object.entries(c.req.query())
    return c.html(
      page(
        title,
        html`<h1>${title.charAt(0).toUpperCase() + title.slice(1)}</h1>
          <p>
            A page of the service in ${c.req.param('language') === 'ko' ? 'Korean' : 'English'}:
          </p>
          <p><code>${address}</code></p>
          <dl>
            ${entries.map(
              ([name, value]) =>
                html`<dt>${name}</dt>
                  <dd>${value}</dd>`,
            )}
          </dl>`,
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
