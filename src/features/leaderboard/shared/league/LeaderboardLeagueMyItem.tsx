import { StyleSheet, View } from 'react-native'
import { SCREEN } from '@/app/routes'
import { useExchange } from '@/core/exchanges/exchanges'
import { navigate } from '@/core/navigation/navigation'
import { useMe } from '@/core/session/useMe'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import type { LeagueRecord } from '../../api/leagues'
import { RankSortType } from '../../api/rank'
import { LEADERBOARD_USER_ITEM_HEIGHT } from '../layout'
import { isJoinableFromRow } from './leagueTime'
import { LeagueJoinButton2 } from './LeagueJoinButton2'
import { RankComponent } from '../rows/RankComponent'
import { ownRecord } from '../rows/ownRank'
import { RankThumbnailComponent } from '../rows/RankThumbnailComponent'
import { RankUserInfoComponent } from '../rows/RankUserInfoComponent'
import { RankValueComponent } from '../rows/RankValueComponent'

type Props = {
  league: LeagueRecord
  /** Runs after the user has joined. */
  leagueRefetch: () => void
}

/** The user's own place in a league, or the way into it while they may still join. */
export function LeaderboardLeagueMyItem({ league, leagueRefetch }: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const exchange = useExchange(league.filter?.exchange)
  const isJoinable = isJoinableFromRow(league)
  const { me, getName } = useMe()
  if (!me) return null
  const { id, name, thumbnail, flags, active_exchanges } = ownRecord(me, getName())
  const { my_league_rank: rank = 0, my_league_score: score } = league

  const open = () => {
    const properties = { id, rank, profit: score }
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
        <RankComponent itemType="league" rank={rank} created_at={me.created_at} />
        <RankThumbnailComponent itemType="league" id={id} thumbnail={thumbnail} rank={rank} />
        <RankUserInfoComponent
          itemType="league"
          name={name}
          flags={flags}
          active_exchanges={active_exchanges}
        />
        {!isJoinable && (
          <View style={styles.value}>
            <RankValueComponent scoreType={RankSortType.profit} score={score} />
          </View>
        )}
      </Pressable>
      {isJoinable && (
        <LeagueJoinButton2
          key={league.id}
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
