import { useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, { useDerivedValue, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { LEADERBOARD_HEADER_HEIGHT, NAV_TITLE_HEIGHT } from '@/features/leaderboard/shared/layout'
import { Pager, type PagerHandle } from '@/ui/platform/Pager'
import { MainLeaderboardContainer } from './main/MainLeaderboardContainer'
import { useBoardOffsets } from './useBoardOffsets'
import { useFold } from './useFold'
import { useTabPress } from './useTabPress'

/** So many boards stay as the user left them, beside the one in view. */
const KEPT_BOARDS = 5

/** The rankings side by side, under one header that folds away. */
export function MainLeaderboard2() {
  const { colors } = useAppTheme()
  const { width } = useWindowDimensions()
  const { top } = useSafeAreaInsets()
  const pager = useRef<PagerHandle>(null)
  const [, setCurrentIndex] = useState(0)
  useLogEnterPage('Main LeaderBoard')

  const pagerX = useSharedValue(0)
  const scrollX = useDerivedValue(() => pagerX.get() / width)
  const boards = ['main']
  const { offsets, scrollY } = useBoardOffsets(boards, scrollX)
  const belowStrip = useFold(scrollY, LEADERBOARD_HEADER_HEIGHT)

  // By itself, the navigator would close the screen.
  useTabPress(event => {
    const isScrolled = scrollY.get() > 0
    const isElsewhere = Math.round(scrollX.get()) !== 0
    if (isScrolled || isElsewhere) event.preventDefault()
    if (!isScrolled && isElsewhere) pager.current?.scrollToPage(0)
  })

  return (
    <View style={styles.screen}>
      <Animated.View
        style={[
          styles.boards,
          { top: top + NAV_TITLE_HEIGHT, backgroundColor: colors.Background },
          belowStrip,
        ]}
      >
        <Pager
          ref={pager}
          keeps={KEPT_BOARDS}
          hidesOthers
          scrollX={pagerX}
          onPageChange={setCurrentIndex}
          style={styles.screen}
        >
          <MainLeaderboardContainer scrollY={offsets[0]!} />
        </Pager>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  boards: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})
