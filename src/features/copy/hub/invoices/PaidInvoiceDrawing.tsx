import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'

const LINES = [
  { y: 34, width: 30 },
  { y: 46, width: 44 },
  { y: 58, width: 44 },
]

/** A bill with nothing left on it to pay. */
export function PaidInvoiceDrawing({ size = 120 }: { size?: number }) {
  const { colors } = useAppTheme()
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120" aria-hidden>
      <Circle cx={60} cy={60} r={56} fill={colors.Gray08} />
      <Path
        d="M30 20h60v76l-7.5 6-7.5-6-7.5 6-7.5-6-7.5 6-7.5-6-7.5 6-7.5-6z"
        fill={colors.BottomSheet}
        stroke={colors.Gray05}
        strokeWidth={2}
        strokeLinejoin="round"
      />
      {LINES.map(({ y, width }) => (
        <Rect key={y} x={38} y={y} width={width} height={4} rx={2} fill={colors.Gray06} />
      ))}
      <Circle cx={88} cy={84} r={15} fill={colors.Primary} />
      <Path
        d="M81 84.5l5 5 9-10"
        fill="none"
        stroke={colors.White}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}
