import type { ReactNode } from 'react'
import { useExchange } from '@/core/exchanges/exchanges'
import { useSignedInId } from '@/core/session/currentUser'
import { sendEvent } from '@/core/telemetry/events'
import { rounded } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { getMessage } from '@/i18n/getMessage'
import { isJoinableFromRow } from './leagueTime'
import { useCacheGetLeague } from '../../queries/leagues'
import { LeagueJoinButton } from './LeagueJoinButton'

type Props = { leagueId: string; children: ReactNode }

/** The user's value in a league, or the way into it while they may still join. */
export function OwnLeagueValue({ leagueId, children }: Props) {
  const { typography } = useAppTheme()
  const { data: league } = useCacheGetLeague(false, leagueId, useSignedInId())
  const exchange = useExchange(league?.filter?.exchange)
  if (!league || !isJoinableFromRow(league)) return children
  return (
    <LeagueJoinButton
      key={league.id}
      league_id={league.id}
      name={league.name}
      exchange={exchange}
      text={getMessage('Rank.LeagueListItem.league.status.join')}
      joinLog={() => sendEvent('league_list__item_join_league')}
      widthSize="content"
      heightSize="small"
      containerStyle={{ height: 34, borderRadius: rounded.radius_full }}
      textStyle={typography.bodyMedium2_Bold}
    />
  )
}
