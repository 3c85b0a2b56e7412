import type { CSSProperties } from 'react'
import type { Native } from '../device/engine'
import { isBold, toPixels } from '../device/texts'

/** The app hands its colours over as numbers, the alpha first. */
export function colorOf(value: unknown) {
  if (typeof value !== 'number') return value as string | undefined
  const [alpha, ...colors] = [24, 16, 8, 0].map(bits => (value >>> bits) & 255)
  return `rgba(${colors.join()}, ${(alpha! / 255).toFixed(3)})`
}

/** Most of a view's style has the same names on a page. */
const pick = (props: Native, names: RegExp): CSSProperties =>
  Object.fromEntries(
    Object.entries(props)
      .filter(([name]) => names.test(name))
      .map(([name, value]) => [name, /color$/i.test(name) ? colorOf(value) : value]),
  )

const withUnit = (value: unknown) => (typeof value === 'number' ? `${value}px` : value)

type Step = Record<string, number | string | number[]>
const stepsOf = (step: Step) =>
  Object.entries(step).map(([name, value]) => {
    if (name === 'matrix') return `matrix3d(${value})`
    return `${name}(${/translate|perspective/.test(name) ? withUnit(value) : value})`
  })
const transformOf = (steps: Step[] | string | undefined) =>
  Array.isArray(steps) ? steps.flatMap(stepsOf).join(' ') : steps

const shadowsOf = ({ boxShadow = [], elevation }: Native): string =>
  [
    ...boxShadow.map((shadow: Native) =>
      [
        shadow.inset && 'inset',
        ...[shadow.offsetX, shadow.offsetY, shadow.blurRadius, shadow.spreadDistance].map(
          (length = 0) => `${length}px`,
        ),
        colorOf(shadow.color),
      ]
        .filter(Boolean)
        .join(' '),
    ),
    ...(elevation ? [`0 ${elevation / 2}px ${elevation}px rgba(0, 0, 0, 0.25)`] : []),
  ].join()

export const boxStyleOf = (props: Native): CSSProperties => ({
  ...pick(props, /^(border\w*(Width|Radius|Color|Style)|opacity|backgroundColor)$/),
  transform: transformOf(props.transform),
  transformOrigin: [props.transformOrigin].flat().map(withUnit).join(' '),
  boxShadow: shadowsOf(props),
  overflow: ['hidden', 'scroll'].includes(props.overflow) ? 'hidden' : undefined,
})

/** The style of letters that have become smaller by `scale`. */
export const textStyleOf = (props: Native, scale = 1): CSSProperties => ({
  ...pick(
    props,
    /^(color|fontWeight|fontStyle|letterSpacing|textAlign|textTransform|textDecorationLine)$/,
  ),
  ...(isBold(props) && { fontWeight: 700 }),
  fontSize: props.fontSize && toPixels(props.fontSize) * scale,
})

export const paddingOf = (props: Native) =>
  [
    ['paddingTop', 'paddingVertical'],
    ['paddingRight', 'paddingHorizontal'],
    ['paddingBottom', 'paddingVertical'],
    ['paddingLeft', 'paddingHorizontal'],
  ]
    .map(([own, both]) => withUnit(props[own!] ?? props[both!] ?? props.padding ?? 0))
    .join(' ')
