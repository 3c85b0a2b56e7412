import { StyleSheet } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { BANNER_WIDTH, RATIO } from '@/features/rankings/shared/layout'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** Stands where the banner will be. */
export const BannerPlaceHolder = () => <Shimmer height={BANNER_WIDTH * RATIO} style={styles.box} />

const styles = StyleSheet.create({
  box: { marginHorizontal: 20, borderRadius: rounded.radius_05 },
})
