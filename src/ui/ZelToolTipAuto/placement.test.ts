/*
 * Checks where the two kinds of bubble go for targets in the middle of a window, at its edges and
 * near the tab bar. Only the fields that a case names are compared, and x and y count from the
 * target's top left corner, not from the window's.
 */
import { placeExplanation, placeLabel } from './placement'

const target = (x: number, y: number) => ({
  coordinate: { x, y },
  layout: { width: 24, height: 24 },
})

const phone = { width: 390, height: 800 }

describe('An explanation of 320 by 60', () => {
  const place = (x: number, y: number, isAlwaysTop = false) =>
    placeExplanation(target(x, y), { width: 320, height: 60 }, phone, isAlwaysTop)

  // The first two cases lie on either side of the limit: 622 + 24 + 14 + 60 = 720 is just 800 - 80
  // and still fits below, while 623 gives 721 and sends the bubble above.
  test.each([
    ['with room above the tab bar', place(40, 622), { isAbove: false, y: 38, pointerY: -7 }],
    ['without', place(40, 623), { isAbove: true, y: -74, pointerY: 58 }],
    ['near the top, always above', place(40, 10, true), { isAbove: true, y: -74, pointerY: 58 }],
    ['with room to the right', place(40, 300), { x: -10 }],
    ['at the right edge: 20 inside the window', place(340, 300), { x: 390 - 20 - 320 - 340 }],
  ])('by a target %s', (_place, placement, expected) => expect(placement).toMatchObject(expected))
})

describe('A label of 90 by 22', () => {
  const place = (x: number, y: number, isAlwaysTop = false) =>
    placeLabel(target(x, y), { width: 90, height: 22 }, phone, isAlwaysTop)

  // At the left edge the target's x of 20 is less than the overhang of 33, so the label is not
  // centred and moves by the fixed 10 instead.
  test.each([
    ['with room on both sides: centred', place(150, 300), { isAbove: false, x: -33, y: 36 }],
    ['at the right edge: 10 inside the window', place(360, 300), { x: 390 - 10 - 90 - 360 }],
    ['at the left edge', place(20, 300), { x: -10 }],
    ['in the tab bar', place(150, 760), { isAbove: true, y: -34 }],
    ['with room, always above', place(150, 300, true), { isAbove: true, y: -34 }],
  ])('by a target %s', (_place, placement, expected) => expect(placement).toMatchObject(expected))
})
