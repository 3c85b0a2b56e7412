/*
 * Fills the banner's place with a shimmer of the same height, margins and corners, so that nothing
 * below moves when the picture arrives.
 */
import { StyleSheet } from 'react-native'
import { rounded } from '@/core/theme/theme'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { useBannerSize } from './useBannerSize'

/** Stands where the banner will be. */
export const BannerPlaceHolder = () => (
  <Shimmer height={useBannerSize().height} style={styles.box} />
)

const styles = StyleSheet.create({
  box: { marginHorizontal: 20, borderRadius: rounded.radius_05 },
})
