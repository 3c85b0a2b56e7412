import { bars } from '../device/nativeViews'
import type { SeenText } from './readTexts'

/** In pixels. Letters of other widths and rounded lines aren't worth a word. */
const leeway = 5

/** By how much what is below the system's bars stands lower than on a page, without and with a header. */
const usualShifts = [bars.top, bars.top + bars.header - 64]

const isFar = (distance: number) => Math.abs(distance) > leeway
const shorten = (text: string) => (text.length > 40 ? `${text.slice(0, 39)}…` : text)
const list = (texts: SeenText[]) => texts.map(({ text }) => shorten(text)).join(' | ')

/** What differs between a text on the phone and the same one in the browser, which is `lower` than all before. */
function differences(ours: SeenText, theirs: SeenText, lower: number) {
  const [left, wider] = [ours.x - theirs.x, ours.width - theirs.width]
  // One of its edges or its middle is in place.
  const isAside = [left, left + wider, left + wider / 2].every(isFar)
  const isHigher = Math.max(ours.height / theirs.height, theirs.height / ours.height) > 1.5
  return [
    isAside && `${Math.round(Math.abs(left))} further ${left < 0 ? 'left' : 'right'}`,
    isFar(lower) && `${Math.round(Math.abs(lower))} ${lower < 0 ? 'higher' : 'lower'}`,
    isHigher && `${Math.round(ours.height)} high, not ${Math.round(theirs.height)}`,
    ours.color !== theirs.color && `${ours.color}, not ${theirs.color}`,
    ours.isBold !== theirs.isBold && (ours.isBold ? 'bold' : 'not bold'),
  ].filter(Boolean)
}

/** Tells which texts of the phone stand elsewhere than in the browser, look different, or are on one side only. */
export function compareTexts(phone: SeenText[], browser: SeenText[]) {
  const left = [...browser]
  const missing: SeenText[] = []
  const lines: string[] = []
  // Whatever is below something higher stands lower, which is told once.
  let shift = bars.top
  for (const ours of phone) {
    const distanceTo = ({ x, y }: SeenText) => Math.abs(x - ours.x) + Math.abs(y + shift - ours.y)
    const [theirs] = left
      .filter(({ text }) => text.toLowerCase() === ours.text.toLowerCase())
      .sort((one, other) => distanceTo(one) - distanceTo(other))
    if (!theirs) {
      missing.push(ours)
      continue
    }
    left.splice(left.indexOf(theirs), 1)
    const [lower = 0] = [shift, ...usualShifts]
      .map(known => ours.y - theirs.y - known)
      .sort((one, other) => Math.abs(one) - Math.abs(other))
    shift = ours.y - theirs.y
    const found = differences(ours, theirs, lower)
    if (found.length > 0) lines.push(`"${shorten(ours.text)}": ${found.join(', ')}`)
  }
  if (missing.length > 0) lines.push(`only on the phone: ${list(missing)}`)
  if (left.length > 0) lines.push(`only in the browser: ${list(left)}`)
  return lines
}
