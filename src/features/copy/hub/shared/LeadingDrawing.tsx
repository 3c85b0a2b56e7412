/*
 * Draws a leader above three copiers as a vector picture, with a dotted line and a coin between
 * the leader and each copier. All positions derive from the points below, so moving a person moves
 * the line and the coin too.
 */
import Svg, { Circle, G, Path } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Person } from '@/features/copy/shared/Person'

const leader = { x: 160, y: 76 }
/**
 * In units of the 320 by 256 view box. `x` also serves as the React key, so no two copiers may
 * share it.
 */
const copiers = [
  { x: 48, y: 196 },
  { x: 160, y: 216 },
  { x: 272, y: 196 },
]

/** A leader, to whom each of those who copy gives a part of what they earned. */
export function LeadingDrawing() {
  const { colors } = useAppTheme()
  // Later elements cover earlier ones, so the lines come first and end hidden beneath the people.
  // A coin lies 10 below the middle of its line: for the copier at 48, 196 that is 104, 146.
  return (
    <Svg width={320} height={256} viewBox="0 0 320 256" aria-hidden style={{ alignSelf: 'center' }}>
      {copiers.map(({ x, y }) => (
        <Path
          key={x}
          d={`M${x} ${y}L${leader.x} ${leader.y}`}
          stroke={colors.Primary}
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeDasharray="1 8"
        />
      ))}
      <Path d="M128 44l4-30 14 14 14-20 14 20 14-14 4 30z" fill={colors.Brown} opacity={0.5} />
      <Person {...leader} size={4.4} color={colors.White} ground={colors.Brown} />
      {copiers.map(({ x, y }) => (
        <G key={x}>
          <Person x={x} y={y} size={2.8} color={colors.White} ground={colors.Blue} />
          <Coin x={(x + leader.x) / 2} y={(y + leader.y) / 2 + 10} />
        </G>
      ))}
    </Svg>
  )
}

/**
 * The circles have no centre of their own and lie around 0, 0; the group moves both to the place.
 */
function Coin({ x, y }: { x: number; y: number }) {
  const { colors } = useAppTheme()
  return (
    <G x={x} y={y}>
      <Circle r={12} fill={colors.Tag_Yellow} />
      <Circle r={8} fill="none" stroke={colors.White} strokeWidth={2} />
    </G>
  )
}
