import { readFileSync } from 'node:fs'
import { parse } from 'opentype.js'
import type { Native } from './engine'
import type { View } from './views'

export type Size = { width: number; height: number }

/** Pixels in a density-independent one. */
export const density = 2.625

/** What belongs together in a line, and the blanks behind it. */
type Word = { text: string; width: number; gap: number; isLast?: boolean }
type Line = { text: string; width: number }

/** A text as the layout needs it. */
export type Text = {
  words: Word[]
  fontSize: number
  lineHeight: number
  /** How many lines it may have. */
  limit: number
  shrinks: boolean
}

/** How a text stands in its place. */
export type Fitted = {
  /** What became of the size of its letters. */
  scale: number
  /** Also those for which there is no room. */
  lines: Line[]
  /** What all of its lines need. */
  height: number
}

/** Android's own letters: a function that measures them, for a size of 1. */
function readFont(weight: 400 | 700) {
  const file = require.resolve(`@fontsource/roboto/files/roboto-latin-${weight}-normal.woff`)
  const font = parse(Uint8Array.from(readFileSync(file)).buffer)
  const known = new Map<string, number>()
  const measure = (letter: string) => {
    const glyph = font.charToGlyphIndex(letter)
    if (glyph > 0) return font.glyphs.get(glyph).advanceWidth! / font.unitsPerEm
    if (/\p{Mark}|\p{Format}|\ufe0f/u.test(letter)) return 0
    if (/\p{Extended_Pictographic}/u.test(letter)) return 1.25
    return wide.test(letter) ? 0.92 : 0.6
  }
  return (letter: string) => {
    const width = known.get(letter) ?? measure(letter)
    known.set(letter, width)
    return width
  }
}

/** Korean, Japanese and Chinese: lines break between any two of these letters. */
const wide = /[\u1100-\u11ff\u2e80-\ua4cf\uac00-\ud7ff\uf900-\ufaff\uff00-\uffef]/
const blank = /[ \u200b]/
const opensWord = /[\p{L}\p{N}]/u

const fonts = { regular: readFont(400), bold: readFont(700) }
/** By its weight, or by its font: "Roboto-Bold". */
export const isBold = ({ fontWeight, fontFamily }: Native) =>
  fontWeight === 'bold' || Number(fontWeight) >= 600 || /-Bold$/.test(fontFamily)

const inherited = [
  'fontSize',
  'lineHeight',
  'fontFamily',
  'fontWeight',
  'letterSpacing',
  'textTransform',
]
const styleOf = (props: Native, outer: Native): Native => ({
  ...outer,
  ...Object.fromEntries(inherited.filter(name => name in props).map(name => [name, props[name]])),
})

/** Android draws letters and lines in whole pixels. */
export const toPixels = (length: number) => Math.ceil(length * density) / density
const sizeOf = ({ fontSize = 14 }: Native) => toPixels(fontSize)

/** A font's own height, with what Android adds above and below unless it is told not to. */
const heightOf = (style: Native, { includeFontPadding = true }: Native) =>
  toPixels(style.lineHeight ?? sizeOf(style) * (includeFontPadding ? 1.327 : 1.172))

/** Reads a text with all in it. Views that stand between its words have their size by then. */
export function readText(view: View, props: Native, sizeOfInner: (view: View) => Size): Text {
  const words: Word[] = []
  let [fontSize, lineHeight] = [0, 0]
  let word: Word = { text: '', width: 0, gap: 0 }
  const endWord = () => {
    if (word.text || word.gap || word.isLast) words.push(word)
    word = { text: '', width: 0, gap: 0 }
  }

  const write = (text: string, style: Native) => {
    const measure = isBold(style) ? fonts.bold : fonts.regular
    const size = sizeOf(style)
    fontSize = Math.max(fontSize, size)
    lineHeight = Math.max(lineHeight, heightOf(style, props))
    for (const letter of style.textTransform === 'uppercase' ? text.toUpperCase() : text) {
      const width = letter === '\n' ? 0 : measure(letter) * size + (style.letterSpacing ?? 0)
      if (letter === '\n') {
        word.isLast = true
        endWord()
      } else if (blank.test(letter)) word.gap += width
      else {
        const isBreak = wide.test(letter) || (/-$/.test(word.text) && opensWord.test(letter))
        if (word.gap || (isBreak && word.text) || (wide.test(word.text) && opensWord.test(letter)))
          endWord()
        word.text += letter
        word.width += width
      }
    }
  }
  const read = (part: View, outer: Native) => {
    if (part.name === 'RCTRawText') return write(String(part.props.text ?? ''), outer)
    if (!/Text$/.test(part.name)) {
      const { width, height } = sizeOfInner(part)
      word.text += '\ufffc'
      word.width += width
      lineHeight = Math.max(lineHeight, outer.lineHeight ? 0 : height)
      return
    }
    const style = styleOf(part.props, outer)
    for (const inner of part.children) read(inner, style)
  }

  if (view.name === 'AndroidTextInput') write(props.text || props.placeholder || ' ', props)
  else read(view, {})
  endWord()
  const limit = view.name === 'AndroidTextInput' && !props.multiline ? 1 : props.numberOfLines
  return {
    words,
    fontSize: fontSize || sizeOf(props),
    lineHeight: lineHeight || heightOf(props, props),
    limit: limit || Infinity,
    shrinks: Boolean(props.adjustsFontSizeToFit),
  }
}

/** A hundredth of a pixel is lost on the way to the layout and back. */
const slack = 0.01

function breakLines({ words }: Text, width: number, scale = 1) {
  const lines: Line[] = []
  let line: Line = { text: '', width: 0 }
  let gap = 0
  const endLine = () => {
    lines.push(line)
    line = { text: '', width: 0 }
    gap = 0
  }
  for (const word of words) {
    let { text } = word
    let rest = word.width * scale
    if (line.text && line.width + gap + rest > width + slack) endLine()
    // What is longer than a line breaks anywhere.
    while (rest > width + slack && text.length > 1) {
      const fitting = Math.max(1, Math.floor((text.length * width) / rest))
      const part = (rest * fitting) / text.length
      line = { text: text.slice(0, fitting), width: part }
      endLine()
      text = text.slice(fitting)
      rest -= part
    }
    line.text += (gap ? ' ' : '') + text
    line.width += gap + rest
    gap = word.gap * scale
    if (word.isLast) endLine()
  }
  return [...lines, line]
}

/** The least size to which letters shrink. */
const leastSize = Math.trunc(4 * density)

/**
 * By how much React Native shrinks a text until it fits. It looks for the size in steps and cuts off a fraction at
 * each, so that even a text that fits may come out smaller.
 */
function shrink(text: Text, { width, height }: Size) {
  const most = Math.round(text.fontSize * density)
  let [from, to, last, size] = [leastSize, Math.max(leastSize, most), most, most]
  for (;;) {
    const next = Math.trunc((from + to + 1) / 2)
    size = Math.max(Math.trunc(Math.fround(size * Math.fround(next / last))), leastSize)
    if (from === to) return size / most
    const { length } = breakLines(text, width, size / most)
    const isTooLong = length > text.limit || length * text.lineHeight > height + slack
    if (next > leastSize && isTooLong) to = to - from === 1 ? from : next
    else from = next
    last = next
  }
}

/** Puts a text into a place, whose height may be open. */
export function fitText(text: Text, room: Size): Fitted {
  const scale = text.shrinks ? shrink(text, room) : 1
  const lines = breakLines(text, room.width, scale)
  return { scale, lines, height: lines.length * text.lineHeight }
}

/** The place that a text asks for where it may have this much. */
export function measureText(text: Text, room: Size): Size {
  const { lines, scale } = fitText(text, room)
  // A text that breaks takes all of the width.
  const widest = Math.max(...breakLines(text, Infinity, scale).map(({ width }) => width))
  const lastGap = (text.words.at(-1)?.gap ?? 0) * scale
  return {
    width: Math.min(toPixels(widest + lastGap), room.width),
    height: Math.min(Math.min(lines.length, text.limit) * text.lineHeight, room.height),
  }
}
