import { commentsOf } from './comments'
import { bots } from './copyBots'
import { followersOf } from './follows'
import { leaderRanking } from './leaders'
import { leagues, standingsOf } from './leagues'
import { periods, ranking } from './performance'
import { publicPosts } from './posts'
import { samplePeople } from './samplePeople'
import { part, randomFrom, type World } from './world'

/** How many pictures of people there are. */
const pictures = 157

const trader = '1'

/** Whoever looks around meets these again and again, so nobody else has their pictures. */
const familiar = (world: World) => [
  ...new Set([
    ...samplePeople.map((_, index) => String(index + 1)),
    ...bots(world)
      .filter(({ userId }) => userId === trader)
      .map(({ leader }) => leader.userId),
  ]),
]

/** The beginnings of the lists that people scroll through, where a face that comes twice would strike the eye. */
const lists = (world: World) =>
  [
    ...periods.map(period => ranking(world, { period })),
    ranking(world, { sort: 'balance' }),
    ...['grand-prix', 'open-cup'].map(id => standingsOf(world, leagues(world).get(id)!)),
    leaderRanking(world, '1000').map(({ leader }) => leader),
    ...['en', 'ko'].map(channel => publicPosts(world, channel)),
    followersOf(world, trader).map(({ id }) => ({ userId: id })),
    ...publicPosts(world, 'en')
      .slice(0, 20)
      .map(({ id }) => commentsOf(world, id)),
  ].map(rows => rows.slice(0, 50).map(({ userId }) => userId))

/** How many rows are in view together, at most. */
const inView = 20

const faces = part('faces', world => {
  const known = new Map(familiar(world).map((id, face) => [id, face]))
  const others = Array.from({ length: pictures - known.size }, (_, index) => known.size + index)
  const beside = new Map<string, Set<string>>()
  for (const list of lists(world))
    for (const [place, id] of list.entries()) {
      const near = list.slice(Math.max(0, place - inView), place + inView)
      beside.set(id, new Set([...(beside.get(id) ?? []), ...near]))
    }
  for (const [id, near] of beside) {
    if (known.has(id)) continue
    const taken = new Set([...near].map(other => known.get(other)))
    const free = others.filter(face => !taken.has(face))
    known.set(id, randomFrom(`face ${id}`).pick(free.length > 0 ? free : others))
  }
  return { known, others }
})

/** The number of somebody's picture, counted from 1. */
export function faceOf(world: World, id: string) {
  const { known, others } = faces(world)
  return 1 + (known.get(id) ?? randomFrom(`face ${id}`).pick(others))
}
