import type { Node, Yoga } from 'yoga-layout/load'
import type { Native } from './engine'

/** Values that are words, by what the engine calls their families: "flex-start" is ALIGN_FLEX_START. */
const families: Partial<Record<string, string>> = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
}
const lengths = [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'],
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis', 'aspectRatio'],
]
const edges = ['left', 'top', 'right', 'bottom', 'start', 'end', 'horizontal', 'vertical']

/** "horizontal" tells which way a list scrolls. */
const positions: Partial<Record<string, string>> = {
  all: 'inset',
  horizontal: 'insetInline',
  vertical: 'insetBlock',
}

const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1)

/** Hands the style among a view's properties to the engine that lays out. */
export function createStyler(yoga: Yoga) {
  const constants = yoga as unknown as Record<string, number>
  /** By which function each property is set, and for which edge. */
  const setters = new Map<string, [set: string, edge?: number]>([
    ...lengths.map(name => [name, [`set${capital(name)}`]] as const),
    ...Object.keys(families).map(name => [name, [`set${capital(name)}`]] as const),
    ['position', ['setPositionType']],
    ['gap', ['setGap', yoga.GUTTER_ALL]],
    ['rowGap', ['setGap', yoga.GUTTER_ROW]],
    ['columnGap', ['setGap', yoga.GUTTER_COLUMN]],
    ...[...edges, 'all'].flatMap(edge => {
      const at = constants[`EDGE_${edge.toUpperCase()}`]
      const end = edge === 'all' ? '' : capital(edge)
      return [
        [positions[edge] ?? edge, ['setPosition', at]],
        [`margin${end}`, ['setMargin', at]],
        [`padding${end}`, ['setPadding', at]],
        [`border${end}Width`, ['setBorder', at]],
      ] as const
    }),
  ] as [string, [string, number?]][])

  const set = (node: Node, style: Native) => {
    for (const [name, value] of Object.entries(style)) {
      const [setter, edge] = setters.get(name) ?? []
      const family = families[name]
      const known = family
        ? constants[`${family}_${String(value).toUpperCase().replace('-', '_')}`]
        : value
      if (!setter || known === undefined) continue
      const values = edge === undefined ? [known] : [edge, known]
      ;(node as unknown as Native)[setter](...values)
    }
  }
  return { set, has: (name: string) => setters.has(name) }
}
