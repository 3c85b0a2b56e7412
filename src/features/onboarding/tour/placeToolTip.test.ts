import { placeToolTip } from './placeToolTip'

const room = { width: 400, height: 800, top: 0, bottom: 0 }
const size = { width: 240, height: 200 }
const target = (x: number, y: number, width = 100, height = 40) => ({ x, y, width, height })
const place = (where: ReturnType<typeof target>, isBelow = false, isCircle = false) =>
  placeToolTip(where, size, room, isBelow, isCircle)

test.each([
  ['above where there is room', place(target(20, 400)), { isAbove: true, top: 189 }],
  ['below a high target', place(target(20, 231)), { isAbove: false, top: 282 }],
  ['below where it has to be', place(target(20, 400), true), { isAbove: false, top: 451 }],
  ['above a low target all the same', place(target(20, 700), true), { isAbove: true, top: 489 }],
  [
    'on a target as high as the window',
    place(target(20, 50, 100, 700)),
    { top: 580, hasArrow: false },
  ],
  ['in view though the target is not', place(target(20, 1500)), { top: 580, hasArrow: false }],
  ['below nothing', place(target(0, 0, 0, 0)), { hasArrow: false, left: 0, top: 11 }],
])('a tooltip stands %s', (_where, placement, expected) =>
  expect(placement).toMatchObject(expected),
)

test('it stays inside the window, and points at its target', () => {
  const { left, arrowLeft } = place(target(200, 400))
  expect(left).toBeCloseTo(133.3, 1)
  expect(arrowLeft).toBeCloseTo(78.7, 1)
  expect(place(target(324, 700, 56, 56), false, true).arrowLeft).toBeCloseTo(211.7, 1)
})
