import { Hono } from 'hono'
import { bodyOf, languageOf, ok, type SandboxEnv } from '../answers'
import { nativeAds } from '../world/ads'
import { campaignRecord, campaigns } from '../world/campaigns'

/** What the service promotes. */
export const api = new Hono<SandboxEnv>()
  .get('/campaigns', c => {
    const open = c.req.query('status') === 'open' ? campaigns(c.var.world) : []
    return ok(open.map(campaign => campaignRecord(c.var.world, campaign, languageOf(c))))
  })
  .get('/ads', c => {
    const { type, language } = c.req.query()
    return ok(type === 'native' && language === 'en' ? nativeAds(c.var.world) : [])
  })

export const site = new Hono<SandboxEnv>()
  .get('/__sandbox/campaigns', c => c.json(campaigns(c.var.world)))
  /** Opens one more: the league's, with a higher place than the others unless told. */
  .post('/__sandbox/campaigns', async c => {
    const [, league] = campaigns(c.var.world)
    const more = await bodyOf<NonNullable<typeof league>>(c)
    campaigns(c.var.world).push({ ...league!, id: 'added', sorting: 10, ...more })
    return c.json({ success: true })
  })
