import { upgradeWebSocket } from '@hono/node-server'
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { Hono, type MiddlewareHandler } from 'hono'
import type { WSContext } from 'hono/ws'
import { Refusal, bodyOf, type SandboxEnv } from './answers'

export type LoggedRequest = {
  method: string
  url: string
  headers: Record<string, string>
  body: unknown
  at: number
}

/** One of the ways in which the next answers of a path go wrong. */
export type Fault = { path: string; method?: string; times?: number } & (
  | { http: number }
  | { envelope: { status: number; error?: string } }
  | { text: string }
  | { delayMs: number }
  | { drop: true }
  | { loseAnswer: true }
  | { odd: keyof typeof oddities }
)

/** What the real service may answer one day, beside what the stand-in has. Each takes a value of the answer. */
const oddities = {
  goneRows: (_name: string, value: unknown) => (Array.isArray(value) ? [null, ...value] : value),
  textAmounts: (_name: string, value: unknown) =>
    typeof value === 'number' && !Number.isInteger(value) ? String(value) : value,
  newStates: (name: string, value: unknown) =>
    /^(status|state)$/.test(name) && typeof value === 'string' ? 'brand_new' : value,
}

export type PushRequest = {
  title?: string
  body?: string
  data?: Record<string, unknown>
  channelId?: string
  opened?: boolean
}

const keptRequests = 20_000
const faultKinds = ['http', 'envelope', 'text', 'delayMs', 'drop', 'loseAnswer', 'odd']

/** What tests and testers steer: the faults, the log of requests and the push messages. */
export function createControls(resetWorld: () => void) {
  const log = createLog()
  const faults = createFaults()
  const clock = createClock()
  const routes = new Hono<SandboxEnv>()
    .post('/reset', c => {
      faults.clear()
      log.clear()
      clock.clear()
      resetWorld()
      return c.json({ success: true })
    })
    .route('/faults', faults.routes)
    .route('/requests', log.routes)
    .route('/clock', clock.routes)
    .route('/push', pushRoutes())
  return { record: log.record, date: clock.date, goWrong: faults.goWrong, routes }
}

function createLog() {
  let requests: LoggedRequest[] = []
  const clear = () => {
    requests = []
  }

  const record: MiddlewareHandler<SandboxEnv> = async (c, next) => {
    if (c.req.path.startsWith('/__sandbox')) return next()
    const { pathname, search } = new URL(c.req.url)
    requests.push({
      method: c.req.method,
      url: pathname + search,
      headers: c.req.header(),
      body: await readBody(c.req.raw.clone()),
      at: Date.now(),
    })
    if (requests.length > keptRequests) requests = requests.slice(-keptRequests / 2)
    await next()
  }

  const routes = new Hono<SandboxEnv>()
    .get('/', c => c.json(requests))
    .delete('/', c => {
      clear()
      return c.json({ success: true })
    })
  return { record, clear, routes }
}

function createFaults() {
  let faults: Fault[] = []
  const clear = () => {
    faults = []
  }

  const takeFault = (method: string, path: string) => {
    const fault = faults.find(
      candidate =>
        (!candidate.method || candidate.method.toUpperCase() === method) &&
        (candidate.path.endsWith('*')
          ? path.startsWith(candidate.path.slice(0, -1))
          : path === candidate.path),
    )
    if (fault?.times) {
      fault.times -= 1
      if (fault.times === 0) faults = faults.filter(other => other !== fault)
    }
    return fault
  }

  const goWrong: MiddlewareHandler<SandboxEnv> = async (c, next) => {
    const fault = takeFault(c.req.method, c.req.path)
    if (!fault) return next()
    if ('delayMs' in fault) {
      await new Promise(resolve => setTimeout(resolve, fault.delayMs))
      return next()
    }
    if ('http' in fault) return c.text('The stand-in was asked to fail.', fault.http as 500)
    if ('text' in fault) return c.text(fault.text)
    if ('envelope' in fault) {
      const { status, error } = fault.envelope
      throw new Refusal(status, error)
    }
    if ('odd' in fault) {
      await next()
      c.res = c.json(JSON.parse(await c.res.text(), oddities[fault.odd]))
      return
    }
    const { outgoing } = c.env
    if ('loseAnswer' in fault) await next()
    // A browser sends a request again by itself unless the answer has begun.
    outgoing.writeHead(200, { 'access-control-allow-origin': '*' })
    await new Promise(resolve => outgoing.write('{', resolve))
    outgoing.destroy()
    c.res = RESPONSE_ALREADY_SENT
    return RESPONSE_ALREADY_SENT
  }

  const routes = new Hono<SandboxEnv>()
    .post('/', async c => {
      const fault = await bodyOf<Fault>(c)
      const kinds = faultKinds.filter(kind => kind in fault)
      if (!fault.path?.startsWith('/') || kinds.length !== 1) {
        return c.json({ error: `Give a path and one of ${faultKinds.join(', ')}.` }, 400)
      }
      faults.push({ ...(fault as Fault), times: fault.times ?? 1 })
      return c.json({ success: true })
    })
    .delete('/', c => {
      clear()
      return c.json({ success: true })
    })
  return { goWrong, clear, routes }
}

/** Answers are dated by it. */
function createClock() {
  let ahead = 0
  const clear = () => {
    ahead = 0
  }

  const date: MiddlewareHandler<SandboxEnv> = async (c, next) => {
    await next()
    if (ahead) c.header('date', new Date(Date.now() + ahead).toUTCString())
  }

  const routes = new Hono<SandboxEnv>().post('/', async c => {
    ahead = (await bodyOf<{ ahead: number }>(c)).ahead ?? 0
    return c.json({ success: true })
  })
  return { date, clear, routes }
}

/** Open pages listen here, and get whatever is posted. */
function pushRoutes() {
  const pages = new Set<WSContext>()
  return new Hono<SandboxEnv>()
    .get(
      '/',
      upgradeWebSocket(() => ({
        onOpen: (_event, page) => pages.add(page),
        onClose: (_event, page) => pages.delete(page),
      })),
    )
    .post('/', async c => {
      const {
        title = '',
        body = '',
        data = {},
        channelId,
        opened = false,
      } = await bodyOf<PushRequest>(c)
      const message = {
        messageId: crypto.randomUUID(),
        notification: { title, body, android: { channelId } },
        // A push service carries nothing but texts.
        data: Object.fromEntries(
          Object.entries(data).map(([name, value]) => [name, String(value)]),
        ),
        opened,
      }
      for (const page of pages) page.send(JSON.stringify(message))
      return c.json({ delivered: pages.size })
    })
}

async function readBody(request: Request): Promise<unknown> {
  const type = request.headers.get('content-type') ?? ''
  if (!request.body) return null
  if (!/json|text|form-urlencoded/.test(type) && type !== '') {
    return `${(await request.arrayBuffer()).byteLength} bytes of ${type}`
  }
  const text = await request.text()
  try {
    return text === '' ? null : JSON.parse(text)
  } catch {
    return text
  }
}
