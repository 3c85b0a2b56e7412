import Svg, { Circle, G, Path, Rect } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Person } from '@/features/copy/shared/Person'

/** The trades of a leader, and the same ones beside them in a smaller account. */
export function CopyingDrawing() {
  const { colors } = useAppTheme()
  return (
    <Svg
      width={320}
      height={300}
      viewBox="-7 0 320 300"
      aria-hidden
      style={{ alignSelf: 'center' }}
    >
      <Path
        d="M152 62h52a34 34 0 0 1 34 34v6"
        fill="none"
        stroke={colors.Primary}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeDasharray="1 8"
      />
      <Path
        d="M230 96l8 9 8-9"
        fill="none"
        stroke={colors.Primary}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Account x={8} y={14} size={1} color={colors.Brown} ground={colors.Brown_Tint01} />
      <Account x={180} y={118} size={0.82} color={colors.Blue} ground={colors.Blue_Tint01} />
    </Svg>
  )
}

const trades = [true, false, true, true]

type Props = { x: number; y: number; size: number; color: string; ground: string }

function Account({ x, y, size, color, ground }: Props) {
  const { colors } = useAppTheme()
  return (
    <G x={x} y={y} scale={size}>
      <Rect width={144} height={204} rx={16} fill={ground} />
      <Person x={30} y={32} size={1.8} color={colors.White} ground={color} />
      <Rect x={58} y={20} width={60} height={9} rx={4.5} fill={color} />
      <Rect x={58} y={36} width={36} height={7} rx={3.5} fill={color} opacity={0.4} />
      {trades.map((isBuy, index) => (
        <Trade key={index} y={64 + index * 34} isBuy={isBuy} />
      ))}
    </G>
  )
}

function Trade({ y, isBuy }: { y: number; isBuy: boolean }) {
  const { colors } = useAppTheme()
  return (
    <G x={10} y={y}>
      <Rect width={124} height={28} rx={8} fill={colors.Background} />
      <Circle cx={16} cy={14} r={8} fill={isBuy ? colors.Primary : colors.Red} />
      <Path
        d={isBuy ? 'M16 18v-8m-3.5 3.5l3.5-3.5 3.5 3.5' : 'M16 10v8m-3.5-3.5l3.5 3.5 3.5-3.5'}
        fill="none"
        stroke={colors.White}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={32} y={11} width={34} height={6} rx={3} fill={colors.Gray05} />
      <Rect x={90} y={11} width={24} height={6} rx={3} fill={isBuy ? colors.Primary : colors.Red} />
    </G>
  )
}
