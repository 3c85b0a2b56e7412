/*
 * Draws a small icon as one stroked path: letters or bars on the left, a downward arrow on the
 * right. The arrow stays the same, so only the order of what stands beside it tells the direction.
 */
import Svg, { Path } from 'react-native-svg'
import type { SortDirection } from '@/core/storage/usePreferences'
import { useAppTheme } from '@/core/theme/useAppTheme'

export type SortKind = 'alphabet' | 'amount'

const ARROW = 'M9.25 1.5V10.5M7.25 8.5L9.25 10.5L11.25 8.5'
/**
 * `top` is the upper edge of a letter 4.25 high: at 1 it ends at 5.25, at 6.75 it ends at 11.
 */
const [A, Z] = [
  (top: number) => `M.75 ${top + 4.25}L2.75 ${top}L4.75 ${top + 4.25}M1.5 ${top + 2.9}H4`,
  (top: number) => `M1 ${top}H4.5L1 ${top + 4.25}H4.5`,
]
/**
 * Bars lie at heights 2, 6 and 10.
 */
const bars = (...lengths: number[]) =>
  lengths.map((length, at) => `M.75 ${2 + at * 4}h${length}`).join('')

const drawings: Record<SortKind, Record<SortDirection, string>> = {
  alphabet: { asc: A(1) + Z(6.75), desc: Z(1) + A(6.75) },
  amount: { asc: bars(1.5, 3, 4.75), desc: bars(4.75, 3, 1.5) },
}

type Props = { kind: SortKind; direction: SortDirection; size?: number }

/** What a list is ordered by, and whether it rises or falls. */
export function SortIcon({ kind, direction, size = 12 }: Props) {
  const { colors } = useAppTheme()
  return (
    <Svg width={size} height={size} viewBox="0 0 12 12" aria-hidden>
      <Path
        d={drawings[kind][direction] + ARROW}
        fill="none"
        stroke={colors.Gray01}
        strokeWidth={1.1}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}
