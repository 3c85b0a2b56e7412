/*
 * Shows the leagues in a bottom sheet, loaded afresh at each opening. The query hook supplies the
 * rows, the loading flags and the failures: a failed first load takes the place of the list, while
 * a failed further page shows at its foot, where scrolling doesn't ask again and only the retry
 * does. Both ways out of a row, to the league's web page and to its board, go through one guard,
 * so that one opening of the sheet leads to one place.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import type { LeagueRecord } from '@/features/leaderboard/api/leagues'
import { useCacheGetLeagues } from '@/features/leaderboard/queries/leagues'
import { getMessage } from '@/i18n/getMessage'
import { LoadFailed } from '@/ui/ApiErrorView/LoadFailed'
import { Divider } from '@/ui/Divider/Divider'
import { Loading } from '@/ui/Loading/Loading'
import { ListEnd } from '@/ui/PageList/ListEnd'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { SheetList } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { LeagueListItem } from './LeagueListItem'

type Props = {
  sheet: Sheet
  /** Shows a league's board. */
  onLeaguePress: (league: LeagueRecord) => void
}

/** All leagues with what one has to know to join, the way into each and to its board. */
export function LeagueListModal({ sheet, onLeaguePress }: Props) {
  // The hook runs before the sheet is opened too, since it belongs to this component and not to
  // the sheet's content.
  const {
    leagues,
    isLoading,
    failure,
    isLoadingMore,
    nextPageFailure,
    fetchLeagues,
    fetchNextPage,
  } = useCacheGetLeagues()

  // The sheet still takes taps while it closes.
  const isChosen = useRef(false)
  // Wraps a handler so that it runs once per opening. Both handlers share the flag: a tap on a
  // league's info followed by a quick tap on a row opens only the info.
  const closeFirst = (choose: (league: LeagueRecord) => void) => (league: LeagueRecord) => {
    if (isChosen.current) return
    // Set before anything else happens, so a second tap finds it already true.
    isChosen.current = true
    sheet.close()
    choose(league)
  }
  const openSheet = () => {
    // The ref outlives a closed sheet as long as this component stays mounted. Without the reset,
    // the taps of every later opening would be ignored after the first choice.
    isChosen.current = false
    void fetchLeagues()
  }

  const handleLeagueInfoSelect = closeFirst(({ id, name, is_joined, start_url }) => {
    const properties = { type: 'league', league_id: id, league_name: name, is_joined }
    sendEvent('league_list__item_detail', properties)
    // A league without an address is still logged and still closes the sheet, but no page opens.
    if (start_url) void openWeb(start_url)
  })
  const handleLeagueSelect = closeFirst(league => {
    sendEvent('league_list__item', { type: 'league', league_id: league.id })
    onLeaguePress(league)
  })

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="League list"
      title={getMessage('Leaderboard.league.allLeague')}
      isBarVisible
      snapPoints={['88%']}
      onOpen={openSheet}
    >
      {failure ? (
        <LoadFailed failure={failure} onTryAgain={fetchLeagues} />
      ) : isLoading ? (
        <View style={styles.loading}>
          <Loading isLoading size={50} />
        </View>
      ) : (
        <SheetList
          data={leagues}
          keyExtractor={({ id }) => id!}
          renderItem={({ item }) => (
            <LeagueListItem
              league={item}
              handleLeagueInfoSelect={handleLeagueInfoSelect}
              handleLeagueSelect={handleLeagueSelect}
              onRefresh={() => void fetchLeagues()}
              sheet={sheet}
            />
          )}
          ItemSeparatorComponent={Divider}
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
        />
      )}
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({ loading: { marginTop: 80, alignItems: 'center' } })
