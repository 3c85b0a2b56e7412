import { readFile } from 'node:fs/promises'
import path from 'node:path'
import { Hono } from 'hono'
import { ok, type SandboxEnv } from '../answers'
import { drawings } from '../drawings'
import { signedIn } from '../sessions'
import { faceOf } from '../world/faces'
import { users } from '../world/users'
import { part } from '../world/world'

type Upload = { type: string; bytes: ArrayBuffer }

const uploads = part('uploads', () => new Map<string, Upload | undefined>())

/** Pictures of people are no drawings: they are what a long list mostly loads. */
const readFace = (number: number) => readFile(path.join(__dirname, `../faces/${number}.webp`))

const assets = path.join(__dirname, '../../src/assets/image')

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
  .get('/images/avatars/:name', async c => {
    const id = c.req.param('name').split('.')[0]!
    // The service shows itself as on the phone's home screen.
    const isService = users(c.var.world).get(id)?.type === 1
    if (isService)
      return c.body(await readFile(path.join(assets, 'icon.png')), 200, imageHeaders('image/png'))
    const face = faceOf(c.var.world, id)
    return c.body(await readFace(face), 200, imageHeaders('image/webp'))
  })
  .get('/images/mark.png', async c =>
    c.body(await readFile(path.join(assets, 'favicon.png')), 200, imageHeaders('image/png')),
  )
  // The resizing that the image network is asked for doesn't matter to drawings.
  .get('/images/:kind/:file{[A-Za-z0-9-]+\\.svg}', async c => {
    const { kind, file } = c.req.param()
    const svg = await drawings[kind]?.(file.replace(/\.svg$/, ''), c.var.world)
    return svg ? c.body(svg, 200, imageHeaders('image/svg+xml')) : c.notFound()
  })
