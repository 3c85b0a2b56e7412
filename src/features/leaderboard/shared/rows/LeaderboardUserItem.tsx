import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { Pressable } from '@/ui/platform/Pressable'
import { RankSortType, RankType, type RankRecord } from '../../api/rank'
import { LEADERBOARD_USER_ITEM_HEIGHT } from '../layout'
import { OwnLeagueValue } from '../league/OwnLeagueValue'
import { RankComponent } from './RankComponent'
import { RankFollowButton } from './RankFollowButton'
import type { RankItemType } from './rankItemType'
import { RankRatioComponent } from './RankRatioComponent'
import { RankThumbnailComponent } from './RankThumbnailComponent'
import { RankUserInfoComponent } from './RankUserInfoComponent'
import { RankValueComponent } from './RankValueComponent'

type Props = RankRecord & {
  /** With it, the own row offers to join this league. */
  leagueId?: string
  itemType?: RankItemType
  rankType?: RankType
  scoreType?: RankSortType
  allTimeRankRatio?: number
}

/** A trader in a ranking. Every ranking of the app shows its rows by it. */
export function LeaderboardUserItem({
  leagueId,
  itemType = 'user',
  rankType = RankType.AllTime,
  scoreType = RankSortType.profit,
  allTimeRankRatio,
  ...record
}: Props) {
  const { colors } = useAppTheme()
  const { id = '', name, rank = 0, score, earn, rank_change, created_at, thumbnail } = record
  const isOwn = useSignedInId() === id && id !== ''
  const isTop = itemType === 'home_top'
  const tint = isTop ? colors.Primary_Tint02 : colors.Gray09

  const open = () => {
    const properties = { id, rank, profit: score, rank_change, score_type: scoreType }
    if (isOwn) {
      sendEvent('leaderboard__userCard_pressed_mine', properties)
      navigate(SCREEN.ProfileMine)
    } else {
      sendEvent('leaderboard__userCard_pressed_other', properties)
      navigate(SCREEN.ProfileOther, { id, graphType: scoreType, graphPeriod: rankType })
    }
  }

  const value = <RankValueComponent scoreType={scoreType} score={score} earn={earn} />
  return (
    <View testID="rank-row">
      <Pressable
        focusInside
        role="link"
        onPress={open}
        underlayColor={colors.Gray08}
        style={[styles.row, !isTop && styles.beforeButton, isOwn && { backgroundColor: tint }]}
      >
        {isTop ? (
          <RankRatioComponent allTimeRankRatio={allTimeRankRatio} />
        ) : (
          <RankComponent
            itemType={itemType}
            rank={rank}
            rank_change={rank_change}
            created_at={created_at}
          />
        )}
        <RankThumbnailComponent itemType={itemType} id={id} thumbnail={thumbnail} rank={rank} />
        <RankUserInfoComponent
          itemType={itemType}
          name={name}
          flags={record.flags}
          badges={record.badges}
          copy_exchanges={record.copy_exchanges}
          active_exchanges={record.active_exchanges}
        />
        {itemType === 'me' && leagueId ? (
          <OwnLeagueValue leagueId={leagueId}>{value}</OwnLeagueValue>
        ) : (
          value
        )}
      </Pressable>
      {!isOwn && (
        <View style={styles.button}>
          <RankFollowButton id={id} name={name} />
        </View>
      )}
    </View>
  )
}

const BUTTON_ROOM = 20 + 20 + 10

const styles = StyleSheet.create({
  row: {
    height: LEADERBOARD_USER_ITEM_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 20,
  },
  beforeButton: { paddingRight: BUTTON_ROOM },
  // Beside the pressable row, not in it: a button can't hold another.
  button: { position: 'absolute', right: 20, top: 0, bottom: 0, justifyContent: 'center' },
})
