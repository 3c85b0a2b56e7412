import { PixelRatio } from 'react-native'

const SMALLEST_SIZE = 4

/** What Android leaves of a font size, in pixels, when it fits a text that fits already. */
function leftByFit(pixels: number, smallest: number) {
  let left = pixels
  let last = pixels
  for (let next = smallest; next < pixels; last = next) {
    next = Math.ceil((next + pixels) / 2)
    // Each step cuts off a fraction, and none gives it back.
    left = Math.max(smallest, Math.trunc(Math.fround(left * Math.fround(next / last))))
  }
  return left
}

/**
 * The font size nearest to the given one that a text keeps when it may shrink and needn't: of 14 Android
 * leaves 12.2 on many phones. This can go once React Native leaves such texts alone
 * (https://github.com/facebook/react-native/issues/56799).
 */
export function sizeKeptByFit(fontSize: number) {
  const density = PixelRatio.get()
  const smallest = Math.trunc(SMALLEST_SIZE * density)
  // As Android draws any other text of this size.
  const wanted = Math.ceil(fontSize * density)
  for (let distance = 0; ; distance += 1) {
    const near = [wanted - distance, wanted + distance]
    const kept = near.find(pixels => leftByFit(pixels, smallest) === pixels)
    // Half a pixel less, since Android rounds up.
    if (kept !== undefined) return (kept - 0.5) / density
  }
}
