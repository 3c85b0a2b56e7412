import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'

type Props = {
  isOn: boolean
  /** What the hidden content looks like from afar. */
  look?: 'rows' | 'chart'
  /** Of what stands in for the content. */
  height: number
  /** Lies over it and is read out: why there is nothing to see. */
  guide?: ReactNode
  children: ReactNode
}

/**
 * Hides what somebody may not see. A blur over the real content could be read by a screen reader, and by
 * anybody where the device draws none: so the content isn't drawn, only something that looks like it.
 */
export function PrivacyBlur({ isOn, look = 'rows', height, guide, children }: Props) {
  if (!isOn) return children
  return (
    <View style={[styles.place, { minHeight: height }]}>
      <View
        accessible
        role="img"
        aria-label={getMessage('Spoken.hidden')}
        style={StyleSheet.absoluteFill}
      >
        {look === 'chart' ? <Hills /> : <Rows count={Math.max(1, Math.floor(height / ROW))} />}
      </View>
      {guide}
    </View>
  )
}

const ROW = 50
const ENDS = [62, 48, 70, 55]
const HILLS = [30, 38, 34, 48, 56, 50, 62, 74, 68, 82]

/** A spot without edges. */
function Haze({ style }: { style: ViewStyle }) {
  const { colors } = useAppTheme()
  const color = colors.Gray07
  return (
    <View
      style={[
        { borderRadius: rounded.radius_full, backgroundColor: color },
        { boxShadow: `0 0 10px 5px ${color}` },
        style,
      ]}
    />
  )
}

const Rows = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, at) => (
    <View key={at} style={styles.row}>
      <Haze style={styles.logo} />
      <Haze style={{ width: `${ENDS[at % ENDS.length]! / 2}%`, height: 6 }} />
      <Haze style={styles.figure} />
    </View>
  ))

const Hills = () => (
  <View style={styles.hills}>
    {HILLS.map((height, at) => (
      <Haze key={at} style={{ flex: 1, height: `${height}%` }} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  place: { overflow: 'hidden', borderRadius: rounded.radius_10 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_20,
    paddingHorizontal: spacing.spacing_20,
  },
  logo: { width: 14, height: 14 },
  figure: { width: '18%', height: 6, marginLeft: 'auto' },
  hills: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', padding: spacing.spacing_15 },
})
