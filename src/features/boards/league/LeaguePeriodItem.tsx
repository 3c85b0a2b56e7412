import { StyleSheet, View } from 'react-native'
import { formatComma } from '@/core/display/numbers'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { leagueDates } from '@/features/leagues/shared/leagueDates'
import { renderLeagueTime, type LeagueStatus } from '@/features/leagues/shared/leagueTime'
import { Icon, type IconName } from '@/ui/Icon/Icon'
import { useOverTime } from '@/ui/shared/useOverTime'
import { Text } from '@/ui/Text/Text'

type Props = Pick<LeagueRecord, 'start_at' | 'end_at' | 'prize_pool' | 'members_count'> & {
  leagueStatus: LeagueStatus
}

/** What matters of a league now: what is at stake while it runs, else when it does. */
export function LeaguePeriodItem({
  start_at,
  end_at,
  prize_pool,
  members_count,
  leagueStatus,
}: Props) {
  const time = useOverTime(() =>
    renderLeagueTime(leagueStatus === 'live' ? 'left' : 'to', start_at, end_at),
  )
  if (leagueStatus === 'live') {
    return (
      <>
        <Fact icon="trophy">{prize_pool || 0}</Fact>
        <Fact icon="user">{formatComma(members_count)}</Fact>
        <Fact icon="clock">{time}</Fact>
      </>
    )
  }
  return (
    <>
      <Text font="caption2" color="Gray02" numberOfLines={2} style={styles.shrinks}>
        {leagueDates(start_at, end_at)}
      </Text>
      {leagueStatus === 'soon' && <Fact icon="clock">{time}</Fact>}
    </>
  )
}

function Fact({ icon, children }: { icon: IconName; children: string | number }) {
  const { colors } = useAppTheme()
  return (
    <View style={styles.fact}>
      <Icon name={icon} size={10} color={colors.Gray02} />
      <Text font="caption2" color="Gray02" numberOfLines={1} style={styles.shrinks}>
        {children}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  fact: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
  shrinks: { flexShrink: 1 },
})
