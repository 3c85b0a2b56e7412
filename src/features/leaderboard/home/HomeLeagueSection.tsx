/*
 * Shows one featured league with its banner, a control for moving to another, and the first rows
 * of its ranking. `useGetLeague` supplies the leagues, `useChosenLeague` holds which one is shown,
 * and the id of that one selects the ranking. A change through `setLeague` therefore moves banner,
 * own row and ranking together.
 */
import { StyleSheet, View } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import { useGetLeague } from '@/features/leagues/queries/leagues'
import { LeagueBanner } from '@/features/leagues/shared/banner/LeagueBanner'
import { LeagueBannerController } from '@/features/leagues/shared/banner/LeagueBannerController'
import { LeagueBannerPlaceHolder } from '@/features/leagues/shared/banner/LeagueBannerPlaceHolder'
import { useChosenLeague } from '@/features/leagues/shared/banner/useChosenLeague'
import { NoLeague } from '@/features/leagues/shared/NoLeague'
import { useCacheGetLeagueRank } from '@/features/rankings/queries/rank'
import { isOutOfSight } from '../shared/rows/ownRank'
import { renderMyLeagueRankItem } from '../shared/rows/renderMyLeagueRankItem'
import { HOME_ROWS, HomeRankRows } from './HomeRankRows'
import { HomeSectionHeader } from './HomeSectionHeader'
import { useRefetchOnTry } from './useRefetchOnTry'

/** The leagues that the service features now, one at a time. */
export function HomeLeagueSection({ refetchTry }: { refetchTry: number }) {
  const userId = useSignedInId()
  const { leaguesList, refetchAllLeagues, featured } = useGetLeague()
  const [league, setLeague] = useChosenLeague(userId, leaguesList, { refetchTry })
  // Until a league is chosen there is no id to ask with, which is why the rows below then go by
  // the load of `featured` instead.
  const ranking = useCacheGetLeagueRank(userId, league?.id)
  // Both loads are started again, because the list of leagues may change as well as the places
  // within one. Neither waits for the other.
  useRefetchOnTry(refetchTry, () => {
    void featured.refetch()
    void ranking.refetch()
  })

  // Without a league, it matters whether `featured` has answered. If it has, there is none to
  // show: the banner's placeholder goes and `NoLeague` stands in for the rows. If it hasn't, the
  // rows take over its loading or failure, with `data` set to undefined because its data are
  // leagues and not traders.
  return (
    <View>
      <HomeSectionHeader page="league" />
      {league ? (
        <LeagueBanner league={league} leagueRefetch={refetchAllLeagues} />
      ) : (
        !featured.data && <LeagueBannerPlaceHolder />
      )}
      <LeagueBannerController
        leagues={leaguesList}
        currentLeagueId={league?.id}
        setLeague={setLeague}
      />
      <View style={styles.rows}>
        {league &&
          isOutOfSight(league.my_league_rank ?? 0, HOME_ROWS) &&
          renderMyLeagueRankItem(league, refetchAllLeagues)}
        {!league && featured.data ? (
          <NoLeague />
        ) : (
          <HomeRankRows
            load={league ? ranking : { ...featured, data: undefined }}
            itemType="league"
          />
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ rows: { marginTop: 5 } })
