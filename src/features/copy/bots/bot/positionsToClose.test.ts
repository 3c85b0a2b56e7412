import type { CopyBotDetail } from '../api/copyBots'
import { positionsToClose } from './positionsToClose'

test.each([
  ['"0.00"', { symbol: 'BTC', amount: '0.00' }, /^No positions are open/],
  ['unknown', { symbol: 'BTC' }, /^This position will be closed:\nBTC/],
])('what the end of a bot closes where the amount is %s', (_amount, position, text) => {
  expect(positionsToClose({ positions: [position] } as unknown as CopyBotDetail)).toMatch(text)
})
