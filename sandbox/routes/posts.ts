import { Hono } from 'hono'
import { languageOf, ok, type SandboxEnv } from '../answers'
import { someone } from '../sessions'
import { postRecord, postsOf } from '../world/posts'

const pageLength = 20

export const api = new Hono<SandboxEnv>().get('/timeline/:id', c => {
  const writer = someone(c, c.req.param('id'))
  const offset = Number(c.req.query('o')) || 0
  const page = postsOf(c.var.world, writer.id).slice(offset, offset + pageLength)
  return ok(page.map(post => postRecord(post, writer, languageOf(c))))
})
