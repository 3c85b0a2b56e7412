import type { FlashListRef } from '@shopify/flash-list'
import { useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useSharedValue } from 'react-native-reanimated'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { sendEvent } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { CopyLeaderRankRecord } from '@/features/rankings/api/rank'
import { useFold } from '@/features/rankings/shared/useFold'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { PageList } from '@/ui/PageList/PageList'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useBookmarkedLeader } from '../queries/bookmarkedLeader'
import { useCopyLeader } from '../queries/copyLeader'
import { LeaderFilter } from '../shared/LeaderFilter'
import { openLeader } from '../shared/openLeader'
import { useCopyLeaders } from '../shared/useCopyLeaders'
import { Banner, BANNER_ROOM } from './Banner'
import { LeaderRankCard, LeaderRankCardPlaceholder } from './LeaderRankCard'

const events = {
  exchanges: {
    open: 'copy_leaderboard__exchange_menu_pressed',
    select: 'copy_leaderboard__select_exchange',
  },
  favorites: 'copy_leaderboard__flip_btn_pressed',
  openPeriods: 'copy_leaderboard__filter_menu_pressed',
  selectPeriod: 'copy_leaderboard__select_filter',
}

const isYes = (parameter?: boolean | string) => String(parameter) === 'true'

type Row = { id?: string; leader: CopyLeaderRankRecord; isFavorite: boolean }

/** All copy leaders by their profit, to choose one from. */
export function CopyLeaderboard({ navigation, route }: ScreenProps<'CopyLeaderboard'>) {
  const { showBanner, isOnlyFavorite: startsWithFavorites, refreshToken = '' } = route.params ?? {}
  const {
    leaders,
    list: common,
    filter,
    showFavorites,
  } = useCopyLeaders(isYes(startsWithFavorites))
  const [seenToken, setSeenToken] = useState('')
  const list = useRef<FlashListRef<Row>>(null)
  const scrollY = useSharedValue(0)
  const { colors } = useAppTheme()

  // The board may be open already when somebody wants to see their favourites on it.
  if (refreshToken && refreshToken !== seenToken) {
    setSeenToken(refreshToken)
    showFavorites()
  }

  const { isMineLeader } = useCopyLeader()
  const { isBookmarkedLeader, handleBookmark } = useBookmarkedLeader(() => {
    showFavorites()
    list.current?.scrollToOffset({ offset: 0, animated: false })
  })

  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <SearchButton /> })
  }, [navigation])

  const open = (leader: CopyLeaderRankRecord) => {
    const { id = '' } = leader
    sendEvent('copy_leaderboard__item', { user_id: id })
    openLeader(leader, isMineLeader(id))
  }

  const rows = leaders.data?.map((leader): Row => ({
    id: leader.id,
    leader,
    isFavorite: isBookmarkedLeader(leader.id ?? ''),
  }))
  const hasBanner = isYes(showBanner)
  const belowBanner = useFold(scrollY, hasBanner ? BANNER_ROOM : 0)
  return (
    <View style={styles.screen}>
      {hasBanner && <Banner scrollY={scrollY} />}
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: colors.Background }, belowBanner]}
      >
        <LeaderFilter {...filter} events={events} favorites="second" />
        <PageList
          {...common}
          ref={list}
          load={{ ...leaders, data: rows }}
          // An exchange or a period may be changed in the midst of reading.
          chosenBy={String(filter.isOnlyFavorite)}
          placeholder={<LeaderRankCardPlaceholder />}
          renderItem={({ item }) => (
            <LeaderRankCard
              leader={item.leader}
              isFavorite={item.isFavorite}
              onPress={() => open(item.leader)}
              onPressStar={() => handleBookmark(item.leader.id ?? '')}
            />
          )}
          scrollY={scrollY}
          // The banner pushes as much of the list out of sight as long as it stands there.
          contentContainerStyle={{ paddingBottom: hasBanner ? BANNER_ROOM : 0 }}
        />
      </Animated.View>
    </View>
  )
}

function SearchButton() {
  const search = () => {
    sendEvent('copy_leaderboard__search_user_icon_pressed')
    navigate(SCREEN.SearchUser)
  }
  return (
    <HeaderButton side="right" aria-label={getMessage('Spoken.search')} onPress={search}>
      <Icon name="magnifying-glass" size={20} />
    </HeaderButton>
  )
}

const styles = StyleSheet.create({ screen: { ...phoneWide, flex: 1, overflow: 'hidden' } })
