import { users } from './users'
import { part, randomFrom, type World } from './world'

/** How many pictures of people there are. */
const pictures = 877

/** Whom PolarTrader copies, or has copied. */
const copied = ['2351', '2352', '2101']

/** The first people have a picture each, as do those copied, then all others who have one, as far as they go. */
const faces = part('faces', world => {
  const first = Array.from({ length: 25 }, (_, index) => String(index + 1))
  const others = [...users(world).values()].filter(({ thumbnail }) => thumbnail !== '')
  const ids = new Set([...first, ...copied, ...others.map(({ id }) => id)])
  return new Map([...ids].slice(0, pictures).map((id, index) => [id, index + 1]))
})

/** The number of somebody's picture. Later sample people share those of traders who aren't met everywhere. */
export const faceOf = (world: World, id: string) =>
  faces(world).get(id) ?? randomFrom(`face ${id}`).whole(26, pictures)
