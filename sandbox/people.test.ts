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

test('no face comes twice among twenty traders in a row', () => {
  const lists = [
    ranking(world).map(({ userId }) => userId),
    [...new Set(leaderRanking(world).map(({ leader }) => leader.userId))],
  ]
  for (const list of lists)
    for (let first = 0; first < 30; first += 1) {
      const row = list.slice(first, first + 20)
      expect(new Set(row.map(id => faceOf(world, id))).size).toBe(row.length)
    }
})
