import { winShare } from './winShare'

test.each([
  [undefined, undefined, undefined],
  [0, 0, undefined],
  [3, 0, { win: 100, loss: 0 }],
  [1, 2, { win: 33, loss: 67 }],
  // An exact half goes up, for the winner.
  [1, 7, { win: 13, loss: 87 }],
  [23, 177, { win: 12, loss: 88 }],
  ['23', '177', { win: 12, loss: 88 }],
])('%p won and %p lost', (won, lost, share) => expect(winShare(won, lost)).toEqual(share))
