import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { Pressable } from '@/ui/platform/Pressable'
import { Text } from '@/ui/Text/Text'
import type { LeagueRecord } from '../../api/leagues'

type Props = {
  leagues: LeagueRecord[]
  currentLeagueId?: string
  setLeague: (league: LeagueRecord) => void
}

/** Steps through leagues one by one, without going round. */
export function LeagueBannerController({ leagues, currentLeagueId, setLeague }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const position = leagues.findIndex(({ id }) => id === currentLeagueId)
  if (position < 0 || leagues.length === 1) return null
  return (
    <View style={styles.row}>
      <Step direction="back" league={leagues[position - 1]} setLeague={setLeague} />
      <View style={styles.pill}>
        <Text style={styles.position}>{position + 1}</Text>
        <View style={styles.separator} />
        <Text style={styles.total}>{leagues.length}</Text>
      </View>
      <Step direction="next" league={leagues[position + 1]} setLeague={setLeague} />
    </View>
  )
}

type StepProps = {
  direction: 'back' | 'next'
  /** Where the step leads; at an end there is none. */
  league?: LeagueRecord
  setLeague: (league: LeagueRecord) => void
}

function Step({ direction, league, setLeague }: StepProps) {
  const { colors } = useAppTheme()
  const styles = useThemeStyleSheet(createStyles)
  const color = league ? colors.Gray02 : colors.Gray04
  const go = () => {
    if (!league) return
    sendEvent(`leaderboard_league_banner_${direction}`)
    setLeague(league)
  }
  return (
    <Pressable
      hitSlop={10}
      disabled={!league}
      onPress={go}
      activeOpacity={0.6}
      style={[styles.step, direction === 'next' && styles.next]}
    >
      <Icon name={direction === 'next' ? 'caret-right' : 'caret-left'} size={10} color={color} />
      <Text style={[styles.stepText, { color }]}>
        {getMessage(`Leaderboard.league.${direction}`)}
      </Text>
    </Pressable>
  )
}

const createStyles = ({ colors, typography }: AppTheme) => {
  const figure = { ...typography.caption1, fontVariant: ['tabular-nums' as const] }
  return StyleSheet.create({
    row: {
      height: 36,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: 20,
    },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing_05,
      paddingVertical: spacing.spacing_03,
      paddingHorizontal: spacing.spacing_10,
      borderRadius: rounded.radius_20,
      backgroundColor: colors.Gray08,
    },
    position: { ...figure, color: colors.Gray02 },
    separator: { width: 1, height: 8, backgroundColor: colors.Gray05 },
    total: { ...figure, color: colors.Gray04 },
    step: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing_03 },
    next: { flexDirection: 'row-reverse' },
    stepText: { ...typography.caption1, fontWeight: '700' },
  })
}
