import { cast, samplePersonOf, strikingIds } from './samplePeople'
import { users } from './users'
import { entryOf, part, type World } from './world'

/** Whom a user follows, and of whom the user wants to hear. */
type Followed = Map<string, { wantsNews: boolean }>

const smallStart = '9'

/** Of the sample people only the first follows anyone: whoever strikes the eye, and one without a rank. */
export const follows = part('follows', (world, random) => {
  const ids = [...users(world).keys()]
  const traders = ids.filter(
    id => !cast.has(id) && (samplePersonOf(id)?.keys ?? !samplePersonOf(id)),
  )
  return new Map(
    ids.map(id => {
      const followed: Followed = new Map()
      const isSample = samplePersonOf(id) !== undefined
      if (id === '1')
        for (const other of [smallStart, ...strikingIds]) followed.set(other, { wantsNews: false })
      for (let count = isSample ? 0 : random.whole(0, 24); count > 0; count -= 1) {
        // Some people are far better known than others.
        const other = traders[Math.floor(traders.length * random.next() ** 3)]!
        if (other !== id) followed.set(other, { wantsNews: random.chance(0.3) })
      }
      return [id, followed]
    }),
  )
})

const existing = (world: World, ids: string[]) =>
  ids.flatMap(id => {
    const user = users(world).get(id)
    return user && !user.isDeleted ? [user] : []
  })

export const followedBy = (world: World, id: string) =>
  entryOf(follows(world), id, (): Followed => new Map())

export const followingOf = (world: World, id: string) =>
  existing(world, [...followedBy(world, id).keys()])

export const followersOf = (world: World, id: string) =>
  existing(
    world,
    [...follows(world)].filter(([, followed]) => followed.has(id)).map(([follower]) => follower),
  )
