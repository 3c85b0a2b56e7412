import { Hono } from 'hono'
import { ok, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'

const unread = new Map([['1', 12]])

export const api = new Hono<SandboxEnv>().get('/notifications/count', c =>
  ok(unread.get(signedIn(c).id) ?? 0),
)
