import { placeExplanation, placeLabel } from './placement'

const target = (x: number, y: number) => ({
  coordinate: { x, y },
  layout: { width: 24, height: 24 },
})

describe('An explanation of 320 by 60 in a window of 390', () => {
  const place = (x: number, y: number, isAlwaysTop = false) =>
    placeExplanation(target(x, y), { width: 320, height: 60 }, 390, isAlwaysTop)

  test.each([
    ['low enough', place(40, 95), { isAbove: true, y: -74, pointerY: 58 }],
    ['near the top', place(40, 94), { isAbove: false, y: 38, pointerY: -7 }],
    ['near the top, always above', place(40, 10, true), { isAbove: true, y: -74, pointerY: 58 }],
    ['with room to the right', place(40, 300), { x: -10 }],
    ['at the right edge: 20 inside the window', place(340, 300), { x: 390 - 20 - 320 - 340 }],
  ])('by a target %s', (_place, placement, expected) => expect(placement).toMatchObject(expected))
})

describe('A label of 90 by 22 in a window of 390', () => {
  const place = (x: number, y: number) => placeLabel(target(x, y), { width: 90, height: 22 }, 390)

  test.each([
    ['with room on both sides: centred', place(150, 300), { isAbove: true, x: -33, y: -34 }],
    ['at the right edge: 10 inside the window', place(360, 300), { x: 390 - 10 - 90 - 360 }],
    ['at the left edge', place(20, 300), { x: -10 }],
    ['near the top', place(150, 20), { isAbove: false, y: 36 }],
  ])('by a target %s', (_place, placement, expected) => expect(placement).toMatchObject(expected))
})
