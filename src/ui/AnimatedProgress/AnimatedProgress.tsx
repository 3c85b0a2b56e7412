import { StyleSheet, View } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { withOpacity } from '@/core/theme/withOpacity'
import { Ring } from '../Ring/Ring'

const DOT = 8
const PULSE = { initOpacity: 1, duration: 1000 }

type Props = { color: string; backgroundColor: string }

/** The dot that tells whether a bot or a leader is running. */
export const AnimatedProgress = ({ color, backgroundColor }: Props) => (
  <View style={styles.row}>
    <Ring {...PULSE} index={0} size={DOT} backgroundColor={withOpacity(backgroundColor, '20')} />
    <Ring {...PULSE} index={1} size={10} backgroundColor={withOpacity(backgroundColor, '30')} />
    <View style={[styles.dot, { backgroundColor: color }]} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  dot: { width: DOT, height: DOT, borderRadius: rounded.radius_full },
})
