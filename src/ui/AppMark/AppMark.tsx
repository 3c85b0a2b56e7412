/*
 * Draws a ring, a zigzag line within it and a short diagonal stroke at its lower right, all in one
 * colour; the fixed viewBox makes shapes and stroke widths scale together with `size`.
 */
import Svg, { Circle, Path } from 'react-native-svg'

type Props = { size: number; color: string }

/** The app's sign in any colour. */
export const AppMark = ({ size, color }: Props) => (
  <Svg width={size} height={size} viewBox="108 104 300 300" aria-hidden>
    <Circle cx={252} cy={248} r={118} fill="none" stroke={color} strokeWidth={37} />
    <Path d="M330 326L381 377" stroke={color} strokeWidth={40} strokeLinecap="round" />
    <Path
      d="M192 282L234 237L267 266L314 211"
      fill="none"
      stroke={color}
      strokeWidth={27}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
