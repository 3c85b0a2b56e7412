/** From left to right; a banner without two usable colours at its ends is plain. */
export function getBannerColors(
  colors: string[] = [],
  plain: string,
): [string, string, ...string[]] {
  const [first = '', second = first, ...others] = colors
  const isUsable = first.trim() !== '' && colors.at(-1)?.trim() !== ''
  return isUsable ? [first, second, ...others] : [plain, plain]
}
