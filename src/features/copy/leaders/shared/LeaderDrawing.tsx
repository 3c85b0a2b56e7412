/*
 * Draws one large figure above three smaller ones, with a line from the large one to each of the
 * others. `isLeading` turns dashed grey lines into solid ones in the primary colour, and the
 * figures change colour with them. The drawing is hidden from screen readers, so the text around
 * it has to carry the meaning.
 */
import Svg, { Path } from 'react-native-svg'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Person } from '@/features/copy/shared/Person'

/**
 * Each x also serves as the React key, so no two may be equal. The outer two lie 78 to either side
 * of the leader's 120.
 */
const copiers = [
  { x: 42, y: 104 },
  { x: 120, y: 120 },
  { x: 198, y: 104 },
]
const leader = { x: 120, y: 42 }

/** A leader and those who copy, with the ties between them or without. */
export function LeaderDrawing({ isLeading }: { isLeading: boolean }) {
  const { colors } = useAppTheme()
  const tie = isLeading ? colors.Primary : colors.Gray05
  // The ties come first because SVG paints in order, and the figures then lie over their ends. The
  // first tie runs from the leader to the first copier as "M120 42L42 104".
  return (
    <Svg width={240} height={140} viewBox="0 0 240 140" aria-hidden style={{ alignSelf: 'center' }}>
      {copiers.map(({ x, y }) => (
        <Path
          key={x}
          d={`M${leader.x} ${leader.y}L${x} ${y}`}
          stroke={tie}
          strokeWidth={2}
          strokeDasharray={isLeading ? undefined : '3 7'}
        />
      ))}
      <Person
        {...leader}
        size={3.4}
        ground={isLeading ? colors.Primary : colors.Gray04}
        color={colors.White}
      />
      {copiers.map(place => (
        <Person
          key={place.x}
          {...place}
          size={1.7}
          ground={isLeading ? colors.Primary_Tint03 : colors.Gray07}
          color={isLeading ? colors.Primary : colors.Gray04}
        />
      ))}
    </Svg>
  )
}
