/** The share of a copier without the discount, in whole percent. Nothing where there is none, or nothing to tell. */
export function shareBeforeDiscount(share: number, discount: number) {
  // From 100 percent on, any share could have come to this one.
  if (discount === 0 || discount >= 100) return undefined
  return Math.round(share / (1 - discount / 100))
}
