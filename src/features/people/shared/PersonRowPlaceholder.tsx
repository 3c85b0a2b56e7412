import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** A `PersonRow` that is still being loaded. */
export const PersonRowPlaceholder = ({ hasControl = false }: { hasControl?: boolean }) => (
  <View style={styles.row}>
    <Shimmer width={30} height={30} style={styles.picture} />
    <Shimmer width={80} height={14} style={styles.bar} />
    {hasControl && <Shimmer width={100} height={30} style={[styles.bar, styles.control]} />}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    height: 56,
    paddingHorizontal: spacing.spacing_20,
  },
  picture: { borderRadius: rounded.radius_full },
  bar: { borderRadius: rounded.radius_05 },
  control: { marginLeft: 'auto' },
})
