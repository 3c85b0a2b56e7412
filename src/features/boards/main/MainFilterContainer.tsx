/*
 * Lays the filters and the ranking over an ad and closes the space of the ad as the user scrolls.
 * The scroll offset, the loading state and the lack of an ad are merged into one value, folded,
 * which drives both the position of the part below and the fading of the ad. The ad comes from the
 * parent, and only the loading state is read from the query here.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, {
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated'
import { useSignedInId } from '@/core/session/currentUser'
import { spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import {
  LEADERBOARD_SCROLL_Y_OPTION_100,
  LEADERBOARD_SCROLL_Y_OPTION_200 as FOLDED,
} from '@/features/rankings/shared/layout'
import { useFold } from '@/features/rankings/shared/useFold'
import { FilterRow } from '@/ui/FilterRow/FilterRow'
import { ZelSelectBoxSmall } from '@/ui/ZelSelectBoxSmall/ZelSelectBoxSmall'
import type { AdRecord } from '../api/ads'
import { useCacheGetAd } from '../queries/ads'
import { getBoardFilterLabel, useLeaderBoardFilterStore } from '../shared/boardFilters'
import { AD_ROOM } from '../shared/BoardList'
import { FollowingSwitch } from '../shared/FollowingSwitch'
import { AdBanner } from './AdBanner'
import { LeagueBannerItemPlaceHolder } from './LeagueBannerItemPlaceHolder'

type Props = {
  ad?: AdRecord
  scrollY: SharedValue<number>
  openRankFilterModal: () => void
  /** The ranking. */
  children: ReactNode
}

/** An ad, which folds away as the ranking is scrolled, and the filters above that. */
export function MainFilterContainer({ ad, scrollY, openRankFilterModal, children }: Props) {
  const { colors } = useAppTheme()
  const isLogin = useSignedInId() !== ''
  const { mainFilters } = useLeaderBoardFilterStore()
  const { isLoading } = useCacheGetAd(false)

  // The place of an ad that is still to come stays open, and then closes as far as the list is scrolled.
  const isThere = useDerivedValue(() => withTiming(isLoading ? 0 : 1))
  // Without an ad it closes by itself.
  const isNone = !isLoading && !ad
  // While the ad loads this stays at 0, which keeps the space open for the placeholder. It runs to
  // FOLDED only once it is certain that no ad comes.
  const closed = useDerivedValue(() => withTiming(isNone ? FOLDED : 0))
  // The larger of the two wins. With a list scrolled by 40 during loading, 40 * 0 keeps the space
  // open, and as isThere runs to 1 the value glides to 40 instead of jumping. Without an ad it
  // doesn't sink below closed, so scrolling back to the top won't open an empty space.
  const folded = useDerivedValue(() => Math.max(scrollY.get() * isThere.get(), closed.get()))
  const belowAd = useFold(folded, AD_ROOM)
  // The ad is gone by the first threshold already, halfway there it has an opacity of 0.5, and
  // clamping keeps further scrolling from pushing it below 0.
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(folded.get(), [0, LEADERBOARD_SCROLL_Y_OPTION_100], [1, 0], 'clamp'),
  }))

  // The second layer fills the page and is drawn after the ad, so it needs a background of its own
  // to cover it. The empty view in the filter row takes up the spare width and pushes the select
  // box to the far end.
  return (
    <View style={styles.page}>
      <Animated.View style={[styles.ad, fading]}>
        {isLoading && <LeagueBannerItemPlaceHolder />}
        {ad && <AdBanner ad={ad} scrollY={scrollY} />}
      </Animated.View>
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: colors.Background }, belowAd]}
      >
        <FilterRow>
          {isLogin && <FollowingSwitch isLoading={isLoading} />}
          <View style={styles.page} />
          <ZelSelectBoxSmall
            boxCase="bottomSheet"
            selectedOption={getBoardFilterLabel(mainFilters)}
            onSelect={openRankFilterModal}
          />
        </FilterRow>
        {children}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  ad: { marginTop: spacing.spacing_10, marginHorizontal: spacing.spacing_20 },
})
