import { StyleSheet, View } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { Look } from '../gallery/Look'
import { Shimmer } from '../Shimmer/Shimmer'
import { SimplePlaceholder } from './SimplePlaceholder'

export const Gallery = () => (
  <>
    <Look name="200 by 60">
      <SimplePlaceholder width={200} height={60} />
    </Look>
    <Look name="Shimmer: the shapes of a row, in step">
      {[1, 2, 3].map(row => (
        <View key={row} style={styles.row}>
          <Shimmer width={36} height={36} style={{ borderRadius: rounded.radius_full }} />
          <Shimmer height={20} style={styles.name} />
          <Shimmer width={60} height={20} style={{ borderRadius: rounded.radius_03 }} />
        </View>
      ))}
    </Look>
  </>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, borderRadius: rounded.radius_03 },
})
