/*
 * Draws two figures joined by a dotted arc, with a present between them, as one SVG of fixed size.
 * The colours come from the theme, and screen readers skip it.
 */
import Svg, { G, Path, Rect } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Person } from '@/features/copy/shared/Person'

/** Two friends, and the present that is for both. */
export function InvitationDrawing() {
  const { colors } = useAppTheme()
  // Everything is centred on x = 75: the figures stand at 30 and 120, the arc runs from 34 to 116.
  // The present is drawn around its own origin, which the group moves to 75, 76.
  return (
    <Svg width={150} height={110} viewBox="0 0 150 110" aria-hidden style={{ alignSelf: 'center' }}>
      <Path
        d="M34 46Q75 -6 116 46"
        fill="none"
        stroke={colors.Primary}
        strokeWidth={2}
        strokeLinecap="round"
        strokeDasharray="1 6"
      />
      <Person x={30} y={68} size={2.3} color={colors.White} ground={colors.Primary} />
      <Person x={120} y={68} size={2.3} color={colors.White} ground={colors.Blue} />
      <G x={75} y={76}>
        <Rect x={-17} y={-12} width={34} height={28} rx={3} fill={colors.Tag_Yellow} />
        <Rect x={-20} y={-18} width={40} height={10} rx={3} fill={colors.Tag_Orange} />
        <Rect x={-3.5} y={-18} width={7} height={34} fill={colors.White} opacity={0.85} />
        <Path
          d="M0 -18C-16 -18 -14 -34 0 -20C14 -34 16 -18 0 -18Z"
          fill="none"
          stroke={colors.Tag_Orange}
          strokeWidth={3}
          strokeLinejoin="round"
        />
      </G>
    </Svg>
  )
}
