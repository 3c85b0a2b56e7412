import type { ReactNode } from 'react'
import { Platform, StatusBar, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { isTourInFront, openSheets, screenGround } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { afterFirstRanking } from '@/features/leaderboard/shared/afterFirstRanking'
import { ExplanationModal } from '@/features/portfolio/shared/explanation/ExplanationModal'
import { TouchBreak } from '@/ui/platform/TouchBreak'
import { useInert } from '@/ui/platform/useInert'
import { ZelAlert } from '@/ui/ZelAlert/ZelAlert'
import { SheetHost } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelGuideModal } from '@/ui/ZelGuideModal/ZelGuideModal'
import { ZelLoadingModal } from '@/ui/ZelLoadingModal/ZelLoadingModal'
import { ZelPopup } from '@/ui/ZelPopup/ZelPopup'
import { ZelToast } from '@/ui/ZelToast/ZelToast'

const ZelUpdateModal = afterFirstRanking(
  async () => (await import('@/features/onboarding/update/ZelUpdateModal')).ZelUpdateModal,
)

const RequiredUpdate = afterFirstRanking(
  async () => (await import('@/features/prompts/leaderboard/RequiredUpdate')).RequiredUpdate,
)

const ZelReviewModal = afterFirstRanking(
  async () => (await import('@/features/onboarding/rating/ZelReviewModal')).ZelReviewModal,
)

const AppTourContainer = afterFirstRanking(
  async () => (await import('@/features/onboarding/tour/AppTourContainer')).AppTourContainer,
)

/**
 * The layers of the app: the navigator, the sheets above it, and above these what may speak up over
 * an open sheet. Each overlay is mounted here once and driven through its handle or cell.
 *
 * The screens end above the system's lower bar. What lies over them reaches below it, and keeps clear of
 * it by itself.
 */
export function AppFrame({ children }: { children: ReactNode }) {
  const { colors, isDark } = useAppTheme()
  const ground = useCell(screenGround) ?? colors.Background
  const isUnderSheet = useCell(openSheets, open => open.length > 0)
  const isUnderTour = useCell(isTourInFront)
  return (
    <SafeAreaView edges={['bottom']} style={[styles.fill, { backgroundColor: ground }]}>
      <SheetHost>
        <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
        {/* Android would read out what lies behind an open sheet; a browser keeps to the sheet by itself. */}
        <View
          ref={useInert(isUnderTour)}
          aria-hidden={isUnderTour || (isUnderSheet && Platform.OS !== 'web') || undefined}
          style={styles.fill}
        >
          {children}
        </View>
        <ZelGuideModal />
        <ZelLoadingModal />
        <ZelUpdateModal />
        <RequiredUpdate />
        <ZelReviewModal />
        <ExplanationModal />
      </SheetHost>
      <ZelToast />
      <TouchBreak />
      <ZelAlert />
      <ZelPopup />
      <AppTourContainer />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
