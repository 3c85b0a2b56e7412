import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { LeaderboardLeagueMyItem } from './LeaderboardLeagueMyItem'

/** The user's own place in a league, for the top of a list in which it takes scrolling to be found. */
export const renderMyLeagueRankItem = (league: LeagueRecord, leagueRefetch: () => void) => (
  <LeaderboardLeagueMyItem league={league} leagueRefetch={leagueRefetch} />
)
