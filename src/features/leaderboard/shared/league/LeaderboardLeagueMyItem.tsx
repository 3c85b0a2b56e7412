import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useExchange } from '@/core/exchanges/exchanges'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import type { LeagueRecord } from '../../api/leagues'
import { RankSortType, type RankRecord } from '../../api/rank'
import { LEADERBOARD_USER_ITEM_HEIGHT } from '../layout'
import { isJoinableFromRow } from './leagueTime'
import { LeagueJoinButton2 } from './LeagueJoinButton2'
import { RankComponent } from '../rows/RankComponent'
import type { RankItemType } from '../rows/rankItemType'
import { RankThumbnailComponent } from '../rows/RankThumbnailComponent'
import { RankUserInfoComponent } from '../rows/RankUserInfoComponent'
import { RankValueComponent } from '../rows/RankValueComponent'

type Props = RankRecord & {
  itemType: RankItemType
  league: LeagueRecord
  /** Runs after the user has joined. */
  leagueRefetch: () => void
}

/** The user's own place in a league, or the way into it while they may still join. */
export function LeaderboardLeagueMyItem({ itemType, league, leagueRefetch, ...own }: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const exchange = useExchange(league.filter?.exchange)
  const isJoinable = isJoinableFromRow(league)
  const { id, rank = 0, rank_change, score, earn } = own

  const open = () => {
    const properties = { id, rank, profit: score, rank_change }
    sendEvent('leaderboard__userCard_pressed_main_mine', properties)
    navigate(SCREEN.ProfileMine)
  }

  return (
    <View style={styles.row}>
      <Pressable
        focusInside
        role="link"
        onPress={open}
        underlayColor={theme.colors.Gray08}
        style={styles.cells}
      >
        <RankComponent
          itemType={itemType}
          rank={rank}
          rank_change={rank_change}
          created_at={own.created_at}
        />
        <RankThumbnailComponent itemType={itemType} id={id} thumbnail={own.thumbnail} rank={rank} />
        <RankUserInfoComponent
          itemType={itemType}
          name={own.name}
          flags={own.flags}
          badges={own.badges}
          copy_exchanges={own.copy_exchanges}
          active_exchanges={own.active_exchanges}
        />
        {!isJoinable && (
          <View style={styles.value}>
            <RankValueComponent scoreType={RankSortType.profit} score={score} earn={earn} />
          </View>
        )}
      </Pressable>
      {isJoinable && (
        <LeagueJoinButton2
          key={league.id}
          isLogin
          exchange={exchange}
          league_id={league.id}
          name={league.name}
          text={getMessage('Rank.LeagueListItem.league.status.join')}
          joinLog={() => sendEvent('leaderboard_league_user_item_join')}
          onSuccess={leagueRefetch}
          containerStyle={styles.join}
          textStyle={styles.joinText}
        />
      )}
    </View>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    row: {
      height: LEADERBOARD_USER_ITEM_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      backgroundColor: colors.Gray09,
    },
    cells: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center' },
    // The other rows have their follow button here.
    value: { marginRight: 50 },
    join: {
      height: 34,
      minWidth: 80,
      alignItems: 'center',
      justifyContent: 'center',
      marginRight: 20,
      paddingHorizontal: spacing.spacing_15,
      borderRadius: rounded.radius_full,
      backgroundColor: colors.Primary,
    },
    joinText: { ...typography.bodyMedium2_Bold, color: colors.White },
  })
