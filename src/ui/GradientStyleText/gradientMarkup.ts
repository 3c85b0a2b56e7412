import type { TextStyle } from 'react-native'
import type { AppTheme } from '@/core/theme/theme'

type Gradient = readonly [string, string, ...string[]]

type Piece =
  | { kind: 'plain'; text: string }
  | { kind: 'gradient'; text: string; colors?: Gradient; size?: TextStyle }

// On a share card the sign of the value decides: none, plus or minus.
const COLORS: Readonly<Record<string, Gradient>> = {
  snsDefault: ['#FFFFFF', '#E6E6E6', '#FFFFFF'],
  snsDefaultPlus: ['#7EEBC4', '#DBFFEE', '#7EEBC4'],
  snsDefaultMinus: ['#FF5050', '#FF9090', '#FF5050'],
  snsSecond: ['#2A3547', '#2A3547'],
  snsSecondPlus: ['#00A490', '#00A490'],
  snsSecondMinus: ['#D7434D', '#D7434D'],
}

const sizesOf = ({ typography }: AppTheme): Readonly<Record<string, TextStyle>> => ({
  display1: typography.display1,
  display2: typography.display2,
  headline: typography.headline,
  bodySmall: typography.bodySmall,
  caption1: typography.caption1,
  snsMainNumber: {
    // One of `cardFonts`.
    fontFamily: 'Roboto-Bold',
    fontSize: 37,
    lineHeight: 48,
    textAlign: 'center',
  },
})

const ELEMENTS = /(<gradient.*?>.*?<\/gradient.*?>)/
const CONTENT = /^<gradient.*?>(.*?)<\/gradient.*?>$/
const ATTRIBUTES = /(\w+)=([A-Za-z0-9]+)/g

/** Splits a text at its gradient elements: `<gradient color=snsDefault size=display1>12%</gradient>`. */
export function parseGradientMarkup(content: string, theme: AppTheme): Piece[] {
  const sizes = sizesOf(theme)
  return content
    .split(ELEMENTS)
    .filter(piece => piece !== '')
    .map(piece => {
      const text = CONTENT.exec(piece)?.[1]
      if (text === undefined) return { kind: 'plain', text: piece }
      const span: Piece = { kind: 'gradient', text }
      for (const [, name, value = ''] of piece.matchAll(ATTRIBUTES)) {
        if (name === 'color') span.colors = COLORS[value] ?? span.colors
        if (name === 'size') span.size = sizes[value] ?? span.size
      }
      return span
    })
}
