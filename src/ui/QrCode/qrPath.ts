import { encode } from 'uqr'

/** How much of a code may be lost or covered: L 7 %, Q 25 %. */
export type QrLevel = 'L' | 'Q'

/** The dark modules of a QR code as one path, each 1 by 1, and how many there are on each side. */
export function qrPath(text: string, level: QrLevel) {
  const { data, size } = encode(text, { ecc: level, boostEcc: false, border: 0 })
  const runs = data.flatMap((row, y) =>
    row.flatMap((isDark, x) => {
      if (!isDark || row[x - 1]) return []
      const end = row.indexOf(false, x)
      const length = (end < 0 ? size : end) - x
      return `M${x} ${y}h${length}v1h-${length}z`
    }),
  )
  return { path: runs.join(''), size }
}
