import { Hono } from 'hono'
import { languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { announcementRecord, announcements, announcementsBefore } from '../world/announcements'
import { hubPostRecord, hubPosts } from '../world/hubPosts'

const hubPageLength = 20

const hubPage = (kind: 'trending' | 'live') => (c: SandboxContext) => {
  const from = Number(c.req.query('from')) || Infinity
  const page = hubPosts(c.var.world)[kind].filter(({ createdAt }) => createdAt < from)
  return ok(
    page.slice(0, hubPageLength).map(post => hubPostRecord(c.var.world, post, languageOf(c))),
  )
}

/** What anybody may read, guests too. */
export const api = new Hono<SandboxEnv>()
  .get('/official/posts', c => {
    const { category = '', before = '0', page_size } = c.req.query()
    // A "+" that wasn't encoded arrives as a blank, and then the time can't be read.
    if (before !== '0' && Number.isNaN(Date.parse(before))) return refuse(5000)
    const page = announcementsBefore(c.var.world, category, before, Number(page_size) || 10)
    return ok(page.map(announcement => announcementRecord(announcement, languageOf(c))))
  })
  .get('/official/post/:id', c => {
    const known = announcements(c.var.world).find(({ id }) => id === c.req.param('id'))
    return known && !known.isDeleted ? ok(announcementRecord(known, languageOf(c))) : refuse(5014)
  })
  .get('/hub/trending', hubPage('trending'))
  .get('/hub/live', hubPage('live'))
