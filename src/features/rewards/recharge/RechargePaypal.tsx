import { StyleSheet } from 'react-native'
import { spacing, type AppTheme } from '@/core/theme/theme'
import { useAppTheme, useThemeStyleSheetProvided } from '@/core/theme/useAppTheme'
import { textsOf } from '@/i18n/getMessage'
import { ActionButtons } from '@/ui/ActionButtons/ActionButtons'
import type { Sheet } from '@/ui/shared/bottomSheets'
import { Text } from '@/ui/Text/Text'
import { SheetScrollView, SheetTextInput } from '@/ui/ZelBottomSheetModal/SheetParts'
import { ZelBottomSheetModal } from '@/ui/ZelBottomSheetModal/ZelBottomSheetModal'
import { usePayment, type PaymentState } from './usePayment'
import { WalletRuleContainer } from './WalletRuleContainer'

const text = textsOf('Recharge.RechargePaypal')

type Props = PaymentState & { sheet: Sheet }

/** Fills the wallet from PayPal, on a page outside the app. */
export const RechargePaypal = ({ sheet, ...payment }: Props) => (
  <ZelBottomSheetModal
    sheet={sheet}
    name="Recharge Paypal"
    isBarVisible
    snapPoints={['50%', '90%']}
  >
    <SheetScrollView contentContainerStyle={content}>
      <Payment {...payment} close={sheet.close} />
    </SheetScrollView>
  </ZelBottomSheetModal>
)

function Payment({ close, ...payment }: PaymentState & { close: () => void }) {
  const { amount, setAmount } = payment
  const theme = useAppTheme()
  const styles = useThemeStyleSheetProvided(theme, createStyles)
  const { isBusy, pay } = usePayment({ ...payment, close })

  return (
    <>
      <Text font="headline" role="heading" aria-level={1}>
        {text('title')}
      </Text>
      <Text color="Gray02">{text('enterPoint.title')}</Text>
      <SheetTextInput
        aria-label={text('enterPoint.title')}
        value={amount}
        onChangeText={setAmount}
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
      <WalletRuleContainer />
    </>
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
