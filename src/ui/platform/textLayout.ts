import type { TextLayoutEvent } from 'react-native'

type TextLayoutLine = TextLayoutEvent['nativeEvent']['lines'][number]

const SMALLEST_SIZE = 4
const STEP = 0.25

/** Sets the largest font size up to `largest` at which the text keeps to its lines. */
export function fitText(node: HTMLElement, lines: number, largest: number) {
  const content = document.createRange()
  content.selectNodeContents(node)
  const fits = (size: number) => {
    // Until something is written here the text has its full size. A write would make the browser lay out the
    // whole page again for each text.
    if (size < largest || node.style.fontSize) node.style.fontSize = `${size}px`
    const [taken, given] = [content.getBoundingClientRect(), node.getBoundingClientRect()]
    return lines === 1
      ? taken.width <= given.width
      : taken.height < given.height + given.height / lines / 2
  }
  if (fits(largest)) return
  let low = SMALLEST_SIZE
  let high = largest
  while (high - low > STEP) {
    const middle = (low + high) / 2
    if (fits(middle)) low = middle
    else high = middle
  }
  fits(low)
}

/** The lines that a text takes, each with its own text, as the native text view tells them. */
export function linesOf(node: HTMLElement): Partial<TextLayoutLine>[] {
  const origin = node.getBoundingClientRect()
  const lines: { text: string; left: number; right: number; top: number; bottom: number }[] = []
  const parts = document.createTreeWalker(node, NodeFilter.SHOW_TEXT)
  const range = document.createRange()
  for (let part = parts.nextNode(); part; part = parts.nextNode()) {
    const text = part.textContent ?? ''
    for (let at = 0; at < text.length; at += 1) {
      range.setStart(part, at)
      range.setEnd(part, at + 1)
      const { left, right, top, bottom } = range.getBoundingClientRect()
      const line = lines.at(-1)
      if (line && top < (line.top + line.bottom) / 2) {
        line.text += text[at]
        line.right = Math.max(line.right, right)
      } else {
        lines.push({ text: text[at]!, left, right, top, bottom })
      }
    }
  }
  return lines.map(({ text, left, right, top, bottom }) => ({
    text,
    x: left - origin.left,
    y: top - origin.top,
    width: right - left,
    height: bottom - top,
  }))
}
