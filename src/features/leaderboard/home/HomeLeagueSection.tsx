import { StyleSheet, View } from 'react-native'
import { sendEvent } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { isOutOfSight } from '../shared/rows/ownRank'
import { useChosenLeague } from '../shared/league/useChosenLeague'
import { useRefetchOnTry } from './useRefetchOnTry'
import { useGetLeague } from '../queries/leagues'
import { useCacheGetLeagueRank } from '../queries/rank'
import type { HomeSectionProps, RankRowProps } from './homeSection'
import { HOME_ROWS, HomeRankRows } from './HomeRankRows'
import { HomeSectionHeader } from './HomeSectionHeader'
import { LeagueBanner } from '../shared/league/LeagueBanner'
import { LeagueBannerController } from '../shared/league/LeagueBannerController'
import { LeagueBannerPlaceHolder } from '../shared/league/LeagueBannerPlaceHolder'
import { renderMyLeagueRankItem } from '../shared/league/renderMyLeagueRankItem'

type Props = HomeSectionProps<RankRowProps | 'scrollList' | 'me' | 'getName'>

/** The leagues that the service features now, one at a time. */
export function HomeLeagueSection(props: Props) {
  const { isLogin, refetchTry, userId, scrollList, me, getName } = props
  const { leaguesList, refetchAllLeagues, refetchShowLeagues, ...leagues } = useGetLeague()
  const [league, setLeague] = useChosenLeague(userId, leaguesList, { refetchTry })
  const { rank, isLoading, refetch } = useCacheGetLeagueRank(userId, league?.id)
  useRefetchOnTry(refetchTry, () => {
    void refetchAllLeagues()
    void refetchShowLeagues()
    void refetch()
  })

  const isLoadingLeagues = leagues.isLoadingAllLeagues || leagues.isLoadingShowLeagues

  const openLeague = () => {
    sendEvent('leaderboard__home_league_more')
    scrollList('league')
  }

  return (
    <View>
      <HomeSectionHeader title={getMessage('Leaderboard.title.league')} onPressMore={openLeague} />
      {!league && isLoadingLeagues ? (
        <LeagueBannerPlaceHolder />
      ) : (
        <LeagueBanner isLogin={isLogin} league={league} leagueRefetch={refetchAllLeagues} />
      )}
      <LeagueBannerController
        leagues={leaguesList}
        currentLeagueId={league?.id}
        setLeague={setLeague}
      />
      <View style={styles.rows}>
        {isLogin &&
          me &&
          league &&
          isOutOfSight(league.my_league_rank ?? 0, HOME_ROWS) &&
          renderMyLeagueRankItem({ me, getName }, league, refetchAllLeagues)}
        <HomeRankRows {...props} rank={rank} isLoading={isLoading} itemType="league" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ rows: { marginTop: 5 } })
