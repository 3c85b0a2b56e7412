/** @jsxImportSource react */
import { createElement } from 'react'
import type { Native } from '../device/engine'
import type { View } from '../device/views'
import { colorOf } from './styles'

const tags: Record<string, string> = {
  RNSVGCircle: 'circle',
  RNSVGClipPath: 'clipPath',
  RNSVGDefs: 'defs',
  RNSVGEllipse: 'ellipse',
  RNSVGGroup: 'g',
  RNSVGLine: 'line',
  RNSVGLinearGradient: 'linearGradient',
  RNSVGMask: 'mask',
  RNSVGPath: 'path',
  RNSVGRadialGradient: 'radialGradient',
  RNSVGRect: 'rect',
  RNSVGText: 'text',
  RNSVGTSpan: 'tspan',
}
const sameNames = [
  ...['d', 'x', 'y', 'width', 'height', 'x1', 'y1', 'x2', 'y2', 'cx', 'cy', 'r', 'rx', 'ry'],
  ...['opacity', 'fillOpacity', 'strokeOpacity', 'strokeWidth'],
]

/** What react-native-svg has made of an element of a drawing, as that element again. */
function Shape({ view, drawing }: { view: View; drawing: number }) {
  const { props, name } = view
  // Each drawing has names of its own.
  const idOf = (name: string) => `${drawing}-${name}`
  const reference = (name?: string) => name && `url(#${idOf(name)})`
  const brush = (paint?: Native) => {
    if (!paint) return
    if (paint.type === 1) return reference(paint.brushRef)
    return paint.type === 2 ? 'currentColor' : colorOf(paint.payload)
  }
  // What isn't named there is black, and counts for nothing: the shape looks like what is around it.
  const hasFill = props.propList?.includes('fill')
  const empty = name === 'RNSVGGroup' ? undefined : 'none'
  const gradient: number[] = props.gradient ?? []
  return createElement(
    tags[name] ?? 'g',
    {
      ...Object.fromEntries(sameNames.map(name => [name, props[name]])),
      id: props.name && idOf(props.name),
      fill: hasFill ? (brush(props.fill) ?? empty) : undefined,
      stroke: brush(props.stroke),
      fillRule: props.fillRule === 0 ? 'evenodd' : undefined,
      strokeLinecap: ['butt', 'round', 'square'][props.strokeLinecap],
      strokeLinejoin: ['miter', 'round', 'bevel'][props.strokeLinejoin],
      strokeDasharray: props.strokeDasharray?.join(' '),
      transform: props.matrix && `matrix(${props.matrix.join(' ')})`,
      clipPath: reference(props.clipPath),
      mask: reference(props.mask),
      gradientUnits: props.gradientUnits === 1 ? 'userSpaceOnUse' : undefined,
      fontSize: props.font?.fontSize,
      fontWeight: props.font?.fontWeight,
      textAnchor: props.font?.textAnchor,
    },
    // A place and its colour by turns.
    gradient.map((offset, at) =>
      at % 2 ? null : <stop key={at} offset={offset} stopColor={colorOf(gradient[at + 1])} />,
    ),
    props.content,
    view.children.map(child => <Shape key={child.id} view={child} drawing={drawing} />),
  )
}

export function Drawing({ view }: { view: View }) {
  const { vbWidth, vbHeight, minX = 0, minY = 0, align = 'xMidYMid', ...props } = view.props
  const fit = props.meetOrSlice === 1 ? 'slice' : 'meet'
  return (
    <svg
      width="100%"
      height="100%"
      viewBox={vbWidth && [minX, minY, vbWidth, vbHeight].join(' ')}
      preserveAspectRatio={align === 'none' ? align : `${align} ${fit}`}
      color={colorOf(props.color)}
    >
      {view.children.map(child => (
        <Shape key={child.id} view={child} drawing={view.id} />
      ))}
    </svg>
  )
}
