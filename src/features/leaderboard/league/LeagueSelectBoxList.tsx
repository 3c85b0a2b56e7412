import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useThemeStyleSheet } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { Loading } from '@/ui/Loading/Loading'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetList } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import type { LeagueRecord } from '../api/leagues'
import { groupLeagues, type LeagueListItem } from './groupLeagues'
import { useGetLeague } from '../queries/leagues'
import { LeagueSelectBoxListItem } from './LeagueSelectBoxListItem'
import { ListEnd } from '@/ui/PageList/ListEnd'

type Props = { sheet: Sheet; setLeague: (league: LeagueRecord) => void }

/** All leagues there are, to choose one. */
export function LeagueSelectBoxList({ sheet, setLeague }: Props) {
  const styles = useThemeStyleSheet(createStyles)
  const {
    leagues,
    showLeagues,
    previousLeagueCount,
    isLoading,
    failure,
    isLoadingMore,
    nextPageFailure,
    fetchLeagues,
    fetchNextPage,
  } = useGetLeague()

  const handleLeagueSelect = (league: LeagueRecord) => {
    sendEvent('league_list__item')
    setLeague(league)
    sheet.close()
  }

  const renderItem = ({ item }: { item: LeagueListItem }) =>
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
        style={[styles.header, item.title === 'previous' && styles.laterHeader]}
      >
        {getMessage(`Leaderboard.league.modal.${item.title}`)} ({item.count})
      </Text>
    )

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="League list"
      title={getMessage('Leaderboard.league.allLeague')}
      isBarVisible
      snapPoints={['88%']}
      onOpen={() => void fetchLeagues()}
    >
      {failure ? (
        <LoadFailed failure={failure} onTryAgain={fetchLeagues} />
      ) : isLoading ? (
        <View style={styles.loading}>
          <Loading isLoading size={50} />
        </View>
      ) : (
        <SheetList
          data={groupLeagues(leagues, showLeagues, previousLeagueCount)}
          keyExtractor={({ id }) => id}
          renderItem={renderItem}
          ListFooterComponent={
            <ListEnd
              isLoading={isLoadingMore}
              failure={nextPageFailure}
              onTryAgain={fetchNextPage}
            />
          }
          onEndReachedThreshold={1}
          onEndReached={({ distanceFromEnd }) => {
            // Nothing is left to read on in a list that doesn't fill the sheet.
            if (distanceFromEnd !== 0 && !nextPageFailure) void fetchNextPage()
          }}
          contentContainerStyle={styles.list}
        />
      )}
    </ZelBottomSheetModal>
  )
}

const createStyles = ({ typography }: AppTheme) =>
  StyleSheet.create({
    loading: { marginTop: 80, alignItems: 'center' },
    list: { paddingHorizontal: spacing.spacing_20 },
    header: { ...typography.bodyMedium2_Bold, paddingVertical: spacing.spacing_10 },
    laterHeader: { marginTop: spacing.spacing_20 },
  })
