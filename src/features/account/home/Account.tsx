/*
 * Composes the account tab from its sections and decides when their data is loaded again. The user
 * and the points reload on focus or with a new access token, invoices and earnings when the focus
 * time changes, and a pull reloads all of these and more. Requests about the user are skipped
 * without an access token, while a pull reloads announcements and events for anybody. As long as
 * isWaiting holds, only the header and the cards area are drawn, and the menu and the sections
 * below it are left out.
 */
import { useIsFocused, useScrollToTop } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { updates } from '@/core/device/updates'
import { useAccounts } from '@/core/session/accounts'
import { useUserKey } from '@/core/session/currentUser'
import { useMe } from '@/core/session/useMe'
import { useLogEnterPage } from '@/core/telemetry/events'
import { spacing } from '@/core/theme/theme'
import { reloadCopyBots } from '@/features/copy/bots/queries/copyBots'
import { useCacheUserDailyEarning } from '@/features/copy/shared/queries/earnings'
import { usePendingInvoices } from '@/features/copy/shared/queries/invoices'
import { useCacheGetAnnouncements } from '@/features/news/queries/announcements'
import { useCacheGetEvents } from '@/features/news/queries/events'
import { useTodaysReport } from '@/features/notifications/queries/dailyReport'
import { useCacheGetNotiBadgeCount } from '@/features/notifications/queries/notificationBadge'
import { useQueryGetPoint } from '@/features/rewards/queries/point'
import { RefreshControl } from '@/ui/platform/RefreshControl'
import { GrowingArea } from '@/ui/shared/GrowingArea'
import { phoneWide } from '@/ui/shared/phoneWide'
import { useEffectAfterMount } from '@/ui/shared/useEffectAfterMount'
import { useTimeAtFocus } from '@/ui/shared/useTimeAtFocus'
import { AccountFooter } from './AccountFooter'
import { AccountHeader } from './AccountHeader'
import { AccountMenu } from './AccountMenu'
import { AccountTitle } from './AccountTitle'
import { AccountAnnouncements } from './announcements/AccountAnnouncements'
import { AccountCards, useAwaitsCards } from './cards/AccountCards'
import { AccountSettings } from './settings/AccountSettings'
import { AccountSupport } from './settings/AccountSupport'

// A load that has just begun serves as well.
const JOIN = { cancelRefetch: false }

const ANNOUNCEMENTS = 3

// The section about the app's version shows what comes of it.
const lookForUpdate = () => void updates.check().catch(() => {})

/** The account tab: loads what its sections show, and keeps it fresh. */
export function Account() {
  const { userKey, isLogin } = useUserKey()
  const { accounts } = useAccounts()
  const { me, getName, isDeveloper, refetch: refetchMe } = useMe()
  const { refetch: refetchPoint } = useQueryGetPoint()
  const { refetch: refetchInvoices } = usePendingInvoices()
  const { report, refetch: refetchReport } = useTodaysReport()
  const { refetch: refetchEarnings } = useCacheUserDailyEarning(userKey?.id)
  const { refetch: refetchUnread } = useCacheGetNotiBadgeCount()
  const announcements = useCacheGetAnnouncements(undefined, ANNOUNCEMENTS)
  const events = useCacheGetEvents(true, true)
  const isWaiting = useAwaitsCards(me)
  const now = useTimeAtFocus()
  const isFocused = useIsFocused()
  // Given to useScrollToTop, so pressing the tab while it is already open scrolls back to the top.
  const scrollView = useRef<ScrollView>(null)
  useScrollToTop(scrollView)
  useLogEnterPage('Account')

  const accessToken = userKey?.accessToken
  // Shared by the focus effect and the pull. Without an access token it stops before anything is
  // asked, the look for an update included.
  const refreshUser = () => {
    if (!accessToken) return
    void refetchMe()
    void refetchPoint(JOIN)
    lookForUpdate()
  }
  // An effect event sees the latest token and refetch functions without being a dependency.
  // Listing refreshUser below would run the effect on every render, as the function is made anew
  // each time.
  const refreshInView = useEffectEvent(refreshUser)
  // Runs when the screen gains focus, and also when the token changes while it is in view, as
  // after a switch of account. Losing focus runs it too, but then the condition stops it.
  useEffect(() => {
    if (isFocused) refreshInView()
  }, [isFocused, accessToken])

  // These load by themselves when the screen is made.
  useEffectAfterMount(() => {
    if (!accessToken) return
    void refetchInvoices()
    // Earnings are loaded here only while there is no report for today. A pull reloads both in any
    // case.
    if (!report) void refetchEarnings()
  }, [now])

  // Nothing here is awaited, and the refresh control is always told that it is not refreshing, so
  // no spinner waits for these requests.
  const refreshAll = () => {
    refreshUser()
    if (accessToken) {
      void refetchInvoices()
      void reloadCopyBots()
      void refetchReport()
      void refetchEarnings()
      void refetchUnread(JOIN)
    }
    // Outside the token check, because these two are reloaded for signed-out visitors as well.
    void announcements.refetch()
    void events.refetch()
  }

  // The device knows its accounts before the service answers.
  const known = accounts.find(({ id }) => id === userKey?.id)

  // Until me arrives, the name and picture come from the account known on the device, while id and
  // flags stay undefined. With neither, the header gets no name at all.
  return (
    <ScrollView
      ref={scrollView}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refreshAll} />}
      contentContainerStyle={styles.content}
    >
      <AccountTitle />
      <AccountHeader
        id={me?.id}
        name={me ? getName() : known?.name}
        thumbnail={(me ?? known)?.thumbnail}
        flags={me?.flags}
        isLogin={isLogin}
      />
      <GrowingArea style={styles.growing}>
        <AccountCards me={me} report={report} isWaiting={isWaiting} />
        {!isWaiting && <AccountMenu me={me} />}
      </GrowingArea>
      {!isWaiting && (
        <>
          <AccountAnnouncements announcements={announcements} events={events} />
          <AccountSettings me={me} />
          <AccountSupport isDeveloper={isDeveloper()} />
          <AccountFooter isLogin={isLogin} />
        </>
      )}
    </ScrollView>
  )
}

/**
 * flexGrow lets short content fill the height of the screen. The footer's automatic top margin
 * needs that free space to push it to the end.
 */
const styles = StyleSheet.create({
  content: {
    ...phoneWide,
    flexGrow: 1,
    gap: spacing.spacing_30,
    paddingTop: spacing.spacing_10,
    paddingHorizontal: spacing.spacing_20,
    // The bubble over the community tab must not lie on the last links.
    paddingBottom: spacing.spacing_50,
  },
  growing: { gap: spacing.spacing_30 },
})
