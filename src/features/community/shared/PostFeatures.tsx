/*
 * Draws the bar under a post with like, comment and share, three places of equal width. Like and
 * comment go through one wrapper that records the press and then either acts or leads to the login
 * screen. Share goes past that wrapper. The like state and its count are read from the post passed
 * in, so they change when the owner passes a changed post.
 */
import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { IS_NARROW, PUBLIC_WEB_URL } from '@/core/config/constants'
import { SECOND } from '@/core/config/time'
import { share } from '@/core/device/share'
import { formatComma } from '@/core/display/numbers'
import { navigate } from '@/core/navigation/navigation'
import { signedInId } from '@/core/session/currentUser'
import { GuideId } from '@/core/state/appTour'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { AppTourWrapper } from '@/ui/AppTourWrapper/AppTourWrapper'
import { Icon, type FilledIconName } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { PostRecord } from '../api/posts'
import { mutateLikePost } from '../queries/likes'

const LIKE_MAY_MOVE = 2 * SECOND
/** In letters, also in Korean ones, which are wider. */
const ALWAYS_FITS = IS_NARROW ? 6 : 8

type Props = {
  post: PostRecord
  /** What a user does who wants to comment. */
  onComment: () => void
  /** The like button of a list's first post is a target of the tour. */
  isTourTarget?: boolean
}

/** What a reader can do with a post. Guests are asked to sign in first, but may share. */
export function PostFeatures({ post, onComment, isTourTarget = false }: Props) {
  // A post without is_liked counts as not liked. The default also keeps aria-pressed at false
  // instead of undefined, so the heart remains a toggle for screen readers, which the other two
  // buttons are not.
  const { id, likes_count, is_liked = false } = post

  // Gives back a handler and runs nothing during the render. The user is looked up at the press,
  // so a row drawn before signing in works afterwards without being drawn again. The event is sent
  // before that check and thus counts the presses of guests too. A guest's action is dropped, not
  // resumed after the login.
  const press = (event: string, run: () => void) => () => {
    sendEvent(event, { id })
    if (signedInId()) run()
    else navigate(SCREEN.Login)
  }
  // Not wrapped in press, since that would send guests to the login screen.
  const shareAddress = () => {
    sendEvent('timeline__post_share', { id })
    void share.shareText({ text: `${PUBLIC_WEB_URL}/post/${id}` })
  }

  // Built once and placed in either branch below, so the button is the same with and without the
  // tour around it.
  const like = (
    <Feature
      icon="heart"
      isOn={is_liked}
      text={`${getMessage('Timeline.ListPost.control.like')} ${formatComma(likes_count)}`}
      onPress={press('timeline__post_like', () => void mutateLikePost(post))}
    />
  )
  return (
    <View style={styles.bar}>
      {isTourTarget ? (
        <AppTourWrapper id={GuideId.TimelineLike} layoutCalculateTime={LIKE_MAY_MOVE}>
          <View style={styles.place}>{like}</View>
        </AppTourWrapper>
      ) : (
        <View style={styles.place}>{like}</View>
      )}
      <View style={styles.place}>
        <Feature
          icon="chat-circle"
          text={getMessage('Timeline.ListPost.control.comment')}
          onPress={press('timeline__post_comment', onComment)}
        />
      </View>
      <View style={styles.place}>
        <Feature
          icon="share-network"
          text={getMessage('Timeline.ListPost.control.share')}
          onPress={shareAddress}
        />
      </View>
    </View>
  )
}

type FeatureProps = { icon: FilledIconName; text: string; isOn?: boolean; onPress: () => void }

/**
 * One button of the bar. isOn decides the fill, the colour and the pressed state together. The
 * length of the whole text, label and count, decides about fitting: where ALWAYS_FITS is 8, a text
 * of 8 characters keeps its size and one of 9 may be shrunk to stay on its line.
 */
function Feature({ icon, text, isOn, onPress }: FeatureProps) {
  const { colors } = useAppTheme()
  const color = isOn ? 'Red' : 'Gray02'
  return (
    <Pressable activeOpacity={0.5} aria-pressed={isOn} onPress={onPress} style={styles.feature}>
      <Icon name={icon} size={13} filled={isOn} color={colors[color]} />
      <Text
        font="bodySmall"
        color={color}
        numberOfLines={1}
        // Half a count would be a wrong one. Few are so long, and fitting costs each row something.
        adjustsFontSizeToFit={text.length > ALWAYS_FITS}
        style={styles.text}
      >
        {text}
      </Text>
    </Pressable>
  )
}

/**
 * The text may shrink within its place, so that a long count doesn't push into the neighbouring
 * button. The height of 44 gives the small icons enough room for a finger.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row' },
  place: { flex: 1 },
  feature: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_05,
    paddingLeft: spacing.spacing_10,
  },
  text: { flexShrink: 1 },
})
