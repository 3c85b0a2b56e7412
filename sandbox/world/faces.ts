import { leaderRanking } from './leaders'
import { leagues, standingsOf } from './leagues'
import { periods, ranking } from './performance'
import { publicPosts } from './posts'
import { part, randomFrom, type World } from './world'

/** How many pictures of people there are. */
const pictures = 60

/** The beginnings of the lists that people scroll through, where a face that comes twice would strike the eye. */
const lists = (world: World) =>
  [
    ...periods.map(period => ranking(world, { period })),
    ranking(world, { sort: 'balance' }),
    ...['grand-prix', 'open-cup'].map(id => standingsOf(world, leagues(world).get(id)!)),
    leaderRanking(world, '1000').map(({ leader }) => leader),
    publicPosts(world, 'en'),
  ].map(rows => rows.slice(0, 50).map(({ userId }) => userId))

/** How many rows are in view together, at most. */
const inView = 10

const faces = part('faces', world => {
  const beside = new Map<string, Set<string>>()
  for (const list of lists(world))
    for (const [place, id] of list.entries()) {
      const near = list.slice(Math.max(0, place - inView), place + inView)
      beside.set(id, new Set([...(beside.get(id) ?? []), ...near]))
    }
  const known = new Map<string, number>()
  for (const [id, others] of beside) {
    const taken = new Set([...others].map(other => known.get(other)))
    const free = Array.from({ length: pictures }, (_, face) => face).filter(
      face => !taken.has(face),
    )
    known.set(id, randomFrom(`face ${id}`).pick(free.length > 0 ? free : [0]))
  }
  return known
})

/** The number of somebody's picture, counted from 1. */
export const faceOf = (world: World, id: string) =>
  1 + (faces(world).get(id) ?? randomFrom(`face ${id}`).whole(0, pictures - 1))
