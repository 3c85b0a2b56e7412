import { useEffect, useRef, useState, type ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { SCREEN, type ScreenProps } from '@/app/routes'
import { navigate } from '@/core/navigation/navigation'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { sendEvent, useLogEnterPage } from '@/core/telemetry/events'
import { getMessage } from '@/i18n/getMessage'
import { Icon } from '@/ui/Icon/Icon'
import { HeaderButton } from '@/ui/platform/HeaderButton'
import type { PagerHandle } from '@/ui/platform/Pager'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { PagesInTurn } from '@/ui/shared/PagesInTurn'
import { phoneWide } from '@/ui/shared/phoneWide'
import { HomeLeaderboard } from '../home/HomeLeaderboard'
import { LeaderboardEditTab } from '../order/LeaderboardEditTab'
import { afterFirstRanking } from '../shared/afterFirstRanking'
import { ScrollList, type LeaderboardPageProps } from '../shared/leaderboardPage'
import { useLeaderboardTabs, type LeaderboardTabType } from '../shared/tabs'
import { useWayUp } from '../shared/useWayUp'
import { LeaderboardPills } from './LeaderboardPills'

type Page = ComponentType<LeaderboardPageProps>

// The code of a page runs when the page is first drawn, not before the home page can be.
/* eslint-disable @typescript-eslint/no-require-imports */
const PAGES: Record<LeaderboardTabType, () => Page> = {
  home: () => HomeLeaderboard,
  my: () => require('./MyLeaderboard').MyLeaderboard as Page,
  hot: () => require('./HotLeaderboard').HotLeaderboard as Page,
  copy: () => require('./CopyLeaderboard').CopyLeaderboard as Page,
  league: () => require('../league/LeagueLeaderboard').LeagueLeaderboard as Page,
  all: () => require('./AllLeaderboard').AllLeaderboard as Page,
}
/* eslint-enable @typescript-eslint/no-require-imports */

const LeaderboardEventModals = afterFirstRanking(
  async () =>
    (await import('@/features/prompts/shared/LeaderboardEventModals')).LeaderboardEventModals,
)

/** The leaderboard tab: pages side by side, in the order that the user gave them. */
export function MainLeaderboard({ navigation, route }: ScreenProps<'MainLeaderboard'>) {
  const [tabs, setTabs] = useLeaderboardTabs()
  const [currentTab, setCurrentTab] = useState<LeaderboardTabType>('home')
  const pager = useRef<PagerHandle>(null)
  const order = useBottomSheetModal()
  useLogEnterPage('Main LeaderBoard')

  // Toasts and prompts keep this for later, when the tabs may stand in another order.
  const latestTabs = useRef(tabs)
  useEffect(() => {
    latestTabs.current = tabs
  }, [tabs])
  const scrollList = (type: LeaderboardTabType) => {
    const page = latestTabs.current.findIndex(tab => tab.type === type)
    if (page < 0) return
    setCurrentTab(type)
    pager.current?.scrollToPage(page, false)
  }

  const followPager = (type: LeaderboardTabType) => {
    if (type !== 'home') sendEvent(`leaderboard__scroll_to_${type}`)
    setCurrentTab(type)
  }

  const { setHandle, setScrollY } = useWayUp(currentTab, () => scrollList('home'))

  // The header names the home page by itself, unless a link has brought a title of its own. Each change of
  // it draws the whole stack again.
  const isNamedByLink = Boolean(route.params?.title)
  const title = getMessage(`Leaderboard.title.${currentTab}`)
  const shownTitle = useRef(title)
  useEffect(() => {
    if (shownTitle.current === title && !isNamedByLink) return
    shownTitle.current = title
    navigation.setOptions({ title })
  }, [navigation, title, isNamedByLink])

  return (
    <ScrollList value={scrollList}>
      <View style={styles.screen}>
        <LeaderboardPills tabs={tabs} currentTab={currentTab} onPressEdit={order.open} />
        <PagesInTurn
          ref={pager}
          ids={tabs.map(({ type }) => type)}
          currentId={currentTab}
          awaited={QueryCacheKeys.rank.keyId}
          onPageChange={followPager}
          renderPage={type => {
            const Page = (PAGES[type] ?? PAGES.home)()
            return (
              <Page
                currentTab={currentTab}
                setRef={handle => setHandle(type, handle)}
                onScrollYChange={y => setScrollY(type, y)}
              />
            )
          }}
        />
        <LeaderboardEditTab
          sheet={order}
          tabList={tabs}
          setTabList={setTabs}
          scrollList={scrollList}
        />
        <LeaderboardEventModals
          reportID={route.params?.reportId}
          showLeagues={() => scrollList('league')}
        />
      </View>
    </ScrollList>
  )
}

/** Stands at the right of the header. */
export const SearchButton = () => (
  <HeaderButton
    side="right"
    aria-label={getMessage('Spoken.search')}
    onPress={() => navigate(SCREEN.SearchUser)}
  >
    <Icon name="magnifying-glass" size={20} />
  </HeaderButton>
)

const styles = StyleSheet.create({ screen: { ...phoneWide, flex: 1 } })
