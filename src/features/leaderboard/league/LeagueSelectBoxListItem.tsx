/*
 * Draws one league as a bordered row with its icon, its name and, where allowed, a tag for its
 * status. The status comes from the start and end times of the league, and a press gives the whole
 * record back to the caller.
 */
import { StyleSheet } from 'react-native'
import { getSymbolUrl } from '@/core/images/addresses'
import { rounded, spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { LeagueStatusTag } from '@/features/leagues/shared/LeagueStatusTag'
import { getLeagueStatus } from '@/features/leagues/shared/leagueTime'
import { Picture } from '@/ui/platform/Picture'
import { Pressable } from '@/ui/platform/Pressable'
import { useOverTime } from '@/ui/shared/useOverTime'
import { Text } from '@/ui/Text/Text'

type Props = {
  league: LeagueRecord
  /**
   * False keeps the tag away even where the times yield a status.
   */
  canShowBadge: boolean
  handleLeagueSelect: (league: LeagueRecord) => void
}

/** A league to choose from the list of all. */
export function LeagueSelectBoxListItem({ league, canShowBadge, handleLeagueSelect }: Props) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  // The status changes as time passes, so it is handed over as a function that can be called
  // again. It may be undefined, as for a league that starts at 0, hence the second check before
  // the tag.
  const status = useOverTime(() => getLeagueStatus(league.start_at, league.end_at))
  // The name takes the free width and is cut to one line, so a long one fits the fixed height and
  // leaves room for the tag.
  return (
    <Pressable
      focusInside
      onPress={() => handleLeagueSelect(league)}
      underlayColor={theme.colors.Gray08}
      style={styles.card}
    >
      <Picture source={getSymbolUrl(league.icon)} style={styles.icon} />
      <Text numberOfLines={1} weight="bold" style={styles.name}>
        {league.name}
      </Text>
      {canShowBadge && status && <LeagueStatusTag status={status} />}
    </Pressable>
  )
}

const createStyles = ({ colors }: AppTheme) =>
  StyleSheet.create({
    card: {
      height: 50,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.spacing_10,
      marginBottom: spacing.spacing_10,
      paddingHorizontal: spacing.spacing_15,
      borderWidth: 1,
      borderColor: colors.Gray07,
      borderRadius: rounded.radius_05,
    },
    icon: { width: 16, height: 16, borderRadius: rounded.radius_03 },
    name: { flex: 1 },
  })
