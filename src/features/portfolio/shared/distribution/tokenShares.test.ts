/*
 * Checks which tokens get a share of their own, in what order, and how the rest is summed and
 * coloured. Each expected ring is written as one string, so a wrong order fails as surely as a
 * wrong value.
 */
import type { Figure } from '@/core/display/decimals'
import { tokenShares } from './tokenShares'

const others = { symbol: 'Others', color: 'grey' }
/**
 * Names come from the place before sorting, so T2 in front of T1 shows that the entries were
 * reordered.
 */
const tokens = (...percentages: Figure[]) =>
  percentages.map((percentage, at) => ({ symbol: `T${at}`, logo: '', percentage }))

test.each([
  [undefined, ''],
  [tokens(10, 40, 50), 'T2 50, T1 40, T0 10'],
  // Equal ones keep their order, and nothing is left for the others.
  [tokens(20, 20, 20, 20, 20), 'T0 20, T1 20, T2 20, T3 20, T4 20'],
  [tokens(5, 30, 20, 15, 12, 10, 8), 'T1 30, T2 20, T3 15, T4 12, T5 10, Others 13'],
  // Written as text, they still add up.
  [
    tokens('5.5', '30', '20', '15', '12', '10', '7.5'),
    'T1 30, T2 20, T3 15, T4 12, T5 10, Others 13',
  ],
])('the ring of %j', (distribution, ring) => {
  const shares = tokenShares(distribution, others)
  expect(shares.map(({ symbol, value }) => `${symbol} ${value}`).join(', ')).toBe(ring)
})

// The second token gets the second palette colour although the first one left its palette colour
// unused.
test('a token keeps its own colour, and the others take theirs by their place', () => {
  const [first, second] = tokens(60, 40)
  const shares = tokenShares([{ ...first!, color_code: '#123456' }, second!], others)
  expect(shares.map(({ color }) => color)).toEqual(['#123456', '#95D8FF'])
})
