/** A colour with this opacity, given as two hex digits, in place of its own. */
export function withOpacity(color: string, digits: string) {
  'worklet'
  return color.slice(0, 7) + digits
}
