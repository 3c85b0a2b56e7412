/*
 * Holds all boards side by side in a pager under one shared header. Each board writes its own
 * scroll offset, and useBoardOffsets blends these with the pager's position into the one value
 * that folds the header. The order main, copy, leagues has to be the same in the offsets, in the
 * pager's children and in FIRST_LEAGUE_PAGE, as pages are matched by index alone. Moves come from
 * swipes, the header, the league sheet, a linked league and the tab button, and all but the swipes
 * go through the pager's ref.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useDerivedValue, useSharedValue } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { ScreenProps } from '@/app/routes'
import { SECOND } from '@/core/config/time'
import { haptics } from '@/core/device/haptics'
import { useTabPress } from '@/core/navigation/useTabPress'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { useSignedInId } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { useIsNoted } from '@/core/storage/notes'
import { StorageKeys } from '@/core/storage/storageKeys'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { AppCoachMarkContainer } from '@/features/onboarding/shared/AppCoachMarkContainer'
import { LEADERBOARD_HEADER_HEIGHT, NAV_TITLE_HEIGHT } from '@/features/rankings/shared/layout'
import { useFold } from '@/features/rankings/shared/useFold'
import { Pager } from '@/ui/platform/Pager'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useInTurn } from '@/ui/shared/useInTurn'
import { usePhoneWidth } from '@/ui/shared/usePhoneWidth'
import { CopyLeaderboardContainer } from '../copy/CopyLeaderboardContainer'
import { MainLeaderBoardHeaderContainer } from '../header/MainLeaderBoardHeaderContainer'
import { LeaguesLeaderboardContainer } from '../league/LeaguesLeaderboardContainer'
import { MainLeaderboardContainer } from '../main/MainLeaderboardContainer'
import { LeagueListModal } from '../sheet/LeagueListModal'
import { logBoard } from './logBoard'
import { useBoardOffsets } from './useBoardOffsets'
import { FIRST_LEAGUE_PAGE, useLeaderboard } from './useLeaderboard'
import { useLinkedLeague } from './useLinkedLeague'

/** So many boards stay as the user left them, beside the one in view. */
const KEPT_BOARDS = 5

/** So long a list may take to its top. */
const ON_ITS_WAY = SECOND

/** The rankings of all traders, of copy leaders and of leagues, under one header that folds away. */
export function MainLeaderboard2({ route }: ScreenProps<'MainLeaderboard2'>) {
  const { colors } = useAppTheme()
  const width = usePhoneWidth()
  const { top } = useSafeAreaInsets()
  // A signed-out user has an empty id, which is turned into undefined because the hook takes the
  // id as optional.
  const {
    leaguesData,
    areLeaguesKnown,
    flatListRef,
    leaguesModal,
    onModalLeaguePress,
    showLeaguesModal,
  } = useLeaderboard(useSignedInId() || undefined)
  // This is the whole page number, for what is drawn by React. What follows the finger uses
  // scrollX, which changes without a render.
  const [currentIndex, setCurrentIndex] = useState(0)
  const keptBoards = useInTurn(KEPT_BOARDS, 1, 500, QueryCacheKeys.rank.keyId)
  const { me, isLogin } = useMe()
  const hasSeenCoachMark = useIsNoted(StorageKeys.CoachMarkNewAccount)
  useLogEnterPage('Main LeaderBoard')

  const pagerX = useSharedValue(0)
  // Counted in pages, not in points: at a width of 400, an offset of 600 is 1.5, halfway between
  // copy leaders and the first league.
  const scrollX = useDerivedValue(() => pagerX.get() / width)
  const leagueIds = leaguesData.map(({ id = '' }) => id)
  // Offsets are kept by board id, so a league that moves to another page takes its own along.
  // Those for new boards are added while rendering, and React then renders again before it goes on
  // to the children, which is why the lookups below can count on an offset for each page. Halfway
  // between a board at 0 and one scrolled by 40, scrollY is 20.
  const { offsets, scrollY } = useBoardOffsets(['main', 'copy', ...leagueIds], scrollX)
  const belowStrip = useFold(scrollY, LEADERBOARD_HEADER_HEIGHT)

  // The hook counts places among the leagues only, so the first one, place 0, is page 2. The ref
  // is read when the callback runs, and before the pager is there the call does nothing.
  const stayHere = useLinkedLeague(
    route.params,
    leaguesData,
    areLeaguesKnown,
    place => flatListRef.current?.scrollToPage(FIRST_LEAGUE_PAGE + place, false),
    scrollY,
  )
  const turnTo = (page: number) => {
    stayHere()
    setCurrentIndex(page)
    // Until a league has its page, turning between the first two boards gives no tick.
    if (leaguesData.length > 0) haptics.tick()
  }

  // Minus infinity makes the first press count as long after any other. With 0, a press within a
  // second of the clock's start would pass for a second one.
  const sentUpAt = useRef(-Infinity)
  // By itself, the navigator would close the screen.
  useTabPress(event => {
    const isScrolled = scrollY.get() > 0
    const isElsewhere = Math.round(scrollX.get()) !== 0
    // On the main board at its top there is nothing left to go back to, so the press is left to
    // the navigator.
    if (isScrolled || isElsewhere) event.preventDefault()
    // A list on its way to the top counts as being there.
    const isOnItsWay = performance.now() - sentUpAt.current < ON_ITS_WAY
    // A first press on a scrolled league only notes the time. A second one within ON_ITS_WAY goes
    // to the main board even though the list hasn't reached its top yet, and so does any press
    // once it has. On the main board itself, presses just renew the time.
    if (isElsewhere && (!isScrolled || isOnItsWay)) flatListRef.current?.scrollToPage(0)
    else if (isScrolled) sentUpAt.current = performance.now()
  })

  // The boards are placed absolutely, below the safe area and the title, and come after the header
  // so that they are drawn over it. Turning a page updates the header at once, while the board is
  // logged only when the pager rests.
  return (
    <View style={styles.screen}>
      <MainLeaderBoardHeaderContainer
        leaguesData={leaguesData}
        currentIndex={currentIndex}
        scrollX={scrollX}
        scrollY={scrollY}
        pager={flatListRef}
      />
      <Animated.View
        style={[
          styles.boards,
          { top: top + NAV_TITLE_HEIGHT, backgroundColor: colors.Background },
          belowStrip,
        ]}
      >
        <Pager
          ref={flatListRef}
          keeps={keptBoards}
          hidesOthers
          scrollX={pagerX}
          onPageChange={turnTo}
          onRest={page => logBoard(page, leaguesData)}
          style={styles.pager}
        >
          <MainLeaderboardContainer key="main" scrollY={offsets[0]!} />
          <CopyLeaderboardContainer key="copy" scrollY={offsets[1]!} />
          {leaguesData.map((league, place) => (
            <LeaguesLeaderboardContainer
              key={league.id}
              league={league}
              showLeaguesModal={showLeaguesModal}
              scrollY={offsets[FIRST_LEAGUE_PAGE + place]!}
            />
          ))}
        </Pager>
      </Animated.View>
      <LeagueListModal sheet={leaguesModal} onLeaguePress={onModalLeaguePress} />
      {!hasSeenCoachMark && (
        <AppCoachMarkContainer id={me?.id} thumbnail={me?.thumbnail} isLogin={isLogin} />
      )}
    </View>
  )
}

/**
 * The screen clips its content, so whatever is moved past its edges stays unseen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  pager: { ...phoneWide, flex: 1 },
  boards: { position: 'absolute', left: 0, right: 0, bottom: 0 },
})
