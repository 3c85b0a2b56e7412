import { keys } from './keys'
import { ranking } from './performance'
import { harbourLeader, isDrawn, polarTrader, samplePersonOf } from './samplePeople'
import { newUser, users } from './users'
import { daysAgo, entryOf, part, type World } from './world'

/** Whom a user follows, and of whom the user wants to hear. */
type Followed = Map<string, { wantsNews: boolean }>

const minaLund = '9'
/** Has gone private since somebody wanted to hear of them. */
const caioMartins = '20'

const strikingTraders = '17 18 19 20 21 22 23 24 25'.split(' ')

/**
 * The first of the sample people follows whoever strikes the eye, and one without a rank. They follow others too, as
 * every trader does, and the rest of the samples nobody.
 */
export const follows = part('follows', (world, random) => {
  const ids = [...users(world).keys()]
  // Sample people are known for their first key: another one changes nobody's followers.
  const renownOf = ({ userId, value }: { userId: string; value: number }) =>
    samplePersonOf(userId)?.keys?.[0]?.known?.allTime ?? value
  const best = ranking(world)
    .filter(({ userId }) => isDrawn(userId))
    .toSorted((a, b) => renownOf(b) - renownOf(a))
    .map(({ userId }) => userId)
  const social = new Set([harbourLeader, ...strikingTraders])
  return new Map(
    ids.map(id => {
      const followed: Followed = new Map()
      const followsNobody = samplePersonOf(id) !== undefined && !social.has(id)
      if (id === polarTrader)
        for (const other of [minaLund, ...strikingTraders])
          followed.set(other, { wantsNews: other === caioMartins })
      for (let count = followsNobody ? 0 : random.whole(0, 24); count > 0; count -= 1) {
        // The best are far better known than others.
        const other = best[Math.floor(best.length * random.next() ** 3)]!
        if (other !== id) followed.set(other, { wantsNews: random.chance(0.3) })
      }
      return [id, followed]
    }),
  )
})

/** How many follow each trader when the world begins. */
export const fame = part('fame', world => {
  const followers = new Map<string, number>()
  for (const followed of follows(world).values())
    for (const id of followed.keys()) followers.set(id, (followers.get(id) ?? 0) + 1)
  return followers
})

const existing = (world: World, ids: string[]) =>
  ids.flatMap(id => {
    const user = users(world).get(id)
    return user && !user.isDeleted ? [user] : []
  })

const star = { id: '2075', followers: 3000 }

/** Thousands follow one of the sample people. They come into the world when somebody first looks for them. */
const crowd = part('crowd', world => {
  // Everybody else gets their keys and whom they follow first.
  keys(world)
  for (let index = 1; index <= star.followers; index += 1) {
    const id = String(100_000 + index)
    const fan = newUser({ id, name: `Follower${index}`, createdAt: daysAgo(world, index / 10) })
    users(world).set(id, fan)
    follows(world).set(id, new Map([[star.id, { wantsNews: false }]]))
  }
  return true
})

/** Somebody who follows thousands. */
const reader = { id: '3300', follows: 3000 }

const followedByReader = part('followed by the reader', world => {
  crowd(world)
  const others = [...users(world).keys()].filter(id => samplePersonOf(id) === undefined)
  const followed = others.slice(0, reader.follows).map(id => [id, { wantsNews: false }] as const)
  follows(world).set(reader.id, new Map(followed))
  return true
})

export function followedBy(world: World, id: string) {
  if (id === reader.id) followedByReader(world)
  return entryOf(follows(world), id, (): Followed => new Map())
}

export const followingOf = (world: World, id: string) =>
  existing(world, [...followedBy(world, id).keys()])

export function followersOf(world: World, id: string) {
  if (id === star.id) crowd(world)
  return existing(
    world,
    [...follows(world)].filter(([, followed]) => followed.has(id)).map(([follower]) => follower),
  )
}
