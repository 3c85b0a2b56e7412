import type { FlashListRef } from '@shopify/flash-list'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSignedInId } from '@/core/session/currentUser'
import { useAppTheme } from '@/core/theme/useAppTheme'
import {
  useInfiniteQueryGetCopyLeaderboard,
  useQueryGetBookmarkedCopyLeaderboard,
} from '@/features/copy/leaders/queries/copyLeaderboard'
import { getMessage } from '@/i18n/getMessage'
import { EmptyView } from '@/ui/EmptyView/EmptyView'
import { Icon } from '@/ui/Icon/Icon'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { RankType } from '../api/rank'
import { LeaderboardCopyFilter } from './LeaderboardCopyFilter'
import { LeaderboardCopyLeaderItem } from '../shared/rows/LeaderboardCopyLeaderItem'
import { LeaderboardEmptyView } from '../shared/LeaderboardEmptyView'
import type { LeaderboardPageProps } from '../shared/leaderboardPage'
import { PageList } from '@/ui/PageList/PageList'

/** The copy leaders as cards. */
export function CopyLeaderboard({ currentTab, setRef, onScrollYChange }: LeaderboardPageProps) {
  const { colors } = useAppTheme()
  const isLogin = useSignedInId() !== ''
  const [exchange, setExchange] = useState('')
  const [period, setPeriod] = useState(RankType.AllTime)
  const [wantsFavorites, setWantsFavorites] = useState(false)
  const list = useRef<Pick<FlashListRef<never>, 'scrollToOffset'>>(null)

  const isOnlyFavorite = isLogin && wantsFavorites
  const ranking = useInfiniteQueryGetCopyLeaderboard(period, exchange, isOnlyFavorite)
  const favorites = useQueryGetBookmarkedCopyLeaderboard(exchange, isOnlyFavorite)
  const shown = isOnlyFavorite ? favorites : ranking
  const { isLoading } = currentTab === 'copy' ? shown : ranking

  const leaders = isOnlyFavorite ? (favorites.data ?? []) : ranking.rank
  // The list draws a card again for a change of its record, not for one of its place.
  const cards = leaders.map((leader, place) => ({ ...leader, isLeft: place % 2 === 0 }))

  return (
    <View style={styles.page}>
      <LeaderboardCopyFilter
        selectedExchange={exchange}
        setSelectedExchange={setExchange}
        selectedPeriod={period}
        setSelectedPeriod={setPeriod}
        isOnlyFavorite={isOnlyFavorite}
        setIsOnlyFavorite={setWantsFavorites}
        scrollToTop={() => list.current?.scrollToOffset({ offset: 0, animated: false })}
      />
      <PageList
        ref={handle => {
          list.current = handle
          setRef(handle)
        }}
        rows={cards}
        numColumns={2}
        renderItem={({ item }) => (
          <View style={styles.card}>
            <LeaderboardCopyLeaderItem {...item} itemType="copy" />
          </View>
        )}
        empty={
          isLoading ? (
            <LeaderboardEmptyView itemType="copy" failure={shown.failure} refetch={shown.refetch} />
          ) : (
            <EmptyView
              icon={<Icon name="magnifying-glass" size={40} color={colors.Gray05} />}
              text={getMessage('CopyLeaderboard.empty.text')}
            />
          )
        }
        fetchNextPage={isOnlyFavorite ? undefined : ranking.fetchNextPage}
        isLoadingMore={ranking.isLoadingMore}
        nextPageFailure={ranking.nextPageFailure}
        refreshControl={
          <RefreshControl
            refreshing={shown.isLoading && !shown.failure}
            onRefresh={() => void shown.refetch()}
          />
        }
        onScrollYChange={onScrollYChange}
        contentContainerStyle={styles.cards}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cards: { paddingHorizontal: 20 },
  card: { flex: 1, paddingBottom: 10 },
})
