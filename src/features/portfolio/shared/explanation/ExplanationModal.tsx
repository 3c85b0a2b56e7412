/*
 * Turns the kind held in a shared cell into an open sheet with the matching page. A write to the
 * cell renders this component anew, the effect opens the sheet, and the page is looked up by the
 * kind. Dismissing clears the cell, which lets the same kind open the sheet again: without that, a
 * second write of an equal value would be no change.
 */
import { createElement, useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { spacing } from '@/core/theme/theme'
import { useBottomSheetModal } from '@/ui/shared/bottomSheets'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { AdjustProfitRateCalculationContainer } from './AdjustProfitRateCalculationContainer'
import { explainModalKind, Kind } from './explainModalKind'
import { InvoiceDateContainer } from './InvoiceDateContainer'
import { RiskLevelContainer } from './RiskLevelContainer'
import { SharpRatioContainer } from './SharpRatioContainer'

/**
 * A new kind needs its page here, or there would be nothing to create an element from.
 */
const PAGES = {
  [Kind.AdjustProfitRateCalculation]: AdjustProfitRateCalculationContainer,
  [Kind.SharpRatio]: SharpRatioContainer,
  [Kind.RiskLevel]: RiskLevelContainer,
  [Kind.InvoiceDate]: InvoiceDateContainer,
}

/** Explains a figure of the app. It is mounted once, and opens when `explainModalKind` gets a kind. */
export function ExplanationModal() {
  const kind = useCell(explainModalKind)
  const sheet = useBottomSheetModal()
  // The effect also runs when the kind is cleared, and then leaves the sheet alone.
  useEffect(() => {
    if (kind) sheet.open()
  }, [kind, sheet])
  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Explanation"
      contentStyle={styles.page}
      onDismiss={() => cellStore.set(explainModalKind, undefined)}
    >
      {kind && createElement(PAGES[kind])}
    </ZelBottomSheetModal>
  )
}

const styles = StyleSheet.create({
  page: {
    gap: spacing.spacing_15,
    paddingHorizontal: spacing.spacing_20,
    paddingBottom: spacing.spacing_50,
  },
})
