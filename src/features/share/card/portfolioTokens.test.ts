import type { Figure } from '@/core/display/decimals'
import { portfolioTokens } from './portfolioTokens'

const other = { token: 'Other', color: 'grey' }
const tokensOf = (shares: Figure[]) =>
  portfolioTokens(
    shares.map((percentage, at) => ({ symbol: `T${at}`, logo: '', percentage })),
    other,
  )

test.each([
  ['five coins', [10, 50, 20, 5, 15], [50, 70, 85, 0], [50, 20, 15, 15]],
  ['one coin', [100], [100], [100]],
  ['nearly everything in one', [95, 3, 2], [90, 98, 100], [95, 3, 2]],
  ['more than everything, by debts', [60, 50], [60, 100], [60, 50]],
  ['more than everything in one', [130, -30], [100, 100], [100, -30]],
  ['shares written as text', ['60', '25.5'], [60, 85.5], [60, 25.5]],
  ['a coin without a share', [undefined, 40], [40, 40], [40, 0]],
  ['nothing', [], [], []],
])('%s', (_what, shares, ends, percents) => {
  const tokens = tokensOf(shares)
  expect(tokens.map(({ end }) => end)).toEqual(ends)
  expect(tokens.map(({ percent }) => percent)).toEqual(percents)
})
