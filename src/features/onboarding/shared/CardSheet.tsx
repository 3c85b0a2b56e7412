import { useState, type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { rounded, spacing } from '@/core/theme/theme'
import { useAppTheme } from '@/core/theme/useAppTheme'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { SheetScrollView } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'

type Props = {
  sheet: Sheet
  name: string
  'aria-label'?: string
  isLasting?: boolean
  /** On each side of the card. */
  margin?: number
  onOpen?: () => void
  onDismiss: () => void
  children: ReactNode
}

/** Below the card on a low screen. */
const LEAST_MARGIN = spacing.spacing_20

/** A card in the middle of the dimmed screen. It is left by its own buttons and by the back button. */
export function CardSheet({ margin = spacing.spacing_30, children, ...sheet }: Props) {
  const { colors } = useAppTheme()
  const { height } = useWindowDimensions()
  const { top, bottom } = useSafeAreaInsets()
  const [cardHeight, setCardHeight] = useState(0)
  // The sheet begins below the status bar, and its content below the bar to drag it by. On a low screen
  // the card stands higher, for its buttons to be in view.
  const sheetTop = top + spacing.spacing_30 + 2 * spacing.spacing_10
  const lowest = height - bottom - LEAST_MARGIN - cardHeight
  const paddingTop = Math.max(0, Math.min(height * 0.2, lowest) - sheetTop)
  return (
    <ZelBottomSheetModal
      {...sheet}
      hasGround={false}
      snapPoints={['100%']}
      enablePanDownToClose={false}
    >
      <SheetScrollView contentContainerStyle={{ paddingTop, paddingHorizontal: margin }}>
        <View
          onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
          style={[styles.card, { backgroundColor: colors.BottomSheet }]}
        >
          {children}
        </View>
      </SheetScrollView>
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: rounded.radius_10, overflow: 'hidden' },
})
