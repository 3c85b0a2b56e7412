import { Hono } from 'hono'
import { ok, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { samplePersonOf } from '../world/samplePeople'

export const api = new Hono<SandboxEnv>().get('/notifications/count', c =>
  ok(samplePersonOf(signedIn(c).id)?.unreadNotifications ?? 0),
)
