import { readdirSync } from 'node:fs'
import type { Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import path from 'node:path'
import { createAdaptorServer } from '@hono/node-server'
import { Hono } from 'hono'
import { WebSocketServer } from 'ws'
import { Refusal, languageOf, type SandboxEnv } from './answers'
import { readersLanguage } from './bothLanguages'
import { createControls } from './controls'
import { nullLists } from './nullLists'
import { viewerOf } from './sessions'
import { followMarket } from './world/followMarket'
import { viewers } from './world/performance'
import { newWorld, type World } from './world/world'

/** The service's areas: each file of the folder exports its routes under "/v3" as `api`, others as `site`. */
type Area = { api?: Hono<SandboxEnv>; site?: Hono<SandboxEnv> }

const areaFolder = path.join(__dirname, 'routes')
const areas = () =>
  readdirSync(areaFolder)
    .filter(name => name.endsWith('.ts') && !name.endsWith('.test.ts'))
    .map(name => require(path.join(areaFolder, name)) as Area)

/** Developers have a server of their own, with other data: here a second world under this path. */
const testServer = '/test'

/**
 * A stand-in of the service with a world of its own, on the loopback address; port 0 takes a free one. Prices, and what
 * follows from them, stand still unless the market moves.
 */
export async function createSandbox({ port = 0, marketMoves = false } = {}) {
  let world: World
  let testWorld: World
  const beginWorlds = () => {
    world = newWorld(origin, marketMoves)
    testWorld = newWorld(origin, marketMoves)
  }
  const controls = createControls(beginWorlds)

  const app = new Hono<SandboxEnv>()
  app.use(async (c, next) => {
    await next()
    if (c.req.header('upgrade')) return
    c.header('access-control-allow-origin', '*')
    c.header('access-control-expose-headers', '*')
  })
  app.options('*', c =>
    c.body(null, 204, {
      'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
      'access-control-allow-headers': c.req.header('access-control-request-headers') ?? '*',
      'access-control-max-age': '600',
    }),
  )
  app.route('/__sandbox', controls.routes)
  app.use(controls.record, controls.date, controls.goWrong, async (c, next) => {
    c.set('world', c.req.path.startsWith(`${testServer}/`) ? testWorld : world)
    followMarket(c.var.world)
    const viewer = viewerOf(c)
    if (viewer) viewers(c.var.world).add(viewer.id)
    await next()
    if (c.req.method !== 'GET') c.var.world.changes += 1
  })
  app.use('/v3/*', nullLists)
  app.use(readersLanguage)
  for (const { api, site } of areas()) {
    if (api) app.route('/v3', api).route(`${testServer}/v3`, api)
    if (site) app.route('/', site)
  }
  app.notFound(c => c.text('Not found', 404))
  app.onError((error, c) => {
    if (error instanceof Refusal) return error.answer(languageOf(c))
    console.error(error)
    return c.text('The stand-in failed.', 500)
  })

  const server = createAdaptorServer({
    fetch: app.fetch,
    websocket: { server: new WebSocketServer({ noServer: true }) },
  }) as Server
  // A browser that reuses a connection just as it is closed would see a failure that nobody asked for.
  server.keepAliveTimeout = 120_000
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, '127.0.0.1', resolve)
  })
  const origin = `http://localhost:${(server.address() as AddressInfo).port}`
  beginWorlds()

  return {
    origin,
    close: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve())
        server.closeAllConnections()
      }),
  }
}
