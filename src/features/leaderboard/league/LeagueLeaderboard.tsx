/*
 * Shows one league's banner and its full ranking, with ways to change the league and to narrow the
 * ranking to followed traders. The chosen league and the follow toggle together decide which
 * ranking is asked for, and the result feeds the list, the toggle's loading state and the user's
 * pinned row. A league can be set from the banner's control or from the sheet, and both go through
 * the same `setLeague`.
 */
import { useState } from 'react'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { useGetLeague } from '@/features/leagues/queries/leagues'
import { LeagueBanner } from '@/features/leagues/shared/banner/LeagueBanner'
import { LeagueBannerController } from '@/features/leagues/shared/banner/LeagueBannerController'
import { LeagueBannerPlaceHolder } from '@/features/leagues/shared/banner/LeagueBannerPlaceHolder'
import { useChosenLeague } from '@/features/leagues/shared/banner/useChosenLeague'
import { NoLeague } from '@/features/leagues/shared/NoLeague'
import { useCacheGetLeagueRank } from '@/features/rankings/queries/rank'
import { LEAGUE_ALLOWANCE } from '@/features/rankings/shared/layout'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { FilterRow } from '@/ui/FilterRow/FilterRow'
import { Icon } from '@/ui/Icon/Icon'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelFlipButton } from '@/ui/ZelFlipButton/ZelFlipButton'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { isOutOfSightAmong, useRowsOnScreen } from '../shared/rows/ownRank'
import { RankList } from '../shared/rows/RankList'
import { renderMyLeagueRankItem } from '../shared/rows/renderMyLeagueRankItem'
import { LeagueSelectBox } from './LeagueSelectBox'
import { LeagueSelectBoxList } from './LeagueSelectBoxList'

/** One league at a time, with its ranking. */
export function LeagueLeaderboard(page: LeaderboardPageProps) {
  const userId = useSignedInId()
  const { colors } = useAppTheme()
  // `allLeagues` falls back to an empty list because it is spread below, where undefined would
  // throw.
  const { leaguesList, allLeagues = [], leagues, refetchAllLeagues, featured } = useGetLeague()
  // The control under the banner gets only `leaguesList`, while `known` hands the hook the other
  // two lists as well.
  const [league, setLeague] = useChosenLeague(userId, leaguesList, {
    known: [...allLeagues, ...leagues],
  })
  // Kept here and not with the league, so the toggle stays as it is when another league is chosen.
  const [isOnlyFollows, setIsOnlyFollows] = useState(false)
  // The toggle is hidden from guests, so a value left on from before signing out could not be
  // switched off. The check on `userId` makes it count for nothing then.
  const ranking = useCacheGetLeagueRank(userId, league?.id, userId !== '' && isOnlyFollows)
  const list = useBottomSheetModal()
  const rowsOnScreen = useRowsOnScreen(LEAGUE_ALLOWANCE)

  const openList = () => {
    sendEvent('leaderboard__leagueList_select_box')
    list.open()
  }
  const toggleOnlyFollowOption = () => {
    sendEvent('leaderboard__league_follow_toggle')
    setIsOnlyFollows(!isOnlyFollows)
  }

  // Stays undefined while there is no league, which also lets TypeScript accept `league` in the
  // header behind `isPinned`. The check is given the ranking as it is filtered now, so the row can
  // come or go with the toggle. A missing rank counts as 0.
  const isPinned =
    league && isOutOfSightAmong(ranking.rank, userId, league.my_league_rank ?? 0, rowsOnScreen)

  // The banner's placeholder is only for waiting: it goes once the featured leagues have either
  // data or a failure. In the same way the toggle stops showing that it is loading when the
  // ranking has failed.
  const header = (
    <>
      <FilterRow>
        <LeagueSelectBox openModal={openList} />
      </FilterRow>
      {league ? (
        <LeagueBanner league={league} leagueRefetch={refetchAllLeagues} />
      ) : (
        !featured.data && !featured.failure && <LeagueBannerPlaceHolder />
      )}
      <LeagueBannerController
        leagues={leaguesList}
        currentLeagueId={league?.id}
        setLeague={setLeague}
      />
      {userId !== '' && league && (
        <FilterRow>
          <ZelFlipButton
            defaultText={getMessage('Rank.RankMainLeague.sort.toggle.follows')}
            icon={
              <Icon name="user" size={12} color={isOnlyFollows ? colors.White : colors.Gray01} />
            }
            isActive={isOnlyFollows}
            isLoading={ranking.isLoading && !ranking.failure}
            onPress={toggleOnlyFollowOption}
          />
        </FilterRow>
      )}
      {isPinned && renderMyLeagueRankItem(league, refetchAllLeagues)}
    </>
  )

  // Without a league the list goes by the load of `featured`. Its data are leagues, not traders,
  // so once they are there an empty list takes their place and `NoLeague` can show. Before that,
  // `featured.data && []` stays undefined, so an unanswered or failed load isn't mistaken for an
  // empty ranking.
  return (
    <>
      <RankList
        {...page}
        load={league ? ranking : { ...featured, data: featured.data && [] }}
        itemType="league"
        header={header}
        empty={league ? <NoTrader isOnlyFollows={isOnlyFollows} /> : <NoLeague />}
      />
      <LeagueSelectBoxList sheet={list} setLeague={setLeague} />
    </>
  )
}

/** Nobody takes part, or nobody whom the user follows. */
const NoTrader = ({ isOnlyFollows }: { isOnlyFollows: boolean }) => (
  <EmptyView
    text={getMessage(`Rank.RankMainLeague.period.empty${isOnlyFollows ? '.follows' : ''}.league`)}
  />
)
