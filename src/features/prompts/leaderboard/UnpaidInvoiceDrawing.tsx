import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'

/** A bill, and the time that runs out for it. */
export function UnpaidInvoiceDrawing() {
  const { colors } = useAppTheme()
  return (
    <Svg width={100} height={85} viewBox="0 0 100 85" aria-hidden>
      <Path
        d="M18 6h46a4 4 0 0 1 4 4v64l-9-6-9 6-9-6-9 6-9-6-9 6V10a4 4 0 0 1 4-4z"
        fill={colors.Gray08}
        stroke={colors.Gray06}
      />
      <Rect x={24} y={18} width={22} height={5} rx={2.5} fill={colors.Gray05} />
      <Rect x={24} y={32} width={34} height={4} rx={2} fill={colors.Gray06} />
      <Rect x={24} y={42} width={28} height={4} rx={2} fill={colors.Gray06} />
      <Circle cx={70} cy={54} r={20} fill={colors.Red} />
      <Path
        d="M70 43v11l7 5"
        fill="none"
        stroke={colors.White}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}
