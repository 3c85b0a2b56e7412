import { Hono } from 'hono'
import { ok, type SandboxEnv } from '../answers'
import { signedIn } from '../sessions'
import { messagesTo } from '../world/messages'

/** What the service says to users on their screens, and hears from them. */
export const api = new Hono<SandboxEnv>()
  .get('/floating/messages', c => ok(messagesTo(signedIn(c))))
  .post('/review', c => {
    signedIn(c)
    return ok({ success: true })
  })
