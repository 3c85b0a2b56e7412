/*
 * Draws one post from top to bottom: the row of its writer, its words, its pictures, and the bar
 * with what can be done with it. It holds no state of its own, so whatever changes on screen comes
 * from the `post` it is given or from the theme, the window and the clock behind its hooks.
 * Callbacks go straight down: `onComment` to the bar, and the remaining props through the writer's
 * row to the menu.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { APP_DEFAULT_MAX_WIDTH } from '@/core/config/constants'
import { formatComma } from '@/core/display/numbers'
import { getImageUrlSized } from '@/core/images/addresses'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { FitImageModal } from '@/ui/FitImageModal/FitImageModal'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Sign } from '@/ui/platform/Sign'
import { useRelativeTime } from '@/ui/shared/useRelativeTime'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { PostVisibility, type PostRecord } from '../api/posts'
import { propertiesOf, openProfile } from '../shared/openProfile'
import { PostFeatures } from '../shared/PostFeatures'
import { PostMenu } from '../shared/PostMenu'
import { PostTitle } from '../shared/PostTitle'

type Props = {
  post: PostRecord
  onComment: () => void
  /**
   * Not named in PostContentHeader or PostWriter: it reaches PostMenu inside the rest props
   * `menu`. A prop added to this type takes the same way unless it is picked out first, as
   * `onComment` is.
   */
  onReport: (id: string) => void
}

/** A post in full, above its comments. */
export function PostContentHeader({ post, onComment, ...menu }: Props) {
  const { colors } = useAppTheme()
  // The hook follows the window, so pictures are measured again after a turn or a resize. The
  // smaller value wins: a window 390 wide gives 390 as long as the maximum is larger, and a wider
  // window stops at the maximum.
  const width = Math.min(useWindowDimensions().width, APP_DEFAULT_MAX_WIDTH)
  const { title, content, images } = post
  // A picture's key joins its position and its address, because a post may hold the same picture
  // twice: `0 a.png` and `1 a.png` stay distinct. The picture is shown at the size asked for with
  // '1200', while `address` carries the address as the post has it.
  return (
    <View>
      <PostWriter post={post} {...menu} />
      {(title || content) && (
        <View style={styles.texts}>
          <PostTitle post={post} />
          {content ? (
            <Text enableLink selectable font="bodyMedium1">
              {content}
            </Text>
          ) : null}
        </View>
      )}
      {images?.map((uri, at) => (
        <View key={`${at} ${uri}`} style={styles.picture}>
          <FitImageModal uri={getImageUrlSized(uri, '1200')} address={uri} width={width} />
        </View>
      ))}
      <View style={[styles.features, { borderTopColor: colors.Gray07 }]}>
        <PostFeatures post={post} onComment={onComment} />
      </View>
      <View style={{ height: 8, backgroundColor: colors.Gray08 }} />
    </View>
  )
}

function PostWriter({ post, ...menu }: Omit<Props, 'onComment'>) {
  const { colors } = useAppTheme()
  const { user, created_at, views, visibility } = post
  const age = useRelativeTime(created_at)
  // Shared by the thumbnail and the name, so both lead to the same profile and are recorded under
  // the same event. The rest of the row doesn't react to a press.
  const open = () =>
    openProfile(user.id, 'timeline__post_writer_container_pressed', propertiesOf(post))
  return (
    <View style={styles.writer}>
      <Pressable aria-label={user.name} activeOpacity={0.5} onPress={open}>
        <ZelThumbnail id={user.id} uri={user.thumbnail} style={styles.thumbnail} />
      </Pressable>
      <View style={styles.names}>
        <Text weight="bold" numberOfLines={1} onPress={open}>
          {user.name}
        </Text>
        <View style={styles.details}>
          <Text font="caption1" color="Gray02">
            {age} {getMessage('Timeline.ListPost.status.only.view', { view: formatComma(views) })}
          </Text>
          {visibility === PostVisibility.private && (
            <Sign aria-label={getMessage(`constants.post_visibility.${PostVisibility.private}`)}>
              <Icon name="lock" size={12} color={colors.Gray02} />
            </Sign>
          )}
        </View>
      </View>
      <PostMenu post={post} {...menu} />
    </View>
  )
}

/**
 * `names` takes what width the thumbnail and the menu leave, which is what makes a long name end
 * within its one line. Its `flex-start` keeps the name as wide as its letters, so that the empty
 * space beside it doesn't open the profile.
 */
const styles = StyleSheet.create({
  writer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingLeft: spacing.spacing_20,
    paddingRight: spacing.spacing_10,
  },
  thumbnail: { width: 36, height: 36 },
  names: { flex: 1, alignItems: 'flex-start' },
  details: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  texts: {
    gap: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_15,
  },
  picture: { marginBottom: spacing.spacing_10 },
  features: {
    flexDirection: 'row',
    paddingHorizontal: spacing.spacing_10,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
})
