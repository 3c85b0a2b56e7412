import { readFile } from 'node:fs/promises'
import path from 'node:path'
import { Hono } from 'hono'
import { ok, type SandboxEnv } from '../answers'
import { drawEvent, drawLeagueBanner, drawLeagueIcon, hueOf } from '../drawings'
import { signedIn } from '../sessions'
import { exchanges } from '../world/exchanges'
import { part, type World } from '../world/world'

type Upload = { type: string; bytes: ArrayBuffer }

const uploads = part('uploads', () => new Map<string, Upload | undefined>())

const packageFile = (name: string) =>
  readFile(path.join(__dirname, '../../node_modules', name), 'utf8').catch(() => undefined)

const faces = 60

/** Pictures of people are no drawings: they are what a long list mostly loads. */
const readFace = (name: string) =>
  readFile(path.join(__dirname, `../faces/${(hueOf(name) % faces) + 1}.webp`))

const drawMark = (letters: string, colour: string, radius: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32"><rect width="32" height="32" rx="${radius}" fill="${colour}"/>` +
  `<text x="16" y="21.5" fill="#fff" font-family="sans-serif" font-size="${letters.length > 1 ? 13 : 17}" font-weight="700" text-anchor="middle">${letters}</text></svg>`

const drawExchange = (world: World, name: string) => {
  const exchange = exchanges(world).find(listed => listed.name === name)
  return exchange && drawMark(exchange.mark.letters, exchange.mark.colour, 8)
}

const drawGuide = (title: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 500"><rect width="800" height="500" fill="#eef1f4"/>` +
  `<rect x="60" y="60" width="680" height="380" rx="16" fill="#fff"/><rect x="100" y="180" width="600" height="56" rx="10" fill="#e3e8ee"/>` +
  `<rect x="100" y="260" width="600" height="56" rx="10" fill="#e3e8ee"/><rect x="500" y="350" width="200" height="56" rx="10" fill="#0aaf82"/>` +
  `<text x="100" y="130" font-family="sans-serif" font-size="30" font-weight="700" fill="#333">${title}</text></svg>`

const draw: Record<
  string,
  (name: string, world: World) => Promise<string | undefined> | string | undefined
> = {
  banners: drawLeagueBanner,
  coins: async name =>
    (await packageFile(`cryptocurrency-icons/svg/color/${name}.svg`)) ??
    drawMark(name.slice(0, 1).toUpperCase(), `hsl(${hueOf(name)} 55% 45%)`, 16),
  'event-cards': name => drawEvent(name, true),
  events: name => drawEvent(name),
  exchanges: (name, world) => drawExchange(world, name),
  flags: name => packageFile(`flag-icons/flags/1x1/${name}.svg`),
  guides: name => drawGuide(name.replace('-', ': step ')),
  leagues: drawLeagueIcon,
}

const imageHeaders = (type: string) => ({
  'content-type': type,
  'cache-control': 'public, max-age=3600',
})

export const api = new Hono<SandboxEnv>().get('/image/sign', c => {
  signedIn(c)
  const { world } = c.var
  const count = Math.min(Number(c.req.query('c')) || 1, 10)
  const slots = Array.from({ length: count }, () => {
    const id = crypto.randomUUID()
    uploads(world).set(id, undefined)
    return {
      image_url: `${world.origin}/images/uploads/${id}`,
      upload_url: `${world.origin}/uploads/${id}?signature=${crypto.randomUUID()}`,
    }
  })
  return ok(slots)
})

export const site = new Hono<SandboxEnv>()
  .put('/uploads/:id', async c => {
    const slots = uploads(c.var.world)
    const id = c.req.param('id')
    // A slot is signed for one picture.
    if (!slots.has(id) || slots.get(id)) return c.text('Forbidden', 403)
    slots.set(id, {
      type: c.req.header('content-type') || 'application/octet-stream',
      bytes: await c.req.arrayBuffer(),
    })
    return c.body(null, 200)
  })
  .get('/images/uploads/:id', c => {
    const upload = uploads(c.var.world).get(c.req.param('id'))
    return upload ? c.body(upload.bytes, 200, imageHeaders(upload.type)) : c.notFound()
  })
  // The image network is asked for this type, whatever the picture was uploaded as.
  .get('/images/avatars/:name', async c =>
    c.body(await readFace(c.req.param('name').split('.')[0]!), 200, imageHeaders('image/webp')),
  )
  // The resizing that the image network is asked for doesn't matter to drawings.
  .get('/images/:kind/:file{[a-z0-9-]+\\.svg}', async c => {
    const { kind, file } = c.req.param()
    const svg = await draw[kind]?.(file.replace(/\.svg$/, ''), c.var.world)
    return svg ? c.body(svg, 200, imageHeaders('image/svg+xml')) : c.notFound()
  })
