/*
 * Shimmering shapes that hold the place of a comment and of a post until the real ones can be
 * drawn; they take no props and keep no state.
 */
import { StyleSheet, View } from 'react-native'
import { rounded, spacing } from '@/core/theme/theme'
import { phoneWide } from '@/ui/shared/phoneWide'
import { Shimmer } from '@/ui/Shimmer/Shimmer'

/** Stands where a comment will be. */
export const CommentPlaceholder = () => (
  <View style={styles.comment}>
    <Shimmer width={34} height={34} style={styles.round} />
    <View style={styles.column}>
      <Shimmer width={100} height={14} style={styles.line} />
      <Shimmer width="80%" height={14} style={styles.line} />
    </View>
  </View>
)

/** The shape of a post that is still being loaded. */
export const PostPlaceholder = () => (
  <View style={styles.post}>
    <View style={styles.writer}>
      <Shimmer width={36} height={36} style={styles.round} />
      <Shimmer width={140} height={16} style={styles.line} />
    </View>
    <Shimmer width="60%" height={18} style={styles.line} />
    <Shimmer width="100%" height={120} style={styles.line} />
  </View>
)

/**
 * A comment's placeholder is 80 high whatever is in it, so a list of them has an even rhythm. The
 * circle of 36 and the side padding of the post match the writer's row in PostContentHeader;
 * change them together, or the content jumps when it arrives.
 */
const styles = StyleSheet.create({
  comment: {
    height: 80,
    flexDirection: 'row',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  column: { flex: 1, gap: spacing.spacing_10 },
  post: { ...phoneWide, gap: spacing.spacing_15, padding: spacing.spacing_20 },
  writer: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_10 },
  round: { borderRadius: rounded.radius_full },
  line: { borderRadius: rounded.radius_03 },
})
