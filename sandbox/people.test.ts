import { faceOf } from './world/faces'
import { leaderRanking } from './world/leaders'
import { ranking } from './world/performance'
import { users } from './world/users'
import { newWorld } from './world/world'

const world = newWorld('http://localhost', false)
const people = [...users(world).values()]

test.each([
  ['English', people.map(({ name }) => name), /^[\w[\]]{4,25}$/],
  ['Korean', people.flatMap(({ koreanName }) => koreanName || []), /^[ㄱ-ㅎ가-힣\w[\]]{2,25}$/],
])(
  'each %s name is one that the app lets people choose, and nobody else has it',
  (_, names, rule) => {
    expect(names.filter(name => !rule.test(name))).toEqual([])
    const known = names.map(name => name.toLowerCase())
    expect(known.filter((name, place) => known.indexOf(name) !== place)).toEqual([])
  },
)

test('no two of the first traders and leaders have the same picture', () => {
  const leaders = leaderRanking(world).map(({ leader }) => leader)
  const first = [...ranking(world).slice(0, 50), ...leaders.slice(0, 50)]
  const ids = [...new Set(first.map(({ userId }) => userId))].filter(
    id => users(world).get(id)!.thumbnail !== '',
  )
  const faces = ids.map(id => faceOf(world, id))
  expect(ids.filter((_, place) => faces.indexOf(faces[place]!) !== place)).toEqual([])
})
