import { atom, type PrimitiveAtom } from 'jotai'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { decimalOf } from '@/core/display/decimals'
import { cellStore } from '@/core/state/cells'
import { useCell } from '@/core/state/useCell'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import { bareNumber } from '@/ui/shared/bareNumber'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetNews, SheetScrollView, SheetTextInput } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { bookings } from '../queries/checkOpenPayments'
import { sumsOf, useOpenPayments } from '../queries/openPayments'
import { usePayment } from './usePayment'
import { WalletRuleContainer } from './WalletRuleContainer'

const text = textsOf('Recharge.RechargePaypal')

/** Fills the wallet from PayPal, on a page outside the app. */
export function RechargePaypal({ sheet }: { sheet: Sheet }) {
  const [openedAt] = useState(Date.now)
  // It outlives the sheet's content, and is read only there: what is handed in comes a key late.
  const [amount] = useState(() => atom(''))

  useEffect(
    () =>
      bookings.listen(booked => {
        // Any other sum is one that the user still wants to pay.
        const typed = decimalOf(cellStore.get(amount))
        if (!booked.some(payment => decimalOf(payment.amount).eq(typed))) return
        cellStore.set(amount, '')
        sheet.close()
      }),
    [amount, sheet],
  )

  return (
    <ZelBottomSheetModal
      sheet={sheet}
      name="Recharge Paypal"
      isBarVisible
      snapPoints={['50%', '90%']}
    >
      <SheetScrollView contentContainerStyle={content}>
        <Payment draft={amount} close={sheet.close} />
        <Begun since={openedAt} />
        <WalletRuleContainer />
      </SheetScrollView>
    </ZelBottomSheetModal>
  )
}

function Payment({ draft, close }: { draft: PrimitiveAtom<string>; close: () => void }) {
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const amount = useCell(draft)
  const { isBusy, pay } = usePayment(amount, close)

  return (
    <>
      <Text font="headline" role="heading" aria-level={1}>
        {text('title')}
      </Text>
      <Text color="Gray02">{text('enterPoint.title')}</Text>
      <SheetTextInput
        aria-label={text('enterPoint.title')}
        value={amount}
        onChangeText={typed => cellStore.set(draft, bareNumber(typed))}
        editable={!isBusy}
        placeholder="0"
        placeholderTextColor="#666666"
        keyboardType="number-pad"
        returnKeyType="done"
        cursorColor={theme.colors.Gray01}
        style={styles.amount}
      />
      <ActionButtons
        isWide
        cancelText="Cancel"
        onCancel={close}
        text={text('rechargeBtn')}
        isBusy={isBusy}
        isSent={false}
        onPress={amount ? pay : undefined}
      />
    </>
  )
}

/** How the payments stand that were begun since then. */
function Begun({ since }: { since: number }) {
  const payments = useOpenPayments().filter(({ begunAt }) => begunAt >= since)
  return (
    <SheetNews>
      {(['asked', 'refused', 'doubtful'] as const).map(state => {
        const alike = payments.filter(payment => payment.state === state)
        if (alike.length === 0) return null
        return (
          <Text key={state} color="Gray02">
            {text(`state.${state}`, { sums: sumsOf(alike) })}
          </Text>
        )
      })}
    </SheetNews>
  )
}

const content = { gap: spacing.spacing_15, padding: spacing.spacing_20 }

const createStyles = ({ colors, typography }: AppTheme) =>
  StyleSheet.create({
    amount: {
      ...typography.display1,
      paddingVertical: spacing.spacing_10,
      borderBottomWidth: 1,
      borderColor: colors.Gray05,
      color: colors.Gray01,
      outlineWidth: 0,
    },
  })
