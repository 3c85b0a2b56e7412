import { StyleSheet, View } from 'react-native'
import { spacing } from '@/core/theme/theme'
import { getMessage } from '@/i18n/getMessage'
import type { LeaderPosition } from '../api/positions'
import { OpenPosition } from './OpenPosition'
import { SectionEmpty } from './SectionEmpty'

type Props = {
  positions?: LeaderPosition[]
  /** Shows how much each one is, and its prices too. */
  isCopyBot?: boolean
}

/** The positions that a key has open, or "-" if nobody knows them. */
export function PositionList({ positions, isCopyBot }: Props) {
  if (!positions?.length) {
    const text = positions ? getMessage('Copybot.Copybot.trading.no.position') : '-'
    return <SectionEmpty icon="chart-line-up" text={text} />
  }
  return (
    <View style={styles.positions}>
      {positions.map((position, place) => (
        <OpenPosition key={place} position={position} isCopyBot={isCopyBot} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ positions: { gap: spacing.spacing_10 } })
