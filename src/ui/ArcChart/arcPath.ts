type Arc = {
  center: { x: number; y: number }
  innerRadius: number
  outerRadius: number
  /** In radians, clockwise from straight up. */
  startAngle: number
  endAngle: number
  cornerRadius: number
}

/**
 * A part of a ring with rounded corners: the outline of a smaller one, to be drawn with a round stroke as
 * wide as `strokeWidth`.
 */
export function arcPath({ center, innerRadius, outerRadius, startAngle, endAngle, ...arc }: Arc) {
  const half = (endAngle - startAngle) / 2
  const sine = Math.sin(Math.min(half, Math.PI / 2))
  // A part too short for its corners gets smaller ones.
  const mostForLength = sine < 1 ? (innerRadius * sine) / (1 - sine) : Infinity
  const corner = Math.min(arc.cornerRadius, (outerRadius - innerRadius) / 2, mostForLength)

  const insetAt = (radius: number) => Math.min(Math.asin(corner / radius), half)
  const point = (radius: number, side: 1 | -1) => {
    const angle = side < 0 ? startAngle + insetAt(radius) : endAngle - insetAt(radius)
    const x = center.x + radius * Math.sin(angle)
    const y = center.y - radius * Math.cos(angle)
    return `${x.toFixed(3)} ${y.toFixed(3)}`
  }
  const outer = outerRadius - corner
  const inner = innerRadius + corner
  const isLarge = (radius: number) => Number(2 * (half - insetAt(radius)) > Math.PI)
  const path = [
    `M ${point(outer, -1)}`,
    `A ${outer} ${outer} 0 ${isLarge(outer)} 1 ${point(outer, 1)}`,
    `L ${point(inner, 1)}`,
    `A ${inner} ${inner} 0 ${isLarge(inner)} 0 ${point(inner, -1)}`,
    'Z',
  ].join(' ')
  return { path, strokeWidth: 2 * corner }
}
