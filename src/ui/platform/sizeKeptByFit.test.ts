import { PixelRatio } from 'react-native'
import { sizeKeptByFit } from './sizeKeptByFit'

const SIZES = Array.from({ length: 31 }, (_, at) => 10 + at)

/** The size at which Android draws a text that may shrink and has room enough, by its own steps. */
function drawnSize(fontSize: number, density: number) {
  const smallest = Math.trunc(4 * density)
  let pixels = Math.ceil(Math.fround(fontSize * density))
  let [start, last] = [smallest, pixels]
  const end = pixels
  for (;;) {
    const middle = Math.floor((start + end + 1) / 2)
    const ratio = Math.fround(middle / last)
    pixels = Math.max(Math.trunc(Math.fround(pixels * ratio)), smallest)
    if (start === end) return pixels / density
    start = last = middle
  }
}

test.each([1.5, 2, 2.25, 2.5, 2.625, 2.75, 3, 3.5, 3.75, 4])(
  'a text that needn’t shrink keeps its size at a density of %p',
  density => {
    jest.spyOn(PixelRatio, 'get').mockReturnValue(density)
    const off = SIZES.map(size => Math.abs(drawnSize(sizeKeptByFit(size), density) / size - 1))
    expect(Math.max(...off)).toBeLessThan(0.07)
  },
)
