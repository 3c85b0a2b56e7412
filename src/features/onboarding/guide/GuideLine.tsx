import { useId } from 'react'
import { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'

type Props = { x: number; y: number; width: number; height: number; values: readonly number[] }

/** A rising line over a fading fill; `values` run from 0 at the bottom to 1 at the top. */
export function GuideLine({ x, y, width, height, values }: Props) {
  const { colors } = useAppTheme()
  const fill = useId()
  const step = width / (values.length - 1)
  const line = values.map((value, at) => `${at * step} ${(1 - value) * height}`).join('L')
  return (
    <G x={x} y={y}>
      <Defs>
        <LinearGradient id={fill} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.Primary} stopOpacity={0.25} />
          <Stop offset="1" stopColor={colors.Primary} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d={`M0 ${height}L${line}V${height}Z`} fill={`url(#${fill})`} />
      <Path
        d={`M${line}`}
        fill="none"
        stroke={colors.Primary}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
  )
}
