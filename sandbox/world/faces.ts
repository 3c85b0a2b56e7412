import { bots } from './copyBots'
import { samplePeople } from './samplePeople'
import { users } from './users'
import { part, randomFrom, type World } from './world'

/** How many pictures of people there are: one for each trader, and for whom the first of them copies. */
const pictures = 877

const faces = part('faces', world => {
  const samples = samplePeople.map((_, index) => String(index + 1))
  const copied = bots(world)
    .filter(({ userId }) => userId === samples[0])
    .map(({ leader }) => leader.userId)
  const others = [...users(world).values()].filter(({ thumbnail }) => thumbnail !== '')
  const ids = new Set([...samples, ...copied, ...others.map(({ id }) => id)])
  return new Map([...ids].slice(0, pictures).map((id, index) => [id, index + 1]))
})

/** The number of somebody's picture. The cast shares those of traders who aren't met everywhere. */
export const faceOf = (world: World, id: string) =>
  faces(world).get(id) ?? randomFrom(`face ${id}`).whole(samplePeople.length + 1, pictures)
