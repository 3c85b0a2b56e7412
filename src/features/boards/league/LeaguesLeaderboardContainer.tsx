/*
 * Shows the ranking of one league below its banner. The ranking is asked for from the first render
 * on, but the rows wait behind a placeholder until the page has had time to come in. The same
 * result feeds both the list and the header, which needs the rows to decide whether the user's own
 * place is worth repeating.
 */
import { startTransition, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { SharedValue } from 'react-native-reanimated'
import { useSignedInId } from '@/core/session/currentUser'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { useCacheGetLeagueRank } from '@/features/rankings/queries/rank'
import { getMessage } from '@/i18n/getMessage'
import { BoardEmptyItem } from '../shared/BoardEmptyItem'
import { useLeaderBoardFilterStore } from '../shared/boardFilters'
import { BoardList } from '../shared/BoardList'
import { RankUserCardItem } from '../shared/RankUserCardItem'
import { BoardPlaceHolder } from './BoardPlaceHolder'
import { LeaguesFilterContainer } from './LeaguesFilterContainer'
import { LeaguesLeaderboardHeaderItem } from './LeaguesLeaderboardHeaderItem'

type Props = {
  league: LeagueRecord
  showLeaguesModal: () => void
  scrollY: SharedValue<number>
}

/** About as long as a page takes to come in. */
const SWIPE_MS = 300

/** The rows of a board take long to draw, and a board that comes in by a swipe would falter. */
function useHasComeIn() {
  // This only ever goes from false to true, so a board that has been drawn doesn't fall back to
  // the placeholder while it stays mounted.
  const [hasComeIn, setHasComeIn] = useState(false)
  useEffect(() => {
    // Even after the wait, the rows are drawn as a transition, which React can interrupt for more
    // urgent updates such as a touch.
    const coming = setTimeout(() => startTransition(() => setHasComeIn(true)), SWIPE_MS)
    // A board that is unmounted before its time is up must not set state any more.
    return () => clearTimeout(coming)
  }, [])
  return hasComeIn
}

/** The ranking of a league, whose scores are percentages whatever the main board is sorted by. */
export function LeaguesLeaderboardContainer({ league, showLeaguesModal, scrollY }: Props) {
  const userId = useSignedInId()
  const { leagueFilters } = useLeaderBoardFilterStore()
  // The stored filter may still be on when nobody is signed in. Without a user there is nobody who
  // follows, so it counts only together with an id.
  const isOnlyFollows = userId !== '' && leagueFilters.isOnlyFollows === true
  const ranking = useCacheGetLeagueRank(userId, league.id, isOnlyFollows)
  const hasComeIn = useHasComeIn()
  // The switch goes into chosenBy as "true" or "false", which tells the list that other rows have
  // been chosen. It picks the text for an empty board too: with it on, the key ends in
  // "empty.follows.league", otherwise in "empty.league".
  return (
    <View style={styles.page}>
      <LeaguesFilterContainer league={league} showLeaguesModal={showLeaguesModal} />
      {hasComeIn ? (
        <BoardList
          load={ranking}
          chosenBy={String(isOnlyFollows)}
          scrollY={scrollY}
          renderItem={({ item }) => <RankUserCardItem {...item} leagueType="league" />}
          header={<LeaguesLeaderboardHeaderItem league={league} rows={ranking.rank} />}
          empty={
            <BoardEmptyItem
              text={getMessage(
                `Rank.RankMainLeague.period.empty${isOnlyFollows ? '.follows' : ''}.league`,
              )}
            />
          }
        />
      ) : (
        <BoardPlaceHolder />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
