import { StyleSheet, View } from 'react-native'
import { formatDate } from '@/core/display/dates'
import { formatComma } from '@/core/display/numbers'
import { useExchange } from '@/core/exchanges/exchanges'
import { showToast } from '@/core/feedback/showToast'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Pressable } from '@/ui/platform/Pressable'
import { useOverTime } from '@/ui/shared/useOverTime'
import { Text } from '@/ui/Text/Text'
import type { LeagueRecord } from '../../api/leagues'
import { LeagueJoinButton2 } from '../join/LeagueJoinButton2'
import { LeagueStatusTag } from '../LeagueStatusTag'
import {
  getLeagueStatus,
  isJoinableFromBanner,
  isParticipating,
  renderLeagueTime,
} from '../leagueTime'
import { LeagueBackground } from './LeagueBackground'

type Props = {
  league?: LeagueRecord
  /** Runs after the user has joined. */
  leagueRefetch: () => void
}

/** A league at a glance, with the way into it. */
export function LeagueBanner({ league = {}, leagueRefetch }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const { id, name, start_at, end_at, filter, start_url, is_joined } = league
  const exchange = useExchange(filter?.exchange)
  const status = useOverTime(() => getLeagueStatus(start_at, end_at))
  const time = useOverTime(() => {
    if (status === 'live') return renderLeagueTime('left', start_at, end_at)
    return status === 'soon' ? renderLeagueTime('to', start_at, end_at) : ''
  })
  const isJoinable = useOverTime(() => isJoinableFromBanner(league))
  const takesPart = useOverTime(() => isParticipating(league))
  const dateFormat = getMessage('Rank.LeagueListItem.league.start.date.format')
  const dates = [start_at, end_at].map(time => formatDate(time, dateFormat))

  const explainJoined = () => {
    sendEvent('leaderboard__league_banner_joined')
    showToast({ type: 'default', text: getMessage('Rank.LeagueListItem.league.joined.text') })
  }
  const openDetails = () => {
    const properties = { type: 'league', league_id: id, league_name: name, is_joined }
    sendEvent('leaderboard__league_banner_detail', properties)
    if (start_url) void openWeb(start_url)
  }

  return (
    <View style={styles.banner}>
      <LeagueBackground league={league} />
      <View style={styles.top}>
        {status && <LeagueStatusTag status={status} />}
        <Text style={styles.small}>{time}</Text>
      </View>
      <View>
        <Text numberOfLines={1} font="bodyTitle" color="White">
          {name}
        </Text>
        <Text style={styles.small}>{dates.some(Boolean) && dates.join(' - ')}</Text>
      </View>
      <View style={styles.facts}>
        <Fact label={getMessage('Rank.LeagueListItem.prizePool.title')} value={league.prize_pool} />
        <Fact
          label={getMessage('Rank.LeagueListItem.participants.title')}
          value={formatComma(league.members_count)}
        />
        <Fact
          label={getMessage('Rank.LeagueListItem.requirements.title')}
          value={filter?.min_balance}
        />
      </View>
      <View style={styles.buttons}>
        {isJoinable && (
          <LeagueJoinButton2
            // The next league's button isn't busy with this one.
            key={id}
            exchange={exchange}
            league_id={id}
            name={name}
            text={getMessage('Rank.LeagueListItem.league.status.join')}
            joinLog={() => sendEvent('leaderboard_league_banner_join')}
            onSuccess={leagueRefetch}
            containerStyle={styles.button}
            textStyle={styles.small}
          />
        )}
        {takesPart && (
          <BannerButton
            text={getMessage('Rank.LeagueListItem.league.status.participating')}
            onPress={explainJoined}
          />
        )}
        <BannerButton
          text={getMessage('Rank.LeagueListItem.league.detail')}
          onPress={openDetails}
        />
      </View>
    </View>
  )
}

function Fact({ label, value }: { label: string; value?: string | number }) {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <View screenReaderFocusable style={styles.fact}>
      <Text font="badge2" color="White">
        {label}
      </Text>
      <Text numberOfLines={1} font="bodySmall" color="White">
        {value}
      </Text>
    </View>
  )
}

function BannerButton({ text, onPress }: { text: string; onPress: () => void }) {
  const styles = useThemeStyleSheet(createStyles)
  return (
    <Pressable hitSlop={5} activeOpacity={0.6} onPress={onPress} style={styles.button}>
      <Text style={styles.small}>{text}</Text>
    </Pressable>
  )
}

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    banner: {
      overflow: 'hidden',
      gap: spacing.spacing_10,
      padding: spacing.spacing_15,
      marginHorizontal: 20,
      borderRadius: rounded.radius_05,
    },
    top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    small: { ...typography.caption2, color: colors.White },
    facts: { flexDirection: 'row', gap: spacing.spacing_20 },
    fact: { flexShrink: 1 },
    buttons: { flexDirection: 'row', gap: spacing.spacing_10 },
    button: {
      flex: 1,
      height: 34,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: rounded.radius_05,
      backgroundColor: '#FFFFFF1A',
    },
  })
