import { StyleSheet, View } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import { isOutOfSight } from '../shared/rows/ownRank'
import { useChosenLeague } from '../shared/league/useChosenLeague'
import { useRefetchOnTry } from './useRefetchOnTry'
import { useGetLeague } from '../queries/leagues'
import { useCacheGetLeagueRank } from '../queries/rank'
import { HOME_ROWS, HomeRankRows } from './HomeRankRows'
import { HomeSectionHeader } from './HomeSectionHeader'
import { LeagueBanner } from '../shared/league/LeagueBanner'
import { LeagueBannerController } from '../shared/league/LeagueBannerController'
import { LeagueBannerPlaceHolder } from '../shared/league/LeagueBannerPlaceHolder'
import { renderMyLeagueRankItem } from '../shared/league/renderMyLeagueRankItem'

/** The leagues that the service features now, one at a time. */
export function HomeLeagueSection({ refetchTry }: { refetchTry: number }) {
  const userId = useSignedInId()
  const { leaguesList, refetchAllLeagues, refetchShowLeagues, ...leagues } = useGetLeague()
  const [league, setLeague] = useChosenLeague(userId, leaguesList, { refetchTry })
  const { rank, isLoading, refetch } = useCacheGetLeagueRank(userId, league?.id)
  useRefetchOnTry(refetchTry, () => {
    void refetchAllLeagues()
    void refetchShowLeagues()
    void refetch()
  })

  const isLoadingLeagues = leagues.isLoadingAllLeagues || leagues.isLoadingShowLeagues

  return (
    <View>
      <HomeSectionHeader page="league" />
      {!league && isLoadingLeagues ? (
        <LeagueBannerPlaceHolder />
      ) : (
        <LeagueBanner league={league} leagueRefetch={refetchAllLeagues} />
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
        <HomeRankRows rank={rank} isLoading={isLoading} itemType="league" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ rows: { marginTop: 5 } })
