import { StyleSheet } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** Stands where a league's banner and the steps to the next one will be. */
export const LeagueBannerPlaceHolder = () => <Shimmer height={177} style={styles.banner} />

const styles = StyleSheet.create({
  banner: { marginHorizontal: 20, marginBottom: 36, borderRadius: rounded.radius_05 },
})
