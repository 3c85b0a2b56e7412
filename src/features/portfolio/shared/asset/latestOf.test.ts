import type { ProfileAsset, ProfileKeySummary } from '@/core/profiles/profile'
import { latestOf } from './latestOf'

const position = {
  key_id: 'k1',
  symbol: 'BTC',
  is_position: true,
  amount: 1,
  pnl: 5,
} as ProfileAsset
const later = { ...position, pnl: 9 }
const short = { ...position, amount: -1 }
const keyWith = (assets?: ProfileAsset[], key_id = 'k1') =>
  ({ key_id, assets }) as ProfileKeySummary

test.each<[string, ProfileKeySummary[] | undefined, ProfileAsset, boolean]>([
  ['is there', [keyWith([short, later])], later, false],
  ['stands there twice', [keyWith([later, later])], position, false],
  ['was closed', [keyWith([short])], position, true],
  ['went with its key', [keyWith([], 'k2')], position, true],
  ['lies on a key whose assets are not known', [keyWith()], position, false],
  ['belongs to a portfolio that is not loaded', undefined, position, false],
])('a position that %s', (_, keys, asset, isGone) =>
  expect(latestOf(position, keys)).toEqual({ asset, isGone }),
)
