import type { CastMember } from '../samplePeople'

/** Who is answered with null wherever there is no list. */
export const people: CastMember[] = [
  {
    user: { id: '2860', name: 'NullForLists', email: 'nulls@example.com' },
    getsNullLists: true,
    keys: [
      { exchange: 'binance', name: 'Copies', holdings: [], balance: 0 },
      { exchange: 'okex', name: '', holdings: [], balance: 0 },
    ],
    bots: [{ started: 10, leader: 'k2351-1', earning: 12.4 }],
  },
]
