import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/display/dates'
import { formatComma } from '@/core/display/numbers'
import { useExchange } from '@/core/exchanges/exchanges'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { LeagueJoinButton } from '@/features/leagues/shared/join/LeagueJoinButton'
import { leagueDates } from '@/features/leagues/shared/leagueDates'
import { LeagueIcon } from '@/features/leagues/shared/LeagueIcon'
import { LeagueStatusTag } from '@/features/leagues/shared/LeagueStatusTag'
import {
  getLeagueStatus,
  hasEnded,
  isJoinableFromBanner,
  isRegistrationClosed,
  renderLeagueTime,
} from '@/features/leagues/shared/leagueTime'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { LabelValueRow } from '@/ui/LabelValueRow/LabelValueRow'
import { Pressable } from '@/ui/platform/Pressable'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { useOverTime } from '@/ui/shared/useOverTime'
import { Text } from '@/ui/Text/Text'
import { ZelButton } from '@/ui/ZelButton/ZelButton'

type Props = {
  league: LeagueRecord
  /** Shows the league's board. */
  handleLeagueSelect: (league: LeagueRecord) => void
  /** Opens the league's web page. */
  handleLeagueInfoSelect: (league: LeagueRecord) => void
  /** Runs after the user has joined. */
  onRefresh: () => void
  sheet: Sheet
}

/** A league to read about, to look at and to join. */
export function LeagueListItem({
  league,
  handleLeagueSelect,
  handleLeagueInfoSelect,
  onRefresh,
  sheet,
}: Props) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.card}>
      <Pressable
        focusInside
        role="link"
        underlayColor={colors.Gray08}
        onPress={() => handleLeagueInfoSelect(league)}
        style={styles.top}
      >
        <LeagueIcon league={league} />
        <View style={styles.names}>
          <Text font="bodyMedium1_Bold">{league.name}</Text>
          <LeagueListItemPeriodContainer league={league} />
        </View>
        <Icon name="caret-right" size={12} color={colors.Gray03} />
      </Pressable>
      <Pressable
        focusInside
        underlayColor={colors.Gray08}
        onPress={() => handleLeagueSelect(league)}
        style={styles.facts}
      >
        <LeagueListItemMiddleContainer league={league} />
      </Pressable>
      <LeagueListItemBottomContainer
        league={league}
        handleLeagueSelect={handleLeagueSelect}
        onRefresh={onRefresh}
        sheet={sheet}
      />
    </View>
  )
}

function LeagueListItemPeriodContainer({ league: { start_at, end_at } }: Pick<Props, 'league'>) {
  const status = useOverTime(() => getLeagueStatus(start_at, end_at))
  const time = useOverTime(() =>
    renderLeagueTime(status === 'live' ? 'left' : 'to', start_at, end_at),
  )
  if (!status) return null
  const dates = leagueDates(start_at, end_at)
  const texts = { live: time, soon: `${dates} · ${time}`, ended: dates }
  return (
    <View style={styles.period}>
      <LeagueStatusTag status={status} />
      <Text
        font="caption1"
        color="Gray02"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.time}
      >
        {texts[status]}
      </Text>
    </View>
  )
}

function LeagueListItemMiddleContainer({ league }: Pick<Props, 'league'>) {
  const { prize_pool, members_count, filter, register_by } = league
  const deadline = getMessage('utils.common.getRelativeTime.dateWithTime.format')
  const isOver = useOverTime(() => hasEnded(league))
  return (
    <>
      <Fact label={getMessage('Rank.LeagueListItem.prizePool.title')} value={prize_pool} isBold />
      <Fact
        label={getMessage('Rank.LeagueListItem.participants.title')}
        value={formatComma(members_count)}
        isBold
      />
      <Fact
        label={getMessage('Rank.LeagueListItem.requirements.title')}
        value={filter?.min_balance}
      />
      {!isOver && (
        <Fact
          label={getMessage('Rank.LeagueListItem.leaguePeriod.registerationEnds.title')}
          value={formatDate(register_by, deadline)}
        />
      )}
    </>
  )
}

type FactProps = { label: string; value?: string | number; isBold?: boolean }

const Fact = ({ label, value = '', isBold = false }: FactProps) => (
  <LabelValueRow
    label={label}
    value={
      <Text font={isBold ? 'bodyMedium2_Bold' : 'bodyMedium2'} style={styles.value}>
        {value}
      </Text>
    }
  />
)

function LeagueListItemBottomContainer({
  league,
  handleLeagueSelect,
  onRefresh,
  sheet,
}: Omit<Props, 'handleLeagueInfoSelect'>) {
  const exchange = useExchange(league.filter?.exchange)
  const isOver = useOverTime(() => hasEnded(league))
  const isJoinable = useOverTime(() => isJoinableFromBanner(league))
  const isJoined = useOverTime(() => Boolean(league.is_joined) && !isRegistrationClosed(league))
  if (!isOver && !isJoinable && !isJoined) return null
  return (
    <View style={styles.buttons}>
      {isOver && (
        <ZelButton
          type="border"
          heightSize="small"
          text={getMessage('Rank.LeagueListItem.league.status.details')}
          onPress={() => handleLeagueSelect(league)}
        />
      )}
      {isJoinable && (
        <LeagueJoinButton
          heightSize="small"
          league_id={league.id}
          name={league.name}
          exchange={exchange}
          text={getMessage('Rank.LeagueListItem.league.status.join')}
          joinLog={() => sendEvent('league_list__item_join_league')}
          onSuccess={onRefresh}
          sheet={sheet}
        />
      )}
      {isJoined && (
        <LeagueJoinButton
          heightSize="small"
          hasJoined
          text={getMessage('Rank.LeagueListItem.league.status.participating')}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { paddingVertical: spacing.spacing_10 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  names: { flex: 1, gap: spacing.spacing_05 },
  period: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_05 },
  time: { flexShrink: 1 },
  facts: {
    gap: spacing.spacing_07,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
  value: { flexShrink: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
  buttons: {
    gap: spacing.spacing_10,
    paddingVertical: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
  },
})
