import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useCurrency } from '@/core/display/currencies'
import { displayBalance } from '@/core/display/money'
import { displayPercent } from '@/core/display/numbers'
import { navigate } from '@/core/navigation/navigation'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { getPriceUpDownColorMode } from '@/core/theme/colorRules'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { useBookmarkedLeader } from '@/features/copy/leaders/queries/bookmarkedLeader'
import { getMessage } from '@/i18n/getMessage'
import { ExchangeTag } from '@/ui/ExchangeTag/ExchangeTag'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { SimpleGraph } from '@/ui/SimpleGraph/SimpleGraph'
import { Text } from '@/ui/Text/Text'
import { ZelThumbnail } from '@/ui/ZelThumbnail/ZelThumbnail'
import type { CopyLeaderRankRecord } from '../../api/rank'
import { CopyLeaderFrame } from './CopyLeaderFrame'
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
  const { id = '', user_id, username, name, thumbnail, score, exchanges, aum } = leader
  const { currency } = useCurrency()
  const { isBookmarkedLeader, handleBookmark } = useBookmarkedLeader()
  const userId = useSignedInId()
  const isMine = userId !== '' && user_id === userId

  const open = () => {
    sendEvent(`leaderboard__${itemType}_copyLeader_item`)
    if (isMine) navigate(SCREEN.LeaderControl, { id, type: 'leader_detail' })
    else navigate(SCREEN.CopyLeader, { id, name, thumbnail })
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
        <View style={[styles.line, { minHeight: GRAPH.height }]}>
          <Text style={[styles.profit, { color: getPriceUpDownColorMode(theme, score) }]}>
            {displayPercent(score)}%
          </Text>
          <SimpleGraph graphData={daily(leader.simple_graph)} {...GRAPH} />
        </View>
        <View style={styles.facts}>
          <View style={styles.line}>
            <Text style={styles.label}>
              {getMessage('CopyTrading.CopyTradingPromotion.item.exchange')}
            </Text>
            <ExchangeTag
              exchange={exchanges?.at(-1)}
              iconStyle={styles.exchange}
              textStyle={styles.value}
            />
          </View>
          <View style={styles.line}>
            <Text style={styles.label}>
              {getMessage('CopyTrading.CopyTradingPromotion.item.aum')}
            </Text>
            <Text numberOfLines={1} style={styles.value}>
              {displayBalance(currency, aum)}
            </Text>
          </View>
        </View>
      </Pressable>
      <View style={styles.corner}>
        {itemType === 'copy' ? (
          <Pressable
            hitSlop={15}
            aria-pressed={isBookmarkedLeader(id)}
            aria-label={getMessage('Spoken.favorite', { name })}
            onPress={bookmark}
          >
            <Icon
              filled
              name="star"
              size={20}
              color={isBookmarkedLeader(id) ? theme.colors.Tag_Yellow : theme.colors.Gray06}
            />
          </Pressable>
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

const GRAPH = { width: 30, height: 24, pathWidth: 0.76 }

// Only the order of the days counts: no date is shown.
const daily = (values: number[] = []) => values.map((value, timestamp) => ({ timestamp, value }))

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
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.spacing_05,
    },
    profit: { ...typography.bodyTitle, fontVariant: ['tabular-nums'] },
    facts: { gap: spacing.spacing_05 },
    label: { ...typography.caption2, color: colors.Gray03 },
    value: { ...typography.caption2, flexShrink: 1, color: colors.Gray02 },
    exchange: { width: 12, height: 12, marginRight: spacing.spacing_03 },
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
