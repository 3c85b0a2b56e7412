import { extractBenefitDetails } from './signUp'

test.each([
  [' Up to 20% Cashback / $100 bonus', 'Up to 20% Cashback'],
  ['Bonus / 10% cashback / 20% CASHBACK', '20% CASHBACK'],
  [' 최대 20% 페이백 ', '최대 20% 페이백'],
  ['20% cash back', undefined],
  [undefined, undefined],
])('of %p the cashback is %p', (benefits, cashback) =>
  expect(extractBenefitDetails(benefits)).toEqual({ cashback }),
)
