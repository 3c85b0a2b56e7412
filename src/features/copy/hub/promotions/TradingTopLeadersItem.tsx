/*
 * Draws one leader as a card that opens the leader when pressed, with a star on top that toggles
 * the bookmark. The record passes through whole to the result and to the opening of the leader,
 * while `isLeft` goes only to the frame. The placeholder uses the same frame and card style, so
 * the grid has its shape before the leaders arrive.
 */
import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useBookmarkedLeader } from '@/features/copy/leaders/queries/bookmarkedLeader'
import { useCopyLeader } from '@/features/copy/leaders/queries/copyLeader'
import { FavoriteStar } from '@/features/copy/leaders/shared/FavoriteStar'
import { openLeader } from '@/features/copy/leaders/shared/openLeader'
import { CopyLeaderFrame } from '@/features/leaderboard/shared/rows/CopyLeaderFrame'
import { CopyLeaderResult } from '@/features/leaderboard/shared/rows/CopyLeaderResult'
import type { CopyLeaderRankRecord } from '@/features/rankings/api/rank'
import { Pressable } from '@/ui/platform/Pressable'
import { Shimmer } from '@/ui/Shimmer/Shimmer'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'

/**
 * `isLeft` concerns the place in the grid and isn't part of the record, which is why the component
 * splits it off before it hands the rest on.
 */
type Props = CopyLeaderRankRecord & { isLeft: boolean }

/** One of the best leaders, to look at or to remember. */
export function TradingTopLeadersItem({ isLeft, ...leader }: Props) {
  const { colors } = useAppTheme()
  // The id may be missing from a record. The empty string keeps the calls below typed, as they are
  // given a string.
  const { id = '', name, thumbnail } = leader
  const { isMineLeader } = useCopyLeader()
  const { isBookmarkedLeader, handleBookmark } = useBookmarkedLeader()
  const open = () => {
    sendEvent('copyTrading_tab__trading_top_leader_item_pressed')
    // Tells the opener whether the leader is the user's own, asked at the moment of the press and
    // not when the card is drawn.
    openLeader(leader, isMineLeader(id))
  }
  // The star is a sibling of the pressable area and not inside it, so a press on the star doesn't
  // also open the leader. Coming later, it is drawn above the card that it overlaps.
  return (
    <CopyLeaderFrame isLeft={isLeft}>
      <Pressable
        focusInside
        role="link"
        onPress={open}
        underlayColor={colors.Gray08}
        style={styles.card}
      >
        <ZelThumbnail id={id} uri={thumbnail} style={styles.picture} />
        <Text font="bodyMedium2_Bold" numberOfLines={1}>
          {name}
        </Text>
        <CopyLeaderResult {...leader} />
      </Pressable>
      <FavoriteStar
        name={name}
        isOn={isBookmarkedLeader(id)}
        onPress={() => handleBookmark(id)}
        style={styles.star}
      />
    </CopyLeaderFrame>
  )
}

/** Stands where a card will be. */
export const TradingTopLeadersItemPlaceholder = ({ isLeft }: { isLeft: boolean }) => (
  <CopyLeaderFrame isLeft={isLeft}>
    <View style={styles.card}>
      <Shimmer width={25} height={25} style={styles.round} />
      <Shimmer width="70%" height={20} style={styles.bar} />
      <Shimmer width="100%" height={24} style={styles.bar} />
      <Shimmer width="100%" height={13} style={styles.bar} />
      <Shimmer width="100%" height={13} style={styles.bar} />
    </View>
  </CopyLeaderFrame>
)

/**
 * Shared by the card and the star, so that the star's right edge lines up with the card's content.
 * The star lies 2 lower than the top of the content; changing the padding moves both.
 */
const PADDING = spacing.spacing_10

const styles = StyleSheet.create({
  card: { gap: spacing.spacing_07, padding: PADDING },
  picture: { width: 25, height: 25 },
  round: { borderRadius: rounded.radius_full },
  bar: { borderRadius: rounded.radius_03 },
  star: { position: 'absolute', top: PADDING + 2, right: PADDING },
})
