import { useIsFocused } from '@react-navigation/native'
import type { QueryKey } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated'
import type { ScreenProps } from '@/app/routes'
import { QueryCacheKeys } from '@/core/query/QueryCacheKeys'
import { queryClient } from '@/core/query/queryClient'
import { signedInId } from '@/core/session/currentUser'
import { cellStore, hasSeenNewCopyTradingKey } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useLogEnterPage } from '@/core/telemetry/events'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { reloadInvoices } from '@/features/copy/shared/queries/invoices'
import { Pager, type PagerHandle } from '@/ui/platform/Pager'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { useEffectAfterMount } from '@/ui/shared/useEffectAfterMount'
import { useTimeAtFocus } from '@/ui/shared/useTimeAtFocus'
import { CopyLeadingMine } from '../leading/CopyLeadingMine'
import { CopyLeadingPromotion } from '../promotions/CopyLeadingPromotion'
import { CopyTradingPromotion } from '../promotions/CopyTradingPromotion'
import { CopyTradingMine } from '../trading/CopyTradingMine'
import { useCopying, useLeading } from './activity'
import { CopyTradingHeader } from './CopyTradingHeader'
import { firstPage } from './firstOf'
import { StartCopyDoneModal } from './StartCopyDoneModal'
import { TabPage } from './TabPage'

const { mine, copyBot, leader } = QueryCacheKeys

// What is asked for until it is there never tells that a further try has ended, so nobody waits for it.
const refetch = (...keys: QueryKey[]) =>
  keys.forEach(queryKey => void queryClient.refetchQueries({ queryKey, type: 'active' }))

function onRefreshCopyTrading() {
  const userId = signedInId()
  refetch(mine.getCopyBots(userId), copyBot.getCopierPrevious(userId), leader.getLeaderJoin(userId))
  // One that was paid on the web meanwhile is no debt any more.
  reloadInvoices(userId)
}

const onRefreshCopyLeading = () => refetch(mine.getCopyLeaders(signedInId()))

/** The copy-trading tab: the user's copying on one page, their leading on the other. */
export function CopyTrading({ route }: ScreenProps<'CopyTrading'>) {
  const { colors } = useAppTheme()
  const { width } = useWindowDimensions()
  const copying = useCopying()
  const leading = useLeading()
  const pager = useRef<PagerHandle>(null)
  const [initialPage] = useState(() => firstPage(route.params?.type))
  const [page, setPage] = useState(initialPage)
  const scrollX = useSharedValue(initialPage * width)
  const scrollOffset = useDerivedValue(() => scrollX.get() / width)
  const goToPage = (next: number) => pager.current?.scrollToPage(next)
  // A notification may lead here once more, and to the other page.
  useEffectAfterMount(() => {
    if (route.params?.type) goToPage(firstPage(route.params.type))
  }, [route.params])
  useLogEnterPage('CopyTrading Tab')
  const now = useTimeAtFocus()
  useEffect(() => {
    onRefreshCopyTrading()
    onRefreshCopyLeading()
  }, [now])

  const doneSheet = useDoneSheet(goToPage)

  const grounds = [
    copying.data ? colors.Blue_Tint03 : colors.Background,
    leading.data ? colors.Brown_Tint01 : colors.Background,
  ]
  const ground = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(scrollOffset.get(), [0, 1], grounds),
  }))

  return (
    <Animated.View style={[styles.fill, ground]}>
      <CopyTradingHeader page={page} scrollOffset={scrollOffset} goToPage={goToPage} />
      <Pager
        ref={pager}
        hidesOthers
        initialPage={initialPage}
        scrollX={scrollX}
        onRest={setPage}
        style={styles.fill}
      >
        <TabPage
          activity={copying}
          onRefresh={onRefreshCopyTrading}
          own={<CopyTradingMine />}
          promotion={<CopyTradingPromotion />}
        />
        <TabPage
          activity={leading}
          onRefresh={onRefreshCopyLeading}
          own={<CopyLeadingMine />}
          promotion={<CopyLeadingPromotion />}
        />
      </Pager>
      <StartCopyDoneModal sheet={doneSheet} />
    </Animated.View>
  )
}

/** Whoever comes from the start of a copy is greeted beside their new bot, once. */
function useDoneSheet(goToPage: (page: number) => void) {
  const sheet = useBottomSheetModal()
  const isFocused = useIsFocused()
  const hasNewCopy = useCell(hasSeenNewCopyTradingKey)
  const greet = useEffectEvent(() => {
    cellStore.set(hasSeenNewCopyTradingKey, false)
    goToPage(0)
    sheet.open()
  })
  useEffect(() => {
    // Earlier, the way here would close the sheet again.
    if (hasNewCopy && isFocused) greet()
  }, [hasNewCopy, isFocused])
  return sheet
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
