import { StyleSheet, View } from 'react-native'
import { getRankBadgeColor } from '@/core/theme/colorRules'
import { rounded } from '@/core/theme/theme'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { RankItemType } from './rankItemType'

type Props = { itemType: RankItemType; id?: string; thumbnail?: string; rank?: number }

/** A trader's picture, with a medal on the first three. */
export function RankThumbnailComponent({ itemType, id, thumbnail, rank = 0 }: Props) {
  const medal = itemType === 'hot' || itemType === 'home_top' ? undefined : getRankBadgeColor(rank)
  return (
    <View style={styles.cell}>
      <ZelThumbnail id={id} uri={thumbnail} style={styles.picture} />
      {medal && <View style={[styles.medal, { backgroundColor: medal }]} />}
    </View>
  )
}

const styles = StyleSheet.create({
  cell: { marginRight: 10 },
  picture: { width: 36, height: 36, borderRadius: rounded.radius_full },
  medal: {
    position: 'absolute',
    top: -4,
    right: -4,
    width: 16,
    height: 16,
    borderRadius: rounded.radius_full,
  },
})
