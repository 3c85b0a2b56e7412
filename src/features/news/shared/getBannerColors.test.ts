import { getBannerColors } from './getBannerColors'

test.each([
  [undefined, ['plain', 'plain']],
  [[], ['plain', 'plain']],
  [
    ['red', ' '],
    ['plain', 'plain'],
  ],
  [['red'], ['red', 'red']],
  [
    ['red', 'green', 'blue'],
    ['red', 'green', 'blue'],
  ],
])('a banner of the colours %j lies on %j', (colors, ground) =>
  expect(getBannerColors(colors, 'plain')).toEqual(ground),
)
