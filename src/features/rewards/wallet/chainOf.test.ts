import { chainOf } from './chainOf'

test.each([
  [
    '{"blockchain":"solana","chain":"x","tx_id":"1234567890abc","address":"y"}',
    'solana (12345.....90abc)',
  ],
  ['{"chain":"tron","address":"abcdefghijklmnop"}', 'tron (abcde.....lmnop)'],
  ['{"chain":"ethereum"}', 'ethereum'],
  ['{"blockchain":{"name":"solana"},"tx_id":[1]}', ''],
  ['{"tx_id":"1234567890abc"}', ''],
  ['{"blockchain":"eth', undefined],
  ['"solana"', undefined],
  ['null', undefined],
  ['', undefined],
  [undefined, undefined],
])('%s tells %p', (extra, text) => expect(chainOf(extra)).toBe(text))
