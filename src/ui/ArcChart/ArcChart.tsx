import Svg, { Path } from 'react-native-svg'
import { arcPath } from './arcPath'

type Props = {
  /** Shares of the arc, from its start to its end. */
  data: readonly { value: number; color: string }[]
  size: number
  innerRadius: number
  outerRadius: number
  /** In radians, clockwise from straight up. */
  startAngle?: number
  endAngle?: number
  cornerRadius?: number
  backgroundColor: string
}

/** A gauge that is open at the bottom. What it shows has to stand beside it. */
export function ArcChart({
  data,
  size,
  innerRadius,
  outerRadius,
  startAngle = -Math.PI / 2,
  endAngle = Math.PI / 2,
  cornerRadius = 10,
  backgroundColor,
}: Props) {
  const total = data.reduce((sum, { value }) => sum + value, 0)
  const angleAt = (at: number) => {
    const before = data.slice(0, at).reduce((sum, { value }) => sum + value, 0)
    return startAngle + (before / total) * (endAngle - startAngle)
  }
  const segment = (from: number, to: number, color: string, key?: number) => {
    const { path, strokeWidth } = arcPath({
      center: { x: size / 2, y: size / 1.4 },
      innerRadius,
      outerRadius,
      startAngle: from,
      endAngle: to,
      cornerRadius,
    })
    return (
      <Path
        key={key}
        d={path}
        fill={color}
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinejoin="round"
        strokeLinecap="round"
      />
    )
  }
  return (
    <Svg width={size} height={size} aria-hidden>
      {segment(startAngle, endAngle, backgroundColor)}
      {data.map(({ value, color }, at) =>
        value > 0 ? segment(angleAt(at), angleAt(at + 1), color, at) : null,
      )}
    </Svg>
  )
}
