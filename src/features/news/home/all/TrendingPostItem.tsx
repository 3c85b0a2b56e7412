import { StyleSheet, View } from 'react-native'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { HubPostRecord } from '../../api/hubPosts'
import { PostInfo } from '../../shared/PostInfo'

type Props = {
  post: HubPostRecord
  /** The post's place in the list; nobody but analytics is told. */
  rank: number
}

/** One of the posts that are read most. */
export function TrendingPostItem({ post, rank }: Props) {
  const { colors } = useAppTheme()
  const { title, content, owner, link, thumbnail, created_at } = post
  const open = () => {
    sendEvent('news__all_breaking_item_clicked', { rank, title })
    void openWeb(link)
  }
  return (
    <Pressable
      role="link"
      focusInside
      underlayColor={colors.Gray08}
      onPress={open}
      style={trendingRow}
    >
      <View style={styles.texts}>
        <Text font="bodySmall" numberOfLines={2}>
          {title || content}
        </Text>
        <PostInfo owner={owner?.name} time={created_at} />
      </View>
      <View style={styles.picture}>
        {thumbnail ? <Picture source={thumbnail} style={styles.fill} /> : null}
      </View>
    </Pressable>
  )
}

export const trendingRow = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.spacing_15,
  paddingHorizontal: spacing.spacing_20,
  paddingVertical: spacing.spacing_10,
} as const

const styles = StyleSheet.create({
  texts: { flex: 1, gap: spacing.spacing_05 },
  picture: { width: 50, height: 50, borderRadius: rounded.radius_05, overflow: 'hidden' },
  fill: { flex: 1 },
})
