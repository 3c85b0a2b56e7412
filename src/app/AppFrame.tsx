import type { ReactNode } from 'react'
import { Platform, StatusBar, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { openSheets, screenGround } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { useAppTheme } from '@/core/theme/useAppTheme'
import { ZelUpdateModal } from '@/features/onboarding/update/ZelUpdateModal'
import { ExplanationModal } from '@/features/portfolio/shared/explanation/ExplanationModal'
import { TouchBreak } from '@/ui/platform/TouchBreak'
import { ZelAlert } from '@/ui/ZelAlert/ZelAlert'
import { SheetHost } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelGuideModal } from '@/ui/ZelGuideModal/ZelGuideModal'
import { ZelLoadingModal } from '@/ui/ZelLoadingModal/ZelLoadingModal'
import { ZelPopup } from '@/ui/ZelPopup/ZelPopup'
import { ZelToast } from '@/ui/ZelToast/ZelToast'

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
  const isCovered = useCell(openSheets, open => open.length > 0)
  return (
    <SafeAreaView edges={['bottom']} style={[styles.fill, { backgroundColor: ground }]}>
      <SheetHost>
        <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
        {/* Android would read out what lies behind an open sheet; a browser keeps to the sheet by itself. */}
        <View aria-hidden={(isCovered && Platform.OS !== 'web') || undefined} style={styles.fill}>
          {children}
        </View>
        <ZelGuideModal />
        <ZelLoadingModal />
        <ZelUpdateModal />
        <ExplanationModal />
      </SheetHost>
      <ZelToast />
      <TouchBreak />
      <ZelAlert />
      <ZelPopup />
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
