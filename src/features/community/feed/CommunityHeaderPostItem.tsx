/*
 * Draws one post as a pressable row: a megaphone, the title over its date, and a caret that hints
 * at the way onward. The row keeps no state, and all it shows comes from the record it is given. A
 * press logs the event and then opens the post's screen with nothing but the id, so that screen
 * loads the post by itself and doesn't rely on this record.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { formatDate } from '@/core/display/dates'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { PostRecord } from '../api/posts'
import { PostTitle } from '../shared/PostTitle'

/** A post that the service puts before all others. */
export function CommunityHeaderPostItem({ post }: { post: PostRecord }) {
  const { colors } = useAppTheme()
  const { id, title, created_at } = post
  // The title goes only into the event. The id goes into both the event and the route, so the two
  // name the same post.
  const open = () => {
    sendEvent('timeline__featured_post', { id, title })
    navigate(SCREEN.Post, { id })
  }
  return (
    <Pressable
      role="link"
      focusInside
      underlayColor={colors.Primary_Tint01}
      onPress={open}
      style={[
        styles.row,
        { backgroundColor: colors.Primary_Tint02, borderBottomColor: colors.Primary_Tint01 },
      ]}
    >
      <Icon name="megaphone" size={16} color={colors.Primary_Shade} />
      <View style={styles.texts}>
        <PostTitle post={post} isPlain color="Primary_Shade" numberOfLines={2} />
        <Text font="caption1" color="Gray02">
          {formatDate(created_at, getMessage('Timeline.ListPostFeatured.date.format'))}
        </Text>
      </View>
      <Icon name="caret-right" size={14} color={colors.Gray04} />
    </Pressable>
  )
}

/**
 * With `flex: 1` the texts take the width that the two icons leave, so a long title wraps within
 * its two lines and the caret stays at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    borderBottomWidth: 1,
  },
  texts: { flex: 1, gap: spacing.spacing_03 },
})
