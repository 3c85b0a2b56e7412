/*
 * Fills a bottom sheet with the leagues under headings and hands the tapped one back. The leagues
 * of the query go through groupLeagues, which returns heading rows and league rows in one array,
 * and the row renderer draws each kind in its own way. A tap reports an event, passes the record
 * on and closes the sheet.
 */
import { StyleSheet } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { useGetLeague } from '@/features/leagues/queries/leagues'
import { LeaguesSheet } from '@/features/leagues/shared/LeaguesSheet'
import { getMessage } from '@/i18n/getMessage'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { groupLeagues, type LeagueRow } from './groupLeagues'
import { LeagueSelectBoxListItem } from './LeagueSelectBoxListItem'

type Props = { sheet: Sheet; setLeague: (league: LeagueRecord) => void }

/** All leagues there are, to choose one. */
export function LeagueSelectBoxList({ sheet, setLeague }: Props) {
  const { leagues, shown, showLeagues, previousLeagueCount, ...load } = useGetLeague()

  const handleLeagueSelect = (league: LeagueRecord) => {
    sendEvent('league_list__item')
    setLeague(league)
    sheet.close()
  }

  // Only league rows have a `league` key, so the `in` check tells the two kinds apart. A heading
  // whose count is undefined shows its title alone, while a count of 0 still reads "(0)".
  const renderItem = ({ item }: { item: LeagueRow }) =>
    'league' in item ? (
      <LeagueSelectBoxListItem
        league={item.league}
        canShowBadge={item.isShown}
        handleLeagueSelect={handleLeagueSelect}
      />
    ) : (
      <Text
        role="heading"
        aria-level={3}
        font="bodyMedium2_Bold"
        style={[styles.header, item.title === 'previous' && styles.laterHeader]}
      >
        {getMessage(`Leaderboard.league.modal.${item.title}`)}
        {item.count !== undefined && ` (${item.count})`}
      </Text>
    )

  // Without showLeagues the rows are one flat list with no headings. The sheet gets data for that
  // list only once the request for the shown leagues has failed.
  return (
    <LeaguesSheet
      sheet={sheet}
      // Rows that have been put in order later would run from under the finger.
      load={{ ...load, data: showLeagues || shown.failure ? load.data : undefined }}
      data={groupLeagues(leagues, showLeagues, previousLeagueCount)}
      renderItem={renderItem}
      contentContainerStyle={styles.list}
    />
  )
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.spacing_20 },
  header: { paddingVertical: spacing.spacing_10 },
  laterHeader: { marginTop: spacing.spacing_20 },
})
