import type { LeagueRecord } from '../../api/leagues'
import { ownRecord } from '../rows/ownRank'
import type { LeaderboardPageProps } from '../leaderboardPage'
import { LeaderboardLeagueMyItem } from './LeaderboardLeagueMyItem'

/** The user's own place in a league, for the top of a list in which it takes scrolling to be found. */
export const renderMyLeagueRankItem = (
  { me, getName }: Pick<LeaderboardPageProps, 'me' | 'getName'>,
  league: LeagueRecord,
  leagueRefetch: () => void,
) => (
  <LeaderboardLeagueMyItem
    {...ownRecord(me, getName())}
    itemType="league"
    league={league}
    created_at={me?.created_at}
    rank={league.my_league_rank}
    score={league.my_league_score}
    leagueRefetch={leagueRefetch}
  />
)
