/*
 * Supplies a leaderboard screen with its leaders, its empty and refresh views, and the state
 * behind its filter. Exchange, period and the wish for favorites live here as state; on each
 * render they are handed to the queries, and one of the two results becomes `leaders`. The refresh
 * control works on that same result, so pulling reloads whichever list is showing.
 */
import { useState } from 'react'
import { useSignedInId } from '@/core/session/currentUser'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { RankType } from '@/features/rankings/api/rank'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import {
  useInfiniteQueryGetCopyLeaderboard,
  useQueryGetBookmarkedCopyLeaderboard,
} from '../queries/copyLeaderboard'

/** The copy leaders of a board, with what its `LeaderFilter` and its `PageList` have to know. */
export function useCopyLeaders(startsWithFavorites = false) {
  const { colors } = useAppTheme()
  const isLogin = useSignedInId() !== ''
  const [exchange, setExchange] = useState('')
  const [period, setPeriod] = useState(RankType.AllTime)
  const [wantsFavorites, setWantsFavorites] = useState(startsWithFavorites)

  // The wish is kept apart from its effect: signed out, the ranking shows even if favorites were
  // asked for, and signing in brings them up without asking again.
  const isOnlyFavorite = isLogin && wantsFavorites
  // Hooks may not be called conditionally, so both queries run on each render and the choice
  // between them comes after.
  const ranking = useInfiniteQueryGetCopyLeaderboard(period, exchange, isOnlyFavorite)
  const favorites = useQueryGetBookmarkedCopyLeaderboard(exchange, isOnlyFavorite)
  const leaders = isOnlyFavorite ? favorites : ranking

  return {
    leaders,
    list: {
      empty: (
        <EmptyView
          icon={<Icon name="magnifying-glass" size={40} color={colors.Gray05} />}
          text={getMessage('CopyLeaderboard.empty.text')}
        />
      ),
      refreshControl: (
        <RefreshControl
          refreshing={leaders.isLoading && !leaders.failure}
          onRefresh={() => void leaders.refetch()}
        />
      ),
    },
    // Exchange and period are reset too, so that a filter set earlier doesn't narrow the
    // favorites.
    showFavorites() {
      setWantsFavorites(true)
      setExchange('')
      setPeriod(RankType.AllTime)
    },
    filter: {
      selectedExchange: exchange,
      setSelectedExchange: setExchange,
      selectedPeriod: period,
      setSelectedPeriod: setPeriod,
      isOnlyFavorite,
      setIsOnlyFavorite: setWantsFavorites,
    },
  }
}
