import { Hono } from 'hono'
import { bodyOf, languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn, viewerOf } from '../sessions'
import { shownLeagues } from '../world/leaguePlans'
import {
  exchangeNameOf,
  join,
  leaguePage,
  leagueRecord,
  leagues,
  type League,
} from '../world/leagues'

const someLeague = (c: SandboxContext, id = '') => leagues(c.var.world).get(id) ?? refuse(5015)

const recordOf = (c: SandboxContext) => {
  const viewer = viewerOf(c)
  return (league: League) => leagueRecord(c.var.world, league, languageOf(c), viewer)
}

export const api = new Hono<SandboxEnv>()
  .get('/league', c =>
    ok(leaguePage(c.var.world, Number(c.req.query('endBefore')) || 0).map(recordOf(c))),
  )
  .get('/league/:id', c => ok(recordOf(c)(someLeague(c, c.req.param('id')))))
  .get('/leagues/show', () => ok({ leagues: shownLeagues }))
  // Those that the leaderboard doesn't feature any more.
  .get('/leagues/previous', c => {
    const shown = new Set(shownLeagues.map(({ id }) => id))
    const earlier = [...leagues(c.var.world).values()].filter(
      league => league.isActive && !shown.has(league.id),
    )
    return ok({ count: earlier.length })
  })
  .post('/ljoin', async c => {
    const user = signedIn(c)
    const { league_id } = await bodyOf<{ league_id: string }>(c)
    const league = someLeague(c, league_id)
    const refusal = join(c.var.world, league, user)
    if (!refusal) return ok({ success: true })
    if ('http' in refusal) return c.text('The league broke down.', refusal.http as 500)
    const exchange = exchangeNameOf(c.var.world, league)
    return refuse(refusal.status, refusal.text ?? { exchange })
  })
