import { sizeOf } from './sizeOf'

test.each([
  ['a single style', { width: 16, height: 18 }, 16, 18],
  [
    'the last entry with a width',
    [{ width: 12, height: 12 }, { width: 20, height: 22 }, { margin: 1 }],
    20,
    22,
  ],
  ['a later height without a width', [{ width: 12, height: 12 }, { height: 40 }], 12, 12],
  ['no width anywhere', [{ margin: 5 }, { width: 0, height: 9 }], 24, 24],
])('%s', (_case, style, width, height) => expect(sizeOf(style)).toEqual({ width, height }))
