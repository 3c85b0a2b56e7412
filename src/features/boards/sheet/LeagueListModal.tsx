import { useRef } from 'react'
import { openWeb } from '@/core/links/openWeb'
import { sendEvent } from '@/core/telemetry/events'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { useCacheGetLeagues } from '@/features/leagues/queries/leagues'
import { LeaguesSheet } from '@/features/leagues/shared/LeaguesSheet'
import { Divider } from '@/ui/Divider/Divider'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { LeagueListItem } from './LeagueListItem'

type Props = {
  sheet: Sheet
  /** Shows a league's board. */
  onLeaguePress: (league: LeagueRecord) => void
}

/** All leagues with what one has to know to join, the way into each and to its board. */
export function LeagueListModal({ sheet, onLeaguePress }: Props) {
  const { leagues, ...load } = useCacheGetLeagues()

  // The sheet still takes taps while it closes.
  const isChosen = useRef(false)
  const closeFirst = (choose: (league: LeagueRecord) => void) => (league: LeagueRecord) => {
    if (isChosen.current) return
    isChosen.current = true
    sheet.close()
    choose(league)
  }

  const handleLeagueInfoSelect = closeFirst(({ id, name, is_joined, start_url }) => {
    const properties = { type: 'league', league_id: id, league_name: name, is_joined }
    sendEvent('league_list__item_detail', properties)
    if (start_url) void openWeb(start_url)
  })
  const handleLeagueSelect = closeFirst(league => {
    sendEvent('league_list__item', { type: 'league', league_id: league.id })
    onLeaguePress(league)
  })

  return (
    <LeaguesSheet
      sheet={sheet}
      load={load}
      onOpen={() => {
        isChosen.current = false
      }}
      data={leagues}
      renderItem={({ item }) => (
        <LeagueListItem
          league={item}
          handleLeagueInfoSelect={handleLeagueInfoSelect}
          handleLeagueSelect={handleLeagueSelect}
          onRefresh={() => void load.fetchLeagues()}
          sheet={sheet}
        />
      )}
      ItemSeparatorComponent={Divider}
    />
  )
}
