import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useLocalStoreByUserId } from '@/core/storage/useLocalStoreByUserId'
import { sendEvent } from '@/core/telemetry/events'
import type { LeagueRecord } from '@/features/leagues/api/leagues'
import { useCacheGetLeagues } from '@/features/leagues/queries/leagues'
import { useCacheGetCampaigns } from '@/features/news/queries/campaigns'
import type { PagerHandle } from '@/ui/platform/Pager'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { chooseLeagues } from './chooseLeagues'

/** The boards of all traders and of copy leaders stand before the leagues. */
export const FIRST_LEAGUE_PAGE = 2

/** With so many leagues, the user's pick takes the place of the last one. */
const ROOM_FOR_PICKS = 3

/** A sheet that closes lets the pager move once it is out of the way; a new page has to be there first. */
const AFTER_SHEET = 300
const AFTER_NEW_PAGE = 500

const idsOf = (leagues: LeagueRecord[]) => leagues.map(({ id }) => id).join()

/** The leagues with a board of their own, and the way to put another one among them. */
export function useLeaderboard(userId?: string) {
  const flatListRef = useRef<PagerHandle>(null)
  const leaguesModal = useBottomSheetModal()
  const { allLeagues, leagues } = useCacheGetLeagues()
  const { neverAgainEvents } = useLocalStoreByUserId('Campaign', userId)
  const campaigns = useCacheGetCampaigns(true, neverAgainEvents, 'open')

  // What the user has picked stays until the choice comes out differently, not only its records.
  const [pages, setPages] = useState<{ choice?: string; leagues: LeagueRecord[] }>({ leagues: [] })
  const isFirstChoice = pages.choice === undefined
  const isAwaitingCampaign = campaigns.isLoadingRunningEvents
  // At first, a promoted league comes behind the others as soon as it is known. Later it mustn't go meanwhile.
  if (allLeagues && (isFirstChoice || !isAwaitingCampaign)) {
    const chosen = chooseLeagues(allLeagues, campaigns.topEvent)
    const choice = idsOf(chosen)
    if (choice !== pages.choice) setPages({ choice, leagues: chosen })
  }
  const known = [...(allLeagues ?? []), ...leagues]
  const leaguesData = pages.leagues.map(
    league => known.find(({ id }) => id === league.id) ?? league,
  )

  const [pick, setPick] = useState<{ id?: string; delay: number }>()
  const showPick = useEffectEvent((leagueId?: string) => {
    const place = leaguesData.findIndex(({ id }) => id === leagueId)
    if (place >= 0) flatListRef.current?.scrollToPage(FIRST_LEAGUE_PAGE + place)
  })
  useEffect(() => {
    if (!pick) return
    const moving = setTimeout(() => showPick(pick.id), pick.delay)
    return () => clearTimeout(moving)
  }, [pick])

  const onModalLeaguePress = (league: LeagueRecord) => {
    const hasPage = leaguesData.some(({ id }) => id === league.id)
    setPick({ id: league.id, delay: hasPage ? AFTER_SHEET : AFTER_NEW_PAGE })
    if (hasPage) return
    const kept = leaguesData.length < ROOM_FOR_PICKS ? leaguesData : leaguesData.slice(0, -1)
    setPages({ ...pages, leagues: [...kept, league] })
  }

  const showLeaguesModal = () => {
    sendEvent('rank__league_list')
    leaguesModal.open()
  }

  return {
    leaguesData,
    /** Whether no league is still to come. */
    areLeaguesKnown: !isFirstChoice && !isAwaitingCampaign,
    flatListRef,
    leaguesModal,
    onModalLeaguePress,
    showLeaguesModal,
  }
}
