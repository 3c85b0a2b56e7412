/** For what belongs to the page in view: whole while that rests, gone half-way to the next one. */
export function pageFade(scrollX: number) {
  'worklet'
  return 1 - 2 * Math.abs(scrollX - Math.round(scrollX))
}
