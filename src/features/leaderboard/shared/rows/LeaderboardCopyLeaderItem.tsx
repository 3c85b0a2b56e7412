import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { useBookmarkedLeader } from '@/features/copy/leaders/queries/bookmarkedLeader'
import { FavoriteStar } from '@/features/copy/leaders/shared/FavoriteStar'
import { openLeader } from '@/features/copy/leaders/shared/openLeader'
import type { CopyLeaderRankRecord } from '@/features/rankings/api/rank'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import { CopyLeaderFrame } from './CopyLeaderFrame'
import { CopyLeaderResult } from './CopyLeaderResult'
import { RankFollowButton } from './RankFollowButton'

type Props = CopyLeaderRankRecord & {
  /** On the home page a leader is followed, on the page of copy leaders marked as a favourite. */
  itemType: 'home' | 'copy'
  isLeft: boolean
}

/** A copy leader, with the way to copy them. */
export function LeaderboardCopyLeaderItem({ itemType, isLeft, ...leader }: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { id = '', user_id, username, name, thumbnail } = leader
  const { isBookmarkedLeader, handleBookmark } = useBookmarkedLeader()
  const userId = useSignedInId()
  const isMine = userId !== '' && user_id === userId

  const open = () => {
    sendEvent(`leaderboard__${itemType}_copyLeader_item`)
    openLeader(leader, isMine)
  }
  const copy = () => {
    sendEvent(`leaderboard__${itemType}_copyLeader_copy_btn`)
    if (userId) navigate(SCREEN.StartCopy, { id })
    else navigate(SCREEN.Login)
  }
  const bookmark = () => {
    sendEvent('leaderboard__copy_copyLeader_bookmark')
    handleBookmark(id, true)
  }
  const bookmarkToo = () => {
    if (!isBookmarkedLeader(id)) handleBookmark(id, true, true)
  }

  return (
    <CopyLeaderFrame isLeft={isLeft}>
      <Pressable
        focusInside
        role="link"
        onPress={open}
        underlayColor={theme.colors.Gray08}
        style={styles.card}
      >
        <View style={styles.header}>
          <ZelThumbnail id={id} uri={thumbnail} style={styles.picture} />
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
        <CopyLeaderResult {...leader} />
      </Pressable>
      <View style={styles.corner}>
        {itemType === 'copy' ? (
          <FavoriteStar name={name} isOn={isBookmarkedLeader(id)} onPress={bookmark} />
        ) : (
          user_id &&
          username &&
          !isMine && <RankFollowButton id={user_id} name={username} onFollow={bookmarkToo} />
        )}
      </View>
      <Pressable
        aria-label={getMessage('Spoken.copyLeader', { name })}
        hitSlop={COPY_AREA}
        onPress={copy}
        underlayColor={theme.colors.Primary_Tint03}
        style={styles.copy}
      >
        <Text style={styles.copyText}>Copy</Text>
      </Pressable>
    </CopyLeaderFrame>
  )
}

const COPY_HEIGHT = 28
const PADDING = spacing.spacing_10
// Down to the card's edge: a finger that lands just beside the button means it, not the profile.
const COPY_AREA = { top: 6, bottom: PADDING }

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    card: { padding: PADDING, paddingBottom: 2 * PADDING + COPY_HEIGHT, gap: 8 },
    header: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingRight: 25 },
    picture: { width: 24, height: 24, borderRadius: rounded.radius_full },
    name: { ...typography.bodySmall, flex: 1, fontWeight: '700', color: colors.Gray01 },
    corner: { position: 'absolute', top: PADDING + 2, right: PADDING },
    copy: {
      position: 'absolute',
      left: PADDING,
      right: PADDING,
      bottom: PADDING,
      height: COPY_HEIGHT,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: rounded.radius_05,
      backgroundColor: colors.Primary_Tint01,
    },
    copyText: { ...typography.bodySmall, color: colors.Primary_Shade },
  })
