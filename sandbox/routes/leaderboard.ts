import { Hono } from 'hono'
import { languageOf, ok, refuse, type SandboxContext, type SandboxEnv } from '../answers'
import { signedIn, viewerOf } from '../sessions'
import { eventRecords } from '../world/events'
import { leaderRanking, leaderRankRecord, leaders, markedLeaders } from '../world/leaders'
import { leagues, standingsOf } from '../world/leagues'
import { periods, type Period } from '../world/performance'
import {
  circleOf,
  circlePlaces,
  placesIn,
  rankRecord,
  type Order,
  type Place,
} from '../world/ranks'
import { takesPlace } from '../world/samplePeople'
import { suggestions } from '../world/suggestions'
import { nameIn, users } from '../world/users'

const pageLength = 50

const pageOf = <T>(c: SandboxContext, rows: T[]) => {
  const offset = Number(c.req.query('o')) || 0
  return rows.slice(offset, offset + pageLength)
}

const periodOf = (c: SandboxContext): Period =>
  periods.find(period => period === c.req.query('r')) ?? '1000'

const orderOf = (c: SandboxContext): Order => ({
  period: periodOf(c),
  sort: c.req.query('so') === 'balance' ? 'balance' : 'profit',
  isAdjusted: c.req.query('so') === 'aprofit',
})

const rankRecords = (c: SandboxContext, places: Place[]) =>
  ok(places.map(place => rankRecord(c.var.world, place, languageOf(c), viewerOf(c))))

const leaguePlaces = (c: SandboxContext) => {
  const league = leagues(c.var.world).get(c.req.query('l') ?? '') ?? refuse(5015)
  return standingsOf(c.var.world, league)
}

/** The rankings, and the ways to find traders. */
export const api = new Hono<SandboxEnv>()
  .get('/rank', c => {
    if (c.req.query('l')) return rankRecords(c, pageOf(c, leaguePlaces(c)))
    const order = orderOf(c)
    const isOpenOnly = c.req.query('open') === 'true' || undefined
    const exchange = c.req.query('e') || undefined
    return rankRecords(c, pageOf(c, placesIn(c.var.world, { ...order, exchange, isOpenOnly })))
  })
  .get('/frank', c => {
    const circle = circleOf(c.var.world, signedIn(c).id)
    return rankRecords(
      c,
      pageOf(
        c,
        leaguePlaces(c).filter(({ userId }) => circle.has(userId)),
      ),
    )
  })
  .get('/frank/:id', c => {
    const user = signedIn(c)
    if (c.req.param('id') !== user.id) refuse(5024)
    return rankRecords(c, circlePlaces(c.var.world, user.id, orderOf(c)))
  })

  .get('/copyleader/rank', c => {
    const { world } = c.var
    const period = periodOf(c)
    const rows = leaderRanking(world, period, c.req.query('e'))
    return ok(pageOf(c, rows).map(row => leaderRankRecord(world, row, languageOf(c), period)))
  })
  .get('/copyleader/rank/favorites', c => {
    const { world } = c.var
    const exchange = c.req.query('e')
    const rows = markedLeaders(world, signedIn(c).id).filter(
      ({ leader }) => !exchange || leader.exchange === exchange,
    )
    return ok(rows.map(row => leaderRankRecord(world, row, languageOf(c))))
  })

  .get('/search/:text', c => {
    const { world } = c.var
    const text = c.req.param('text').toLowerCase()
    const hasText = (...names: string[]) => names.some(name => name.toLowerCase().includes(text))
    const leading = [...leaders(world).values()]
      .filter(({ name, isRanked }) => isRanked && hasText(name))
      .map(({ id, name, thumbnail, exchange }) => ({
        id,
        name,
        thumbnail,
        is_leader: true,
        exchange,
      }))
    const people = [...users(world).values()]
      .filter(({ id, isDeleted }) => !isDeleted && takesPlace(id))
      .filter(user => hasText(user.name, user.koreanName))
      .map(user => ({
        // A user's id comes as a number here, and a picture only where there is one.
        id: Number(user.id),
        name: nameIn(languageOf(c), user),
        thumbnail: user.thumbnail || undefined,
        is_leader: false,
      }))
    const startsWithText = ({ name }: { name: string }) =>
      Number(name.toLowerCase().startsWith(text))
    const found = [...leading, ...people].toSorted((a, b) => startsWithText(b) - startsWithText(a))
    return ok(found.slice(0, pageLength))
  })
  .get('/recommendation/traders', c => {
    const all = suggestions(c.var.world, languageOf(c), viewerOf(c))
    return ok(all.slice(0, Number(c.req.query('limit')) || undefined))
  })
  .get('/events', c => ok(eventRecords(c.var.world, languageOf(c))))
