import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { getRelativeTime } from '@/core/display/dates'
import { navigate } from '@/core/navigation/navigation'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { PostRecord } from '@/features/community/api/posts'
import { Pressable } from '@/ui/platform/Pressable'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

const MOST_LINES = 6

/** A post, as far as it is read in passing. */
export function PostRow({ post }: { post: PostRecord }) {
  const { colors } = useAppTheme()
  const { id, user, title, content, created_at } = post
  return (
    <Pressable
      focusInside
      role="link"
      underlayColor={colors.Gray09}
      onPress={() => navigate(SCREEN.Post, { id })}
      style={[styles.post, { borderBottomColor: colors.Gray08 }]}
    >
      <View style={styles.writer}>
        <ZelThumbnail id={user.id} uri={user.thumbnail} style={styles.picture} />
        <Text font="bodyMedium2_Bold" numberOfLines={1} style={styles.name}>
          {user.name}
        </Text>
        <Text font="caption1" color="Gray03">
          {getRelativeTime(created_at)}
        </Text>
      </View>
      {title ? <Text font="bodyTitle">{title}</Text> : null}
      {content ? <Text numberOfLines={MOST_LINES}>{content}</Text> : null}
    </Pressable>
  )
}

/** Stands where a post will be. */
export const PostRowPlaceholder = () => (
  <View style={styles.post}>
    <View style={styles.writer}>
      <Shimmer width={30} height={30} style={styles.picture} />
      <Shimmer width={120} height={16} />
    </View>
    <Shimmer width="100%" height={60} />
  </View>
)

const styles = StyleSheet.create({
  post: { gap: spacing.spacing_07, padding: spacing.spacing_20, borderBottomWidth: 1 },
  writer: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  picture: { width: 30, height: 30, borderRadius: rounded.radius_full },
  name: { flex: 1 },
})
