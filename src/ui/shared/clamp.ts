/** The value, kept between two bounds; between bounds that exclude each other the lower one holds. */
export function clamp(value: number, low: number, high: number) {
  'worklet'
  return Math.max(low, Math.min(value, high))
}
