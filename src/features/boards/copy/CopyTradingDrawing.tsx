import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'

/** One rising line, and another that follows it. */
export function CopyTradingDrawing() {
  const { colors } = useAppTheme()
  return (
    <Svg aria-hidden width={36} height={36} viewBox="0 0 36 36" fill="none">
      <Rect x={1} y={9} width={24} height={24} rx={6} fill={colors.Primary_Tint01} />
      <Path
        d="M5 27l6-6 4 3 6-8"
        stroke={colors.Primary}
        strokeOpacity={0.5}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Rect x={11} y={3} width={24} height={24} rx={6} fill={colors.Primary} />
      <Path
        d="M15 21l6-6 4 3 6-8"
        stroke={colors.White}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={31} cy={10} r={2} fill={colors.White} />
    </Svg>
  )
}
